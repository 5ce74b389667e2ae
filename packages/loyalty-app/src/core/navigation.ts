import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { isStandAlone } from './settings';

/** The programme's own navigator, for whoever stands outside its screens. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** Whether the programme is open. */
export const isReadyRef = { current: false };

const waiting: (() => void)[] = [];

type Navigator = typeof navigationRef.current;
type TreeRef = { current: Navigator };

/** A notice or a link may open the programme over itself. What stands here acts on the last one. */
const trees: TreeRef[] = [];

/** For the navigator of a programme that opens. */
export function createTreeRef(): TreeRef {
  let navigator: Navigator = null;
  const ref: TreeRef = {
    get current() {
      return navigator;
    },
    set current(value) {
      navigator = value;
      if (trees.at(-1) === ref) navigationRef.current = value;
    },
  };
  return ref;
}

export function openRoot(ref: TreeRef): () => void {
  trees.push(ref);
  navigationRef.current = ref.current;
  isReadyRef.current = true;
  return () => {
    trees.splice(trees.indexOf(ref), 1);
    navigationRef.current = trees.at(-1)?.current ?? null;
    isReadyRef.current = trees.length > 0;
    waiting.length = 0;
  };
}

/** The navigator takes calls from now on. */
export function startNavigating(): void {
  for (const open of waiting.splice(0)) open();
}

/** Whether there is a screen of this name. Some only the programme's own app has. */
export const knowsRoute = (name: string): boolean =>
  navigationRef.isReady() && navigationRef.getRootState()?.routeNames.includes(name) === true;

/** Whether a screen is open, be it beneath others: a late answer leads only those on who are still there. */
export const isOpen = (name: string): boolean =>
  navigationRef.isReady() && navigationRef.getRootState()?.routes.some(route => route.name === name) === true;

export const isInFront = (name: string): boolean =>
  navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === name;

/**
 * Opens a screen, or goes back to it. While the programme opens, the call waits; when it is closed, nothing happens: the
 * shop's own requests for points end here too.
 */
export function navigate(name: string, params?: object): void {
  const open = () => navigationRef.dispatch(CommonActions.navigate(name, params));
  if (navigationRef.isReady()) open();
  else if (isReadyRef.current) waiting.push(open);
}

export function push(name: string, params?: object): void {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.push(name, params));
}

export function reset(state: PartialState<NavigationState>): void {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.reset(state));
}

/**
 * Leaves every other screen behind for this one. In the programme's own app, the screens of the home's tabs open in their
 * tab.
 */
export function startOver(name: string, params?: object): void {
  const isTab = isStandAlone() && ['Explore', 'MyExchanges', 'HelpZolt'].includes(name);
  const route = isTab ? { name: 'Home', params: { screen: name } } : { name, params };
  reset({ index: 0, routes: [route] });
}

/** Leads a visitor away from a member's screen to the sign-in, with the home behind it. */
export const askToSignIn = (): void => reset({ index: 1, routes: [{ name: 'Home' }, { name: 'Welcome' }] });

/** Whether a screen of the programme lies behind. */
export const canGoBack = (): boolean => navigationRef.isReady() && navigationRef.canGoBack();

/** One screen back, and from the first one to the host. */
export function goBack(): void {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.goBack());
}
