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
import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import { isTab, TAB_BAR } from '~/app/core/navigation';
import { AppPageNavigationType, type PageOptions } from '~/app/core/page';
import { UserProvider } from '~/app/core/session';
import { AppNavigation } from '../registry';

type Linking = Required<LinkingOptions<ParamListBase>>;
type LinkState = PartialState<NavigationState>;
type Params = Record<string, unknown>;

/** Waits for the login that a linked page needs. */
export const LINK_GATE = 'LinkGate';

const developerPages = ['BackendPage'];

function optionsOf(name: string): PageOptions | undefined {
  return AppNavigation.register.find(({ options }) => options.name === name)?.options;
}

/** What a link may hand to a page. A page that names its parameters gets no others. */
function linkParams(
  { deeplinkingParams, deeplinkingRequiredParams = [] }: PageOptions,
  params: Params = {},
): Params {
  if (!deeplinkingParams) return params;
  const taken = [...deeplinkingParams, ...deeplinkingRequiredParams];
  return Object.fromEntries(Object.entries(params).filter(([name]) => taken.includes(name)));
}

function mayOpen({ name, deeplinkingRequiredParams = [] }: PageOptions, params: Params): boolean {
  const isForDevelopers = developerPages.includes(name);
  if (isForDevelopers && Container.get(EnvironmentService).getString('ENABLE_DEVELOPER_TOOLS') !== '1')
    return false;
  return deeplinkingRequiredParams.every(required => params[required]);
}

const tabBar = (tab?: string): LinkState => ({
  routes: [{ name: TAB_BAR, state: tab ? { routes: [{ name: tab }] } : undefined }],
});

/** The screens that a link opens: a tab, or the tab bar with a page on it. Nothing for a link that opens none. */
export const linkToState: Linking['getStateFromPath'] = (path, config) => {
  const found = getStateFromPath(path, config);
  const route = found && findFocusedRoute(found);
  if (!route) return undefined;
  if (route.name === TAB_BAR) return tabBar();

  const options = optionsOf(route.name);
  const isInTabBar = found.routes.at(-1)?.name === TAB_BAR;
  if (isInTabBar || (isTab(route.name) && options?.navigation === AppPageNavigationType.TabBar))
    return tabBar(route.name);

  const given = route.params as Params | undefined;
  const params = options ? linkParams(options, given) : given;
  if (options && !mayOpen(options, params ?? {})) return undefined;

  const page = { name: route.name, params };
  const needsLogin = options?.deeplinkingAuth && !Container.get(UserProvider).isLogged();
  const opened = needsLogin ? { name: LINK_GATE, params: page } : page;
  return { index: 1, routes: [{ name: TAB_BAR }, { ...opened, path }] };
};

/** A link that comes while the app runs opens its page on top of what is open. */
export const stateToAction: Linking['getActionFromState'] = state => {
  const top = state.routes.at(-1);
  if (!top) return undefined;
  if (top.name === TAB_BAR) {
    const tab = (top.state as LinkState | undefined)?.routes[0]?.name;
    return CommonActions.navigate(TAB_BAR, tab ? { screen: tab } : undefined, { pop: true });
  }
  return StackActions.push(top.name, top.params) as unknown as CommonActions.Action;
};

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
  const options = optionsOf(top.name);
  const params = options?.deeplinkingParams && linkParams(options, top.params as Params);
  return getPathFromState({ routes: [{ name: top.name, params }] }, config);
};
