import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ScreenComponent } from '@zq-bc/ports';
import { NavigatorImpl } from './NavigatorImpl';

const Stack = createStackNavigator();

/** One component as the only screen. */
export class TestTree {
  create(component: ScreenComponent) {
    return (
      <NavigationContainer ref={NavigatorImpl.navigationRef}>
        <Stack.Navigator key="Default.Navigator">
          <Stack.Screen key="teste" name="root" component={component} />
        </Stack.Navigator>
      </NavigationContainer>
    );
  }
}
