import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { NavigatorImpl } from './NavigatorImpl';
import type { ScreenFactoryFactory } from './ScreenFactoryFactory';
import type { ScreenGroups } from './ScreenGroups';

const Stack = createStackNavigator();

/** The package screens without the app around them. */
export class NavDefaultTree {
  create(factory: ScreenFactoryFactory, groups: ScreenGroups) {
    const initialRoute = groups.getGroupInitialRoute('default');
    console.log(`NavDefaultTree - initialRoute: ${initialRoute}`);
    return (
      <NavigationContainer ref={NavigatorImpl.navigationRef}>
        <Stack.Navigator key="Default.Navigator" initialRouteName={initialRoute}>
          {factory.create(groups)}
        </Stack.Navigator>
      </NavigationContainer>
    );
  }
}
