import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ScreenInfo } from '@zq-bc/ports';
import { hues } from '~/app/core/theme';
import type { NavigatorFactory } from './NavigatorFactory';
import { overlayLayout, screenElements } from './packageScreens';

const Stack = createStackNavigator();

const overlay: StackNavigationOptions = {
  presentation: 'transparentModal',
  animation: 'fade',
  cardStyle: { flex: 1, backgroundColor: hues.veil.package },
};

/** Shows a group's screens over the one before, which stays visible and darkened. */
export class OverlayNavFactory implements NavigatorFactory {
  private static created = 0;

  constructor(
    private readonly groupName: string,
    private readonly screens: ScreenInfo[],
  ) {}

  create() {
    OverlayNavFactory.created += 1;
    return (
      <Stack.Group
        key={`${this.groupName}-${OverlayNavFactory.created}`}
        screenOptions={overlay}
        screenLayout={overlayLayout}
      >
        {screenElements(Stack.Screen, this.screens)}
      </Stack.Group>
    );
  }
}
