import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ComponentProps, type ReactNode, useEffect, useState } from 'react';
import { Container } from '~/app/core/container';
import type { TabName } from '~/app/core/navigation';
import { isSheet, type PageEntry, PageFocus } from '~/app/core/page';
import { UserProvider } from '~/app/core/session';
import { NavigationLayout } from '../layout/NavigationLayout';
import { AppNavigation, tabPages } from '../registry';
import type { Stack } from '../screens';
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
        tabBarButtonTestID: item.id,
        tabBarIcon: ({ focused }) => <TabIcon item={item} active={focused} />,
      }}
    />
  );
});

/** By then the page of a link has asked for what it shows. */
const COVERED_FOR = 4000;

/** Whether something lies over the tabs that leaves them in view. */
function useIsUnderSheet(): boolean {
  const routes = useNavigation().getParent()?.getState()?.routes ?? [];
  const top = routes.at(-1)?.name;
  return AppNavigation.register.some(({ options }) => options.name === top && isSheet(options));
}

/** Tabs that wait beneath a link's page. */
const waiting = new Set<() => void>();

/** For the navigator that the tabs lie in: they come into view while the page over them is being swiped away. */
export const uncoverTabs: ComponentProps<typeof Stack.Navigator>['screenListeners'] = ({ navigation }) => ({
  gestureStart: () => {
    if (navigation.getState().index === 1) for (const draw of waiting) draw();
  },
});

/**
 * When a link's page covers the tabs at start, theirs waits until the customer comes back to it. Only where they are served
 * is found out before, as the home page would.
 */
function AfterLink({ children }: { children: ReactNode }) {
  const isInFront = useIsFocused();
  const isUnderSheet = useIsUnderSheet();
  const [isDrawn, setDrawn] = useState(isInFront || isUnderSheet);
  if (isInFront && !isDrawn) setDrawn(true);
  useEffect(() => {
    if (isDrawn) return;
    const draw = () => setDrawn(true);
    waiting.add(draw);
    const timer = setTimeout(() => void Container.get(UserProvider).askForPlace(), COVERED_FOR);
    return () => {
      waiting.delete(draw);
      clearTimeout(timer);
    };
  }, [isDrawn]);
  return isDrawn && children;
}

/** The app's main screen. Every other page opens on top of it. */
export function TabRoutes() {
  return (
    <Tabs.Navigator
      tabBar={props => <BottomBar {...props} />}
      screenOptions={{ headerShown: false, lazy: true }}
      screenLayout={({ children }) => (
        <PageFocus isTab>
          <AfterLink>{children}</AfterLink>
        </PageFocus>
      )}
    >
      {screens}
    </Tabs.Navigator>
  );
}
