import {
  CommonActions,
  findFocusedRoute,
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { type DeeplinkOptions, packageService, type RouteName } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { isTab, Navigation, type Route, TAB_BAR } from '~/app/core/navigation';
import { AppPageNavigationType, type PageName, type PageOptions } from '~/app/core/page';
import { UserProvider } from '~/app/core/session';
import { buildEnvironment } from '~/platform/buildEnvironment';
import { AppNavigation } from '../registry';
import { flowStarts } from './flowStarts';

type Linking = Required<LinkingOptions<ParamListBase>>;
type LinkState = PartialState<NavigationState>;
type LinkConfig = Parameters<Linking['getStateFromPath']>[1];
type Params = Record<string, unknown>;
type Parsers = Record<string, (text: string) => unknown>;

/** Waits until it is known whether the customer may see a linked page. */
export const LINK_GATE = 'LinkGate';

const developerPages = ['BackendPage'];

/** These hold the customer up until the app lets them go on, so it alone opens them. */
const blockingPages = ['ForceUpdatePage', 'AppUnavailablePage'];

function optionsOf(name: string): PageOptions | undefined {
  return AppNavigation.register.find(({ options }) => options.name === name)?.options;
}

/** What a package says of links to its screen. */
export const linkOptionsOf = (name: string): DeeplinkOptions | undefined =>
  packageService('ScreenGroups')?.getScreenByRoute(name)?.getDeeplinkOptions();

/** What the screen takes from a link; it gets nothing else. */
function parsersOf(name: string, config: LinkConfig): Parsers {
  const screen = config?.screens[name as never] as { parse?: Parsers } | undefined;
  return screen?.parse ?? {};
}

/** Where the flow begins of which the page or screen is a step, unless the link brings all that it needs. */
function findFlowStart(name: string, params: Params): PageName | RouteName | undefined {
  const links = linkOptionsOf(name);
  if (!links?.flowStart) return flowStarts[name as PageName];
  const { deeplinkParams = [], flowStart } = links;
  const isComplete = deeplinkParams.length > 0 && deeplinkParams.every(needed => params[needed]);
  return isComplete ? undefined : flowStart;
}

const pick = (parsers: Parsers, params: Params = {}): Params =>
  Object.fromEntries(Object.entries(params).filter(([name]) => Object.hasOwn(parsers, name)));

/** A name that stands several times in a link counts once, and one without a readable value not at all. */
function linkParams(parsers: Parsers, given?: Params): Params {
  const params = Object.entries(pick(parsers, given)).map(([name, value]): [string, unknown] => [
    name,
    Array.isArray(value) ? parsers[name]?.(value[0]) : value,
  ]);
  return Object.fromEntries(params.filter(([, value]) => value !== null && !Number.isNaN(value)));
}

function mayOpen({ name, deeplinkingRequiredParams = [] }: PageOptions, params: Params): boolean {
  if (blockingPages.includes(name)) return false;
  const isForDevelopers = developerPages.includes(name);
  if (isForDevelopers && buildEnvironment.ENABLE_DEVELOPER_TOOLS !== '1') return false;
  return deeplinkingRequiredParams.every(required => params[required]);
}

const tabBar = (name?: string, params?: Params): LinkState => ({
  routes: [{ name: TAB_BAR, state: name ? { routes: [{ name, params }] } : undefined }],
});

function pageState(page: Route, path?: string): LinkState {
  const needsLogin = optionsOf(page.name)?.deeplinkingAuth && !Container.get(UserProvider).isLogged();
  const opened = needsLogin || linkOptionsOf(page.name)?.enter ? { name: LINK_GATE, params: page } : page;
  return { index: 1, routes: [{ name: TAB_BAR }, { ...opened, path }] };
}

/** The screens that a link opens: a tab, or the tab bar with a page on it. Nothing for a link that opens none. */
export const linkToState: Linking['getStateFromPath'] = (path, config) => {
  // The way of every plain start, which need not compare the paths of all pages.
  if (/^\/?(\?|$)/.test(path)) return tabBar();
  const found = getStateFromPath(path, config);
  const route = found && findFocusedRoute(found);
  if (!route) return undefined;
  if (route.name === TAB_BAR) return tabBar();

  const options = optionsOf(route.name);
  const params = linkParams(parsersOf(route.name, config), route.params as Params | undefined);
  const isInTabBar = found.routes.at(-1)?.name === TAB_BAR;
  if (isInTabBar || (isTab(route.name) && options?.navigation === AppPageNavigationType.TabBar))
    return tabBar(route.name, Object.keys(params).length > 0 ? params : undefined);

  const start = findFlowStart(route.name, params);
  if (start) return isTab(start) ? tabBar(start) : pageState({ name: start, params: {} });

  if (options && !mayOpen(options, params)) return undefined;
  return pageState({ name: route.name, params }, path);
};

/** A link that comes while the app runs opens its page on top of what is open. */
export const stateToAction: Linking['getActionFromState'] = state => {
  const top = state.routes.at(-1);
  if (!top) return undefined;
  if (top.name === TAB_BAR) {
    const tab = (top.state as LinkState | undefined)?.routes[0];
    const target = tab && { screen: tab.name, params: tab.params };
    return CommonActions.navigate(TAB_BAR, target, { pop: true });
  }
  return StackActions.push(top.name, top.params) as unknown as CommonActions.Action;
};

/** Opens what a link leads to, on top of what is open. */
export function openPath(path: string, config: LinkConfig): void {
  const state = linkToState(path, config);
  const action = state && stateToAction(state, config);
  const { ref } = Navigation;
  if (action) ref?.dispatch({ ...action, target: ref.getRootState()?.key });
}

/** A sheet without a path of its own can't be opened by an address; the page beneath it can. */
function addressedRoute(routes: LinkState['routes']): LinkState['routes'][number] | undefined {
  return routes.findLast(({ name }) => {
    const options = optionsOf(name);
    return options?.navigation !== AppPageNavigationType.Overlay || options.deeplinkingPath;
  });
}

/** The address that a browser shows. It holds only what a link could have brought. */
export const stateToPath: Linking['getPathFromState'] = ({ routes }, config) => {
  const top = addressedRoute(routes as LinkState['routes']);
  if (!top) return '/';
  if (top.path) return top.path;
  if (top.name === TAB_BAR) return getPathFromState({ routes: [top] }, config);
  const params = pick(parsersOf(top.name, config), top.params as Params);
  return getPathFromState({ routes: [{ name: top.name, params }] }, config);
};
