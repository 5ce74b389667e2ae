import { captureException } from './captureException';
import { CustomerError } from './errors';

/** What to tell the customer of a failure. Only messages that are meant for them are shown; all else is reported. */
export function messageFor(error: unknown, otherwise = 'Ocorreu um erro. Tente novamente.'): string {
  if (error instanceof CustomerError && error.message) return error.message;
  captureException(error);
  return otherwise;
}
