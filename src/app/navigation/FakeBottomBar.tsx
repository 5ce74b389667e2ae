import { useNavigation, useNavigationState } from '@react-navigation/native';
import { TAB_BAR } from '~/app/core/navigation';
import { TabBarButton, TabBarStrip, TabIcon } from './tabs/TabBarButton';
import { tabItems } from './tabs/tabItems';

/** The tab bar once more, for pages that cover the real one. */
export function FakeBottomBar() {
  const navigation = useNavigation<{
    navigate(name: string, params: object, options: { pop: true }): void;
  }>();
  const selected = useNavigationState(state => state.routes[0]?.state?.index);
  return (
    <TabBarStrip>
      {tabItems.map((item, index) => (
        <TabBarButton
          key={item.name}
          icon={<TabIcon item={item} active={index === selected} />}
          label={item.name === 'NewHomePage' ? 'Inicio' : item.title}
          active={index === selected}
          role="button"
          onPress={() => navigation.navigate(TAB_BAR, { screen: item.name }, { pop: true })}
        />
      ))}
    </TabBarStrip>
  );
}
