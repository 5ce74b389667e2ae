import {
  CommonActions,
  type NavigationAction,
  type NavigationContainerRefWithCurrent,
  type NavigationState,
  type ParamListBase,
  StackActions,
  TabActions,
} from '@react-navigation/native';
import type { PageArguments, PageName, TopBarOptions } from '../page';
import { endFlow } from './endFlow';
import { moveApp } from './heldPages';
import { PageVisits, type Subscription, type VisitedPage } from './PageVisits';
import { isTab, TAB_BAR, tabNames } from './tabs';

export type NavigationRef = NavigationContainerRefWithCurrent<ParamListBase>;

/** A page whose name is only known when the app runs, such as one that a link names. */
export interface Route {
  name: string;
  params?: object;
}

type Target = PageName | Route;
type ParamsFor<Name extends Target> = Name extends PageName ? PageArguments<Name> : [params?: undefined];

export interface NavigationOptions {
  topBar?: TopBarOptions;
  bottomTabs?: { currentTabIndex: number };
}

const visits = new PageVisits();

const toRoute = (target: string | Route, params?: object): Route =>
  typeof target === 'string' ? { name: target, params } : target;

/** Leaves these pages open, the last one shown. The stack stays the same one, so a browser forgets those that closed, too. */
const toStack = (stack: NavigationState, routes: Route[]): NavigationAction =>
  CommonActions.reset({
    ...stack,
    index: routes.length - 1,
    routes: routes as NavigationState['routes'],
  });

/**
 * How the app moves between screens. Every call acts at once on the one root stack, whose first entry is always the
 * tab bar. Calls that come before the navigator is ready, or that name an unknown page, do nothing.
 */
export class Navigation {
  /** The navigator that all calls act on; `getNavigationRef` chooses it. */
  static ref: NavigationRef | undefined;

  /** Work that waits for a navigator. */
  private static readonly early = new Set<() => void>();

  static follow(ref: NavigationRef): void {
    Navigation.ref = ref;
    for (const work of Navigation.early) Navigation.whenReady(work);
    Navigation.early.clear();
  }

  /** Whether there is a page or a tab of this name. */
  static knows(name: string): boolean {
    return isTab(name) || (Navigation.state()?.routeNames.includes(name) ?? false);
  }

  /** Runs `work` as soon as pages can be opened: what the first screen does when it appears comes before. */
  static whenReady(work: () => void): (() => void) | undefined {
    const { ref, early } = Navigation;
    if (!ref) {
      early.add(work);
      return () => early.delete(work);
    }
    if (ref.isReady()) {
      work();
      return undefined;
    }
    const stop = ref.addListener('ready', () => {
      stop();
      work();
    });
    return stop;
  }

  /** Opens a page on top, also when it is open already. */
  static push<Page extends Target>(page: Page, ...[params]: ParamsFor<Page>): void {
    Navigation.open(toRoute(page, params), StackActions.push);
  }

  static readonly pushSimple = Navigation.push;
  static readonly showModal = Navigation.push;
  static readonly showOverlay = Navigation.push;

  /** Goes back to a page that is open, or opens it. A tab's name selects that tab. `topBar` changes its header. */
  static navigate<Page extends Target>(
    page: Page,
    ...[params, { topBar } = {}]: [...ParamsFor<Page>, options?: Pick<NavigationOptions, 'topBar'>]
  ): void {
    const asked = toRoute(page, params);
    const route = topBar ? { ...asked, params: { ...asked.params, topBar } } : asked;
    const isPage = Navigation.state()?.routeNames.includes(route.name);
    if (!isPage && isTab(route.name)) {
      Navigation.navigate(TAB_BAR, { screen: route.name, params: route.params });
      return;
    }
    Navigation.open(route, (name, all) => CommonActions.navigate(name, all, { pop: true }));
  }

  /** Puts a page in the place of the top one. The tab bar stays beneath. */
  static replace<Page extends Target>(page: Page, ...[params]: ParamsFor<Page>): void {
    const route = toRoute(page, params);
    const onTabBar = Navigation.state()?.index === 0 && route.name !== TAB_BAR;
    Navigation.open(route, onTabBar ? StackActions.push : StackActions.replace);
  }

  /** Closes pages from the top, at most down to the tab bar. */
  static pop(count = 1): void {
    if (Navigation.state()?.index) Navigation.dispatch(StackActions.pop(count));
  }

  /** Whether the page that was opened under this key is still there, on top or beneath others. */
  static isOpen(key: string): boolean {
    return Navigation.state()?.routes.some(route => route.key === key) ?? false;
  }

  static isOnTop(name: string): boolean {
    return Navigation.state()?.routes.at(-1)?.name === name;
  }

  /** Names the page on top: whatever is asked for now is asked by it. */
  static topKey(): string | undefined {
    return Navigation.state()?.routes.at(-1)?.key;
  }

  /** The key of the open one of these pages that is nearest to the top. */
  static keyOf(names: readonly string[]): string | undefined {
    return Navigation.state()?.routes.findLast(({ name }) => names.includes(name))?.key;
  }

  /** Remembers the page on top. What it gives tells whether that one is still open. */
  static watchTop(): () => boolean {
    const key = Navigation.topKey();
    return () => key !== undefined && Navigation.isOpen(key);
  }

  /** The same for the open page of this name that is nearest to the top. */
  static watch(name: PageName): () => boolean {
    const key = Navigation.keyOf([name]);
    return () => key !== undefined && Navigation.isOpen(key);
  }

  /** The open page nearest to the top whose name fits. */
  static findOpen(names: RegExp): Route | undefined {
    return Navigation.state()?.routes.findLast(({ name }) => names.test(name));
  }

  /** Remembers the open pages. What it gives closes all that has been opened on them since. */
  static keepTop(): () => void {
    const open = new Set(Navigation.state()?.routes.map(({ key }) => key));
    return () => {
      const routes = Navigation.state()?.routes ?? [];
      const top = routes.findLastIndex(({ key }) => open.has(key));
      if (top >= 0 && top < routes.length - 1) Navigation.pop(routes.length - 1 - top);
    };
  }

  /**
   * Closes the one page that was opened under this key, also when others lie on it. False when it has gone. With a count,
   * those right beneath it go too.
   */
  static close(key: string, count = 1): boolean {
    const isOpen = Navigation.isOpen(key);
    if (isOpen) Navigation.dispatch({ ...StackActions.pop(count), source: key });
    return isOpen;
  }

  /** Lets what `open` opens take the place of the page with this key. When that is nothing, the page stays. */
  static async openInPlaceOf(key: string, open: () => unknown): Promise<void> {
    const before = Navigation.topKey();
    await open();
    if (Navigation.topKey() !== before) Navigation.close(key);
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
  static resetToRoot(routes: Route[]): void {
    const state = Navigation.state();
    if (!state) return;
    const known = routes.filter(({ name }) => name !== TAB_BAR && state.routeNames.includes(name));
    const tabBar = state.routes.find(route => route.name === TAB_BAR) ?? { name: TAB_BAR };
    Navigation.dispatch(toStack(state, [tabBar, ...known]));
  }

  /**
   * Ends a flow and shows its result: its open steps, up to the page with the asker's key, give way to it. What the
   * customer has opened since stays on top. False, and nothing happens, when they have left that page.
   */
  static endFlow<Page extends Target>(
    asker: string | undefined,
    steps: readonly string[],
    result: Page,
    ...[params]: ParamsFor<Page>
  ): boolean {
    const state = Navigation.state();
    const routes = state && endFlow(state.routes, asker, steps, toRoute(result, params));
    if (routes) Navigation.dispatch(toStack(state, routes));
    return routes !== undefined;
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

  private static open(
    { name, params }: Route,
    action: (name: string, params?: object) => NavigationAction,
  ): void {
    if (Navigation.state()?.routeNames.includes(name)) Navigation.dispatch(action(name, params));
  }

  private static dispatch(action: NavigationAction): void {
    moveApp(() => Navigation.ref?.dispatch({ ...action, target: Navigation.state()?.key }));
  }
}
