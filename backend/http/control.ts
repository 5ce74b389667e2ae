import type { Route } from './Route.ts';

/** What journeys use to look behind the app and to trip it up. */
export const controlRoutes: Route[] = [
  {
    method: 'POST',
    path: '/control/misbehave',
    async answer({ state, request }) {
      state.misbehaviours.push(await request.json());
      return {};
    },
  },
  {
    method: 'POST',
    path: '/control/reset',
    answer({ state }) {
      state.reset();
      return {};
    },
  },
  {
    method: 'PUT',
    path: '/control/settings',
    async answer({ state, request }) {
      return Object.assign(state.settings, await request.json());
    },
  },
  { method: 'GET', path: '/control/operations', answer: ({ state }) => state.operations },
];
