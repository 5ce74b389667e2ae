import {
  CommonActions,
  type NavigationAction,
  type ParamListBase,
  type Router,
  type StackNavigationState,
} from '@react-navigation/native';

type State = StackNavigationState<ParamListBase>;

/** Marks the screen that the host has asked for: behind it lies the host. */
export const fromHost = { isFromHost: true };

const hasWayOut = ({ name, params }: State['routes'][number]) =>
  name === 'Home' || name === 'Greeting' || Object(params).isFromHost === true;

/** The home has two names. */
const rename = <Route extends { name: string }>(route: Route): Route =>
  route.name === 'HomePage' ? { ...route, name: 'Home' } : route;

/**
 * How all screens lead on and back, whoever asks. To navigate goes back to a screen that is open already; only to push
 * opens it once more. The home lies beneath all others, never above one. Back is one screen back. The only one that is left
 * leads to the home, and what has a way out is left for the host to close.
 */
export const rules = <Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    const payload = { ...action.payload } as {
      name?: string;
      params?: object;
      pop?: boolean;
      routes?: { name: string }[];
    };
    if (payload.name) Object.assign(payload, rename({ name: payload.name }));
    if (payload.routes) payload.routes = payload.routes.map(rename);
    if (action.type === 'NAVIGATE') payload.pop ??= true;

    const [first] = state.routes;
    const isAtEnd = action.type === 'GO_BACK' && state.index === 0 && first && !hasWayOut(first);
    const isWayHome = action.type === 'NAVIGATE' && payload.name === 'Home';
    const beginsAtHome = isAtEnd || (isWayHome && !state.routes.some(({ name }) => name === 'Home'));
    const next = beginsAtHome
      ? CommonActions.reset({ routes: [{ name: 'Home', params: payload.params }] })
      : { ...action, payload };
    return original.getStateForAction(state, next as unknown as Action, options);
  },
});
