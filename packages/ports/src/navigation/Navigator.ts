import type { DependencyList, EffectCallback } from 'react';
import type { ScreenInfo } from './ScreenInfo';

/** Moves between the packages' screens, by route. */
export interface Navigator {
  navigate(route: string, params?: object): void;
  goBack(): void;
  /** Opens the route once more, also when it is open already. */
  addToStack(route: string, params?: object): void;
  removeFromStack(routes: string[]): void;
}

/** Takes in the packages' screens. */
export interface NavigationMapWriter {
  addScreen(screen: ScreenInfo): this;
}

export interface ScreenNavHook {
  /** Runs the effect each time the screen gains focus, its clean-up when the screen loses it. */
  useFocusEffect(effect: EffectCallback, dependencies?: DependencyList): void;
  /** While there is something to lose, `ask` is called in place of closing the screen, with what closes it. */
  useLeaveQuestion(isDue: boolean, ask: (leave: () => void) => void): void;
}
