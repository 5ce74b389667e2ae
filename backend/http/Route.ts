import type { State } from '../state.ts';

export interface Call {
  state: State;
  request: Request;
  url: URL;
  /** What stands in the address where the route's path has a name after a colon. */
  parameters: Record<string, string>;
}

/** An answer that is no Response goes out as JSON. */
export interface Route {
  method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  path: string;
  answer(call: Call): unknown;
}

export function matchRoute(routes: Route[], method: string, path: string) {
  for (const route of routes) {
    const parameters =
      route.method === method && (matchPath(route.path, path) ?? matchPath(`${route.path}/`, path));
    if (parameters) return { route, parameters };
  }
  return undefined;
}

function matchPath(pattern: string, path: string): Record<string, string> | undefined {
  const names = pattern.split('/');
  const parts = path.split('/');
  if (names.length !== parts.length) return undefined;

  const parameters: Record<string, string> = {};
  for (const [index, name] of names.entries()) {
    const part = decodeURIComponent(parts[index] ?? '');
    if (name.startsWith(':')) parameters[name.slice(1)] = part;
    else if (name !== part) return undefined;
  }
  return parameters;
}
