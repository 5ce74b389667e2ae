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
  /** Names the screen on top. It asks for whatever is done now, so an operation reads this first, before it waits. */
  topKey(): string | undefined;
  /** Whether the screen of this key is still there, on top or beneath others. */
  isOpen(key: string | undefined): boolean;
  /**
   * Ends a flow and shows its result: its open steps, up to the screen with the asker's key, give way to it. What the
   * customer has opened since stays on top. False, and nothing happens, when they have left that screen.
   */
  endFlow<Route extends RouteName>(
    asker: string | undefined,
    steps: readonly RouteName[],
    result: Route,
    ...[params]: RouteArguments<Route>
  ): boolean;
  /** Closes all screens of these routes, whoever opened them. */
  removeFromStack(routes: string[]): void;
}

/** Takes in the packages' screens. */
export interface NavigationMapWriter {
  addScreen(screen: ScreenInfo): this;
}

export interface ScreenNavHook {
  /** Closes the screen that the component stands on, and no other, however often and late it is called. */
  useClosePage(): () => boolean;
  /** Runs the effect each time the screen gains focus, its clean-up when the screen loses it. For what counts a visit. */
  useVisitEffect(effect: EffectCallback, dependencies?: DependencyList): void;
  /** The same, and anew when the customer is back in the app or online while the screen has the focus. */
  useFocusEffect(effect: EffectCallback, dependencies?: DependencyList): void;
  /** While there is something to lose, `ask` is called in place of closing the screen, with what closes it. */
  useLeaveQuestion(isDue: boolean, ask: (leave: () => void) => void): void;
}
