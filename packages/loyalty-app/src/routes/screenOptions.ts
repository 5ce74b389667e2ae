import type { StackNavigationOptions } from '@react-navigation/stack';
import { ZoltThemeDefault } from '../kit/ZoltThemeDefault';

export const screenOptions: StackNavigationOptions = {
  headerShown: false,
  gestureEnabled: false,
  // As high as the page, so that a screen's own list scrolls.
  cardStyle: { flex: 1, backgroundColor: ZoltThemeDefault.colorsZolt.greys.white },
};
