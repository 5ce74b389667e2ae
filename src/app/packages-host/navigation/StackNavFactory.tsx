import { createStackNavigator } from '@react-navigation/stack';
import type { ScreenInfo } from '@zq-bc/ports';
import type { NavigatorFactory } from './NavigatorFactory';
import { pageLayout, screenElements, withAppHeader } from './packageScreens';

const Stack = createStackNavigator();

/** Shows a group's screens as cards of the root stack. */
export class StackNavFactory implements NavigatorFactory {
  private static created = 0;

  constructor(
    private readonly groupName: string,
    private readonly screens: ScreenInfo[],
  ) {}

  create() {
    StackNavFactory.created += 1;
    return (
      <Stack.Group
        key={`${this.groupName}-${StackNavFactory.created}`}
        screenOptions={withAppHeader}
        screenLayout={pageLayout}
      >
        {screenElements(Stack.Screen, this.screens)}
      </Stack.Group>
    );
  }
}
