import { captureException } from './captureException';
import { causesOf } from './causesOf';
import { CustomerError } from './errors';

/** What to tell the customer of a failure: the message that is meant for them, else `otherwise`. Reports the rest. */
export function messageFor(
  error: unknown,
  otherwise = 'Algo deu errado. Tente novamente em instantes.',
): string {
  captureException(error);
  const told = causesOf(error).find(cause => cause instanceof CustomerError);
  return told?.message || otherwise;
}
