/**
 * What every package screen is opened with, by its route. A package adds its own beside its contracts:
 *
 *     declare module '@zq-bc/ports' {
 *       interface Routes {
 *         'help/help-home': undefined;
 *         'help/help-webview': { page: string };
 *       }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: the packages fill it
export interface Routes {}

export type RouteName = keyof Routes;

export type RouteParams<Route extends RouteName> = Routes[Route] extends object
  ? Routes[Route]
  : Record<never, never>;

/** The second argument of whatever opens a screen; it may only be missing where all parameters may. */
export type RouteArguments<Route extends RouteName> = Routes[Route] extends object
  ? Record<never, never> extends Routes[Route]
    ? [params?: Routes[Route]]
    : [params: Routes[Route]]
  : [params?: undefined];
