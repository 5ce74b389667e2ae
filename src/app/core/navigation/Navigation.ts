import {
  CommonActions,
  type NavigationAction,
  type NavigationContainerRefWithCurrent,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  StackActions,
  TabActions,
} from '@react-navigation/native';
import type { TopBarOptions } from '../page/pageOptions';
import { PageVisits, type Subscription, type VisitedPage } from './PageVisits';
import { isTab, TAB_BAR, tabNames } from './tabs';

export type NavigationRef = NavigationContainerRefWithCurrent<ParamListBase>;

/** A route name, a page, or anything else that carries a page's options. */
export type NavigationTarget = string | { options?: { name?: string } };

export interface NavigationOptions {
  topBar?: TopBarOptions;
  bottomTabs?: { currentTabIndex: number };
}

const visits = new PageVisits();

function routeName(target: NavigationTarget): string {
  return (typeof target === 'string' ? target : target.options?.name) ?? '';
}

/**
 * How the app moves between screens. Every call acts at once on the one root stack, whose first entry is always the
 * tab bar. Calls that come before the navigator is ready, or that name an unknown page, do nothing.
 */
export class Navigation {
  /** The navigator that all calls act on; `getNavigationRef` sets it. */
  static ref: NavigationRef | undefined;

  /** Opens a page on top, also when it is open already. */
  static push(target: NavigationTarget, params?: object): void {
    Navigation.open(target, name => StackActions.push(name, params));
  }

  static pushSimple(target: NavigationTarget, params?: object): void {
    Navigation.push(target, params);
  }

  static showModal(target: NavigationTarget, params?: object): void {
    Navigation.push(target, params);
  }

  static showOverlay(target: NavigationTarget, params?: object): void {
    Navigation.push(target, params);
  }

  /** Goes back to a page that is open, or opens it. A tab's name selects that tab. */
  static navigate(name: string, params?: object, options?: { topBar?: TopBarOptions }): void {
    const state = Navigation.state();
    if (!state) return;
    if (!state.routeNames.includes(name) && isTab(name)) {
      Navigation.navigate(TAB_BAR, { screen: name, params });
      return;
    }
    const all = options?.topBar ? { ...params, topBar: options.topBar } : params && { ...params };
    Navigation.open(name, () => CommonActions.navigate(name, all, { pop: true }));
  }

  /** Puts a page in the place of the top one. The tab bar stays beneath. */
  static replace(target: NavigationTarget, params?: object): void {
    const onTabBar = Navigation.state()?.index === 0 && routeName(target) !== TAB_BAR;
    if (onTabBar) Navigation.push(target, params);
    else Navigation.open(target, name => StackActions.replace(name, params));
  }

  /** Closes pages from the top, at most down to the tab bar. */
  static pop(count = 1): void {
    if (Navigation.state()?.index) Navigation.dispatch(StackActions.pop(count));
  }

  /** Closes the one page that was opened under this key, also when others lie on it. False when it has gone. */
  static close(key: string): boolean {
    const isOpen = Navigation.state()?.routes.some(route => route.key === key) ?? false;
    if (isOpen) Navigation.dispatch({ ...StackActions.pop(), source: key });
    return isOpen;
  }

  static popToRoot(): void {
    Navigation.pop(Number.POSITIVE_INFINITY);
  }

  static dismissModal(): void {
    Navigation.pop();
  }

  static dismissAllModals(count = 1): void {
    Navigation.pop(count);
  }

  static dismissOverlay(): void {
    Navigation.pop();
  }

  /** Leaves the tab bar and these pages on top of it, the last one shown. */
  static resetToRoot(routes: { name: string; params?: object }[]): void {
    const state = Navigation.state();
    if (!state) return;
    const known = routes.filter(({ name }) => name !== TAB_BAR && state.routeNames.includes(name));
    const tabBar = state.routes.find(route => route.name === TAB_BAR) ?? { name: TAB_BAR };
    const next = [tabBar, ...known] as PartialState<NavigationState>['routes'];
    Navigation.dispatch(CommonActions.reset({ index: next.length - 1, routes: next }));
  }

  /** Changes the header of the top page, or selects a tab: `mergeOptions(TAB_BAR, { bottomTabs })`. */
  static mergeOptions(options: NavigationOptions): void;
  static mergeOptions(route: string, options: NavigationOptions): void;
  static mergeOptions(first: string | NavigationOptions, second?: NavigationOptions): void {
    const { topBar, bottomTabs } = (typeof first === 'string' ? second : first) ?? {};
    const state = Navigation.state();
    if (!state) return;

    const top = state.routes[state.index];
    if (topBar && top && top.name !== TAB_BAR) {
      Navigation.dispatch({ ...CommonActions.setParams({ topBar }), source: top.key });
    }
    const tab = bottomTabs && tabNames[bottomTabs.currentTabIndex];
    const tabBar = state.routes.find(route => route.name === TAB_BAR)?.state?.key;
    if (tab && tabBar) Navigation.ref?.dispatch({ ...TabActions.jumpTo(tab), target: tabBar });
  }

  static setClearButton(): void {
    Navigation.mergeOptions({ topBar: { rightButtons: [{ id: 'clear' }] } });
  }

  static events(): { bindComponent(page?: VisitedPage | null): Subscription } {
    return Navigation;
  }

  /** Tells a page each time that its screen appears and disappears. */
  static bindComponent(page?: VisitedPage | null): Subscription {
    return visits.bind(page);
  }

  static dispatchAppear(name: string, key?: string): void {
    visits.appear(name, key);
  }

  static dispatchDisappear(name: string, key?: string): void {
    visits.disappear(name, key);
  }

  static dispatchClosed(name: string, key: string): void {
    visits.forget(name, key);
  }

  private static state(): NavigationState | undefined {
    return Navigation.ref?.isReady() ? Navigation.ref.getRootState() : undefined;
  }

  private static open(target: NavigationTarget, action: (name: string) => NavigationAction): void {
    const name = routeName(target);
    if (Navigation.state()?.routeNames.includes(name)) Navigation.dispatch(action(name));
  }

  private static dispatch(action: NavigationAction): void {
    Navigation.ref?.dispatch({ ...action, target: Navigation.state()?.key });
  }
}
