import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';

type StackRouter<Action extends NavigationAction> = Router<StackNavigationState<ParamListBase>, Action>;

/** Gives new pages of a rearranged stack the parameters that they begin with, as those get that are opened on top. */
export function fillParams<Action extends NavigationAction>(
  original: StackRouter<Action>,
): Partial<StackRouter<Action>> {
  return {
    getStateForAction(state, action, options) {
      const next = original.getStateForAction(state, action, options);
      if (next === null || action.type !== 'RESET') return next;
      const isOpen = (key?: string) => state.routes.some(route => route.key === key);
      const routes = next.routes.map(route =>
        isOpen(route.key)
          ? route
          : { ...route, params: { ...options.routeParamList[route.name], ...route.params } },
      );
      return { ...next, routes } as typeof next;
    },
  };
}
