import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { TabName } from '~/app/core/navigation';
import { type PageEntry, PageFocus } from '~/app/core/page';
import { NavigationLayout } from '../layout/NavigationLayout';
import { tabPages } from '../registry';
import { BottomBar } from './BottomBar';
import { TabIcon } from './TabBarButton';
import { TabOfferPage } from './TabOfferPage';
import { tabItems } from './tabItems';
import { tabListeners } from './tabListeners';

const Tabs = createBottomTabNavigator();

const pages: Record<TabName, Pick<PageEntry, 'component'> & Partial<PageEntry>> = {
  ...tabPages,
  offer: { component: TabOfferPage },
};

const screens = tabItems.map(item => {
  const { component, options } = pages[item.name];
  return (
    <Tabs.Screen
      key={item.name}
      name={item.name}
      component={NavigationLayout(component, false, options?.header)}
      listeners={tabListeners[item.name]}
      options={{
        title: item.title,
        tabBarAccessibilityLabel: item.id,
        tabBarButtonTestID: item.id,
        tabBarIcon: ({ focused }) => <TabIcon item={item} active={focused} />,
      }}
    />
  );
});

/** The app's main screen. Every other page opens on top of it. */
export function TabRoutes() {
  return (
    <Tabs.Navigator
      tabBar={props => <BottomBar {...props} />}
      screenOptions={{ headerShown: false, lazy: true }}
      screenLayout={({ children }) => <PageFocus isTab>{children}</PageFocus>}
    >
      {screens}
    </Tabs.Navigator>
  );
}
