import { useNavigation, useNavigationState } from '@react-navigation/native';
import { Navigation, TAB_BAR } from '~/app/core/navigation';
import { pageTitles } from '~/app/core/texts';
import { TabBarButton, TabBarStrip, TabIcon } from './tabs/TabBarButton';
import { tabItems } from './tabs/tabItems';

/** The tab that the real bar beneath shows. The state that hooks hand out lacks it until a tab has been changed. */
function selectedTab(): string | undefined {
  const [tabBar] = Navigation.ref?.current?.getRootState()?.routes ?? [];
  const tabs = tabBar?.name === TAB_BAR ? tabBar.state : undefined;
  return tabs?.routes[tabs.index ?? 0]?.name;
}

/** The tab bar once more, for pages that cover the real one. */
export function FakeBottomBar() {
  const navigation = useNavigation<{
    navigate(name: string, params: object, options: { pop: true }): void;
  }>();
  const selected = useNavigationState(selectedTab);
  return (
    <TabBarStrip>
      {tabItems.map(item => (
        <TabBarButton
          key={item.name}
          icon={<TabIcon item={item} active={item.name === selected} />}
          label={item.name === 'NewHomePage' ? pageTitles.homeTab : item.title}
          active={item.name === selected}
          role="button"
          onPress={() => navigation.navigate(TAB_BAR, { screen: item.name }, { pop: true })}
        />
      ))}
    </TabBarStrip>
  );
}
