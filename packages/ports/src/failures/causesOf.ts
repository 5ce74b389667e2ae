import { NoConnectionError } from './errors';

/** The failure and what caused it, down to the first that needs no explanation. */
export function causesOf(error: unknown): unknown[] {
  const cause = error instanceof Error && !(error instanceof NoConnectionError) ? error.cause : undefined;
  return cause === undefined ? [error] : [error, ...causesOf(cause)];
}
