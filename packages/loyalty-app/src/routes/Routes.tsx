import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { ZoltThemeDefault } from '../kit/ZoltThemeDefault';
import { useParams } from '../providers/ParamsProvider';
import { rules } from './rules';
import { routes } from './table';

const Stack = createStackNavigator();

export const screenOptions: StackNavigationOptions = {
  headerShown: false,
  gestureEnabled: false,
  // As high as the page, so that a screen's own list scrolls.
  cardStyle: { flex: 1, backgroundColor: ZoltThemeDefault.colorsZolt.greys.white },
};

/** The programme's screens, once it is known who shows them. */
export function Routes() {
  const { partner } = useParams();
  return (
    partner && (
      <Stack.Navigator initialRouteName="Greeting" screenOptions={screenOptions} UNSTABLE_router={rules}>
        {Object.entries(routes).map(([name, component]) => (
          <Stack.Screen key={name} name={name} component={component} />
        ))}
      </Stack.Navigator>
    )
  );
}
