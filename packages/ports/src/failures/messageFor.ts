import { captureException } from './captureException';
import { CustomerError, NoConnectionError } from './errors';

/** The failure and what caused it, down to the first that needs no explanation. */
function causesOf(error: unknown): unknown[] {
  const cause = error instanceof Error && !(error instanceof NoConnectionError) ? error.cause : undefined;
  return cause === undefined ? [error] : [error, ...causesOf(cause)];
}

/**
 * What to tell the customer of a failure: the message that is meant for them, else `otherwise`. What nobody has foreseen
 * is reported.
 */
export function messageFor(
  error: unknown,
  otherwise = 'Algo deu errado. Tente novamente em instantes.',
): string {
  const causes = causesOf(error);
  const root = causes.at(-1);
  if (!(root instanceof CustomerError)) captureException(root);
  const told = causes.find(cause => cause instanceof CustomerError);
  return told?.message || otherwise;
}
