import type { ScreenComponent, ScreenInfo } from '@zq-bc/ports';
import type { ComponentType } from 'react';

interface ScreenElementProps {
  name: string;
  component: ScreenComponent;
  options: { title?: string; headerShown: boolean };
}

/** The navigator's entries for package screens, in order. */
export function screenElements(Screen: ComponentType<ScreenElementProps>, screens: ScreenInfo[]) {
  return screens.map(screen => (
    <Screen
      key={screen.getRoute()}
      name={screen.getRoute()}
      component={screen.getComponent()}
      options={{ title: screen.getTitle(), headerShown: screen.isHeaderShown() }}
    />
  ));
}
