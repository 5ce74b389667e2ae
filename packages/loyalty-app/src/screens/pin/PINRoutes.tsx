import { createStackNavigator } from '@react-navigation/stack';
import type { Screen } from '../../routes/family';
import { screenOptions } from '../../routes/screenOptions';
import { PINConfirmation } from './PINConfirmation';
import { PINCreate } from './PINCreate';
import { PINEdit } from './PINEdit';
import { PINError } from './PINError';
import { PINOnboarding } from './PINOnboarding';
import { PINSuccess } from './PINSuccess';

const screens: Record<string, Screen> = {
  PINCreate,
  PINConfirmation,
  PINSuccess,
  PINError,
  PINEdit,
  PINOnboarding,
};

const Stack = createStackNavigator();

/** The screens of the PIN for partners' tills. Others open one with `navigate('PIN', { screen: 'PINEdit' })`. */
export const PINRoutes = () => (
  <Stack.Navigator initialRouteName="PINCreate" screenOptions={screenOptions}>
    {Object.entries(screens).map(([name, component]) => (
      <Stack.Screen key={name} name={name} component={component} />
    ))}
  </Stack.Navigator>
);
