import { type NavigationState, useNavigation, useNavigationState } from '@react-navigation/native';
import { TAB_BAR, tabNames } from '~/app/core/navigation';
import { TabBarButton, TabBarStrip, TabIcon } from './tabs/TabBarButton';
import { tabItems } from './tabs/tabItems';

/** The tab bar's state is missing until a tab has been changed. */
function selectedTab({ routes: [tabBar] }: NavigationState): string | undefined {
  if (tabBar?.name !== TAB_BAR) return undefined;
  const tabs = tabBar.state;
  return tabs ? tabs.routes[tabs.index ?? tabs.routes.length - 1]?.name : tabNames[0];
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
          label={item.name === 'NewHomePage' ? 'Inicio' : item.title}
          active={item.name === selected}
          role="button"
          onPress={() => navigation.navigate(TAB_BAR, { screen: item.name }, { pop: true })}
        />
      ))}
    </TabBarStrip>
  );
}
