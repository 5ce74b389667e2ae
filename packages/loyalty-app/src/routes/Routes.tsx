import { createStackNavigator } from '@react-navigation/stack';
import { isStandAlone } from '../core/settings';
import { useParams } from '../providers/ParamsProvider';
import { rules } from './rules';
import { screenOptions } from './screenOptions';
import { ownAppRoutes, routes } from './table';

const Stack = createStackNavigator();

/** The programme's screens, once it is known who shows them. */
export function Routes() {
  const { partner } = useParams();
  return (
    partner && (
      <Stack.Navigator initialRouteName="Greeting" screenOptions={screenOptions} UNSTABLE_router={rules}>
        {Object.entries(isStandAlone() ? { ...routes, ...ownAppRoutes } : routes).map(([name, component]) => (
          <Stack.Screen key={name} name={name} component={component} />
        ))}
      </Stack.Navigator>
    )
  );
}
