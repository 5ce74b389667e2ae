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

interface Target {
  name: string;
  params?: object;
  /** Of the navigator in it */
  state?: object;
}

/**
 * How all screens lead on and back, whoever asks. To navigate goes back to a screen that is open already; only to push
 * opens it once more. The home lies beneath all others, never above one. Back is one screen back. The only one that is left
 * leads to the home, and what has a way out is left for the host to close.
 */
const rulesWith =
  (homeParams?: object, tabs: string[] = []) =>
  <Action extends NavigationAction>(original: Router<State, Action>): Partial<Router<State, Action>> => ({
    getStateForAction(state, action, options) {
      /** The home has two names, and a tab of it stands for the home with that tab open. */
      const rename = <Route extends Target>(route: Route): Route => {
        if (tabs.includes(route.name)) {
          return { ...route, name: 'Home', params: { screen: route.name, params: route.params } };
        }
        if (!['Home', 'HomePage'].includes(route.name)) return route;
        // A navigator takes only parameters that are new to it.
        const params = route.params ?? (homeParams && !route.state ? { ...homeParams } : undefined);
        return { ...route, name: 'Home', params };
      };

      const payload = { ...action.payload } as Partial<Target> & { pop?: boolean; routes?: Target[] };
      if (payload.name) Object.assign(payload, rename({ name: payload.name, params: payload.params }));
      if (payload.routes) payload.routes = payload.routes.map(rename);
      if (action.type === 'NAVIGATE') payload.pop ??= true;

      const [first] = state.routes;
      const isAtEnd = action.type === 'GO_BACK' && state.index === 0 && first && !hasWayOut(first);
      const isWayHome = action.type === 'NAVIGATE' && payload.name === 'Home';
      const beginsAtHome = isAtEnd || (isWayHome && !state.routes.some(({ name }) => name === 'Home'));
      const next = beginsAtHome
        ? CommonActions.reset({ routes: [rename({ name: 'Home', params: payload.params })] })
        : { ...action, payload };
      return original.getStateForAction(state, next as unknown as Action, options);
    },
  });

export const rules = rulesWith();
/** There the home is one of several tabs. */
export const ownAppRules = rulesWith({ screen: 'HomePage' }, ['Explore', 'MyExchanges']);
