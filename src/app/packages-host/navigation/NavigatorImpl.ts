import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  StackActions,
} from '@react-navigation/native';
import type { Navigator, RouteArguments, RouteName } from '@zq-bc/ports';
import { moveApp, Navigation, packageNavigationRef } from '~/app/core/navigation';
import type { ScreenGroups } from './ScreenGroups';

/** Moves between package screens in the app's root stack. */
export class NavigatorImpl implements Navigator {
  static readonly navigationRef = packageNavigationRef;
  static readonly stackActionsRef = StackActions;
  static readonly commonActionsRef = CommonActions;

  constructor(private readonly groups: ScreenGroups) {}

  navigate<Route extends RouteName>(route: Route, ...[params]: RouteArguments<Route>): void {
    const root = this.rootState();
    if (!root) return;
    const screen = this.groups.getScreenByRoute(route);
    if (!screen) {
      console.log(`no info found ${route}`);
      return;
    }
    const isInRootStack = root.routeNames.includes(route);
    const action = isInRootStack
      ? CommonActions.navigate(route, params, { pop: true })
      : CommonActions.navigate(screen.getGroupName(), { screen: route, params: { ...params } });
    this.dispatch(action);
  }

  goBack(): void {
    const { navigationRef } = NavigatorImpl;
    if (navigationRef.isReady() && navigationRef.canGoBack()) this.dispatch(CommonActions.goBack());
  }

  addToStack<Route extends RouteName>(route: Route, ...[params]: RouteArguments<Route>): void {
    this.dispatch({ ...StackActions.push(route, params), target: this.rootState()?.key });
  }

  topKey(): string | undefined {
    return Navigation.topKey();
  }

  isOpen(key: string | undefined): boolean {
    return key !== undefined && Navigation.isOpen(key);
  }

  endFlow<Route extends RouteName>(
    asker: string | undefined,
    steps: readonly RouteName[],
    result: Route,
    ...[params]: RouteArguments<Route>
  ): boolean {
    return Navigation.endFlow(asker, steps, { name: result, params });
  }

  removeFromStack(routes: string[]): void {
    const root = this.rootState();
    if (!root) return;
    const remaining = root.routes.filter(({ name }) => !routes.includes(name));
    if (remaining.length === root.routes.length) return;
    const index = Math.max(remaining.length - 1, 0);
    const action = CommonActions.reset({ ...root, routes: remaining, index });
    this.dispatch({ ...action, target: root.key });
  }

  private dispatch(action: NavigationAction): void {
    moveApp(() => NavigatorImpl.navigationRef.dispatch(action));
  }

  private rootState(): NavigationState | undefined {
    const { navigationRef } = NavigatorImpl;
    return navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  }
}
