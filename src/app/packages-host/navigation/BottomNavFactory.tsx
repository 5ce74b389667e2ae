import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createStackNavigator } from '@react-navigation/stack';
import type { ScreenInfo } from '@zq-bc/ports';
import type { NavigatorFactory } from './NavigatorFactory';
import { inBrandTokens, screenElements } from './packageScreens';

const Stack = createStackNavigator();
const Tabs = createBottomTabNavigator();

/** Shows a group as one screen of the root stack, named after the group, with a tab for each of its screens. */
export class BottomNavFactory implements NavigatorFactory {
  constructor(
    private readonly groupName: string,
    private readonly screens: ScreenInfo[],
    private readonly initialRoute?: string,
  ) {}

  create() {
    return (
      <Stack.Screen key={this.groupName} name={this.groupName} options={{ headerShown: false }}>
        {() => (
          <Tabs.Navigator
            key={`${this.groupName}.Navigator`}
            initialRouteName={this.initialRoute}
            screenLayout={inBrandTokens}
          >
            {screenElements(Tabs.Screen, this.screens)}
          </Tabs.Navigator>
        )}
      </Stack.Screen>
    );
  }
}
