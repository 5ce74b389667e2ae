import type { DependencyList, EffectCallback } from 'react';
import type { RouteArguments, RouteName } from './Routes';
import type { ScreenInfo } from './ScreenInfo';

/** Moves between the packages' screens, by route. */
export interface Navigator {
  /** Goes back to a screen that is open, which closes all above it; else opens it. */
  navigate<Route extends RouteName>(route: Route, ...[params]: RouteArguments<Route>): void;
  /** Opens the screen on top, also when it is open already: for whoever comes from something that may be lost. */
  addToStack<Route extends RouteName>(route: Route, ...[params]: RouteArguments<Route>): void;
  goBack(): void;
  /**
   * Ends a flow and shows its result: the open ones of its steps, with all that lies between them, give way to it. What
   * the customer has opened since stays on top. False, and nothing happens, when they have left the flow.
   */
  endFlow<Route extends RouteName>(
    steps: readonly RouteName[],
    result: Route,
    ...[params]: RouteArguments<Route>
  ): boolean;
  removeFromStack(routes: string[]): void;
}

/** Takes in the packages' screens. */
export interface NavigationMapWriter {
  addScreen(screen: ScreenInfo): this;
}

export interface ScreenNavHook {
  /** Closes the screen that the component stands on, and no other, however often and late it is called. */
  useClosePage(): () => boolean;
  /** Runs the effect each time the screen gains focus, its clean-up when the screen loses it. */
  useFocusEffect(effect: EffectCallback, dependencies?: DependencyList): void;
  /** While there is something to lose, `ask` is called in place of closing the screen, with what closes it. */
  useLeaveQuestion(isDue: boolean, ask: (leave: () => void) => void): void;
}
