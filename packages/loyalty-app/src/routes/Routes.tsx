import { createStackNavigator } from '@react-navigation/stack';
import { isStandAlone } from '../core/settings';
import { useAuth } from '../providers/AuthProvider';
import { useParams } from '../providers/ParamsProvider';
import { SplashScreen } from '../shell/SplashScreen';
import { useFirstRoute } from '../shell/useFirstRoute';
import type { Screen } from './family';
import { ownAppRoutes } from './ownAppTable';
import { fromHost, ownAppRules, rules } from './rules';
import { screenOptions } from './screenOptions';
import { routes } from './table';

const Stack = createStackNavigator();

/** The programme's screens, once it is known who shows them. */
export function Routes() {
  const { partner } = useParams();
  if (partner) return <AppRoutes />;
  return isStandAlone() && <SplashScreen />;
}

function AppRoutes() {
  const firstRoute = useFirstRoute();
  if (!isStandAlone()) return <StackNavigatorEmb />;
  return firstRoute ? <StackNavigatorApp initialRouteName={firstRoute} /> : <SplashScreen />;
}

const toScreens = (components: Record<string, Screen>) =>
  Object.entries(components).map(([name, component]) => (
    <Stack.Screen key={name} name={name} component={component} />
  ));

const StackNavigatorEmb = () => (
  <Stack.Navigator initialRouteName="Greeting" screenOptions={screenOptions} UNSTABLE_router={rules}>
    {toScreens(routes)}
  </Stack.Navigator>
);

const { Greeting: _lookedUpByTheSignIn, ...sharedRoutes } = routes;

/** Visitors see the home in place of these. */
const forMembers = {
  Extract: routes.Home,
  MyAccount: routes.Home,
  MyExchanges: routes.Home,
  P2PPresentation: routes.Home,
};

function StackNavigatorApp({ initialRouteName }: { initialRouteName: string }) {
  const { isLogged } = useAuth();
  const { OnboardingApp, ...others } = { ...sharedRoutes, ...ownAppRoutes, ...(!isLogged && forMembers) };
  return (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      screenOptions={screenOptions}
      UNSTABLE_router={ownAppRules}
    >
      {toScreens(others)}
      {/* Going back from it leaves the app. */}
      <Stack.Screen name="OnboardingApp" component={OnboardingApp} initialParams={fromHost} />
    </Stack.Navigator>
  );
}
