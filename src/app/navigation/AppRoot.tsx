import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { Column, isMotionReduced, KeyboardArea } from '@zq-bc/design-system';
import { Fragment, useRef, useState } from 'react';
import { LogBox, Platform } from 'react-native';
import { BoilerplateFlagProvider } from '~/app/core/BoilerplateFlagProvider';
import { ZqMcpProvider } from '~/app/core/campaign';
import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import { LogService } from '~/app/core/logging';
import { follow, getNavigationRef, isPageHeld, TAB_BAR } from '~/app/core/navigation';
import { useContainer } from '~/app/core/StateContainer';
import { StatusStrip } from '~/app/core/StatusStrip';
import { useTheme } from '~/app/core/theme';
import type { ScreenFactoryFactory } from '~/app/packages-host/navigation/ScreenFactoryFactory';
import type { ScreenGroups } from '~/app/packages-host/navigation/ScreenGroups';
import { hideSplashScreen } from '~/platform/splashScreen';
import { fillParams } from './fillParams';
import { HeldTaps } from './HeldTaps';
import { ignoreLateSteps } from './ignoreLateSteps';
import { keepCoveredPages } from './keepCoveredPages';
import GeneralStatusBarColor from './layout/GeneralStatusBarColor';
import { getLinkingObject } from './links/getLinkingObject';
import { LinkGate } from './links/LinkGate';
import { LINK_GATE } from './links/linkState';
import { useBrowserLinks } from './links/useBrowserLinks';
import { SingleTaps } from './SingleTaps';
import { createHostScreens, pageLayout, Stack } from './screens';
import { TabRoutes, uncoverTabs } from './tabs/TabRoutes';
import { AppUpdateGuard } from './update/AppUpdateGuard';

// Pages hand each other callbacks; nothing here stores the navigation state.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);

keepCoveredPages();
ignoreLateSteps();

interface AppRootProps {
  /** The feature packages' screens, once they have loaded. */
  factory?: ScreenFactoryFactory;
  groups?: ScreenGroups;
  /** The first screen is there. */
  onReady: () => void;
}

/** Android draws the app behind its keyboard too; iOS moves only what has the focus. */
const AboveKeyboard = Platform.OS === 'android' ? KeyboardArea : Fragment;

const GuardedTabs = AppUpdateGuard(TabRoutes);
const withoutHeader = { headerShown: false };
/** Keeps a page as high as the screen, so that its own list scrolls; browsers would scroll the document. */
const bounded = { cardStyle: { flex: 1 } };
const withoutMotion = { ...bounded, animation: 'none' } as const;

function StatusBarStrip() {
  const isShaded = useContainer(StatusStrip, ({ shades }) => shades.length > 0);
  const isDark = useContainer(StatusStrip, ({ looks }) => looks.at(-1)?.isDark === true);
  return (
    <GeneralStatusBarColor
      statusBarWithOverlay={isShaded}
      barStyle={isShaded || isDark ? 'light-content' : 'dark-content'}
    />
  );
}

/** The root navigator: the tab bar, and on top of it the packages' screens and the host's pages. */
export function AppRoot({ factory, groups, onReady }: AppRootProps) {
  // The packages move in the host's navigator, so its reference stays the same when they fail.
  const [isBoilerplateEnabled] = useState(() => Container.get(BoilerplateFlagProvider).isEnabled);
  const { navigationRef } = getNavigationRef(isBoilerplateEnabled);
  const [hostScreens] = useState(createHostScreens);
  const { color } = useTheme();
  const brandName = Container.get(EnvironmentService).getString('BRAND_NAME');
  const linking = getLinkingObject(groups);
  useBrowserLinks(linking);

  const isHeld = () => isPageHeld(navigationRef.getRootState()?.routes.at(-1)?.key);

  const reportedRoute = useRef<string>(undefined);
  const reportRoute = () => {
    const name = navigationRef.getCurrentRoute()?.name ?? '';
    if (name === reportedRoute.current) return;
    reportedRoute.current = name;
    Container.get(ZqMcpProvider).trackActionNavigateTo(name);
  };
  const handleReady = () => {
    hideSplashScreen();
    Container.get(LogService).startTrackingViews(navigationRef);
    reportRoute();
    onReady();
  };

  return (
    <AboveKeyboard>
      <StatusBarStrip />
      <SingleTaps navigation={navigationRef}>
        <HeldTaps isHeld={isHeld}>
          <Column>
            <NavigationContainer
              ref={follow(navigationRef)}
              linking={linking}
              onReady={handleReady}
              onStateChange={reportRoute}
              theme={{ ...DefaultTheme, colors: { ...DefaultTheme.colors, background: color.white } }}
              documentTitle={{
                formatter: options => [options?.title, brandName].filter(Boolean).join(' | '),
              }}
            >
              <Stack.Navigator
                screenOptions={() => (isMotionReduced() ? withoutMotion : bounded)}
                screenLayout={pageLayout}
                screenListeners={uncoverTabs}
                UNSTABLE_router={fillParams}
              >
                <Stack.Screen name={TAB_BAR} component={GuardedTabs} options={withoutHeader} />
                {groups && factory?.create(groups)}
                {hostScreens}
                <Stack.Screen name={LINK_GATE} component={LinkGate} options={withoutHeader} />
              </Stack.Navigator>
            </NavigationContainer>
          </Column>
        </HeldTaps>
      </SingleTaps>
    </AboveKeyboard>
  );
}
