import { captureException } from './captureException';
import { InDoubtError } from './errors';

/** What to tell of a change that failed, where the text is always the same: unless nobody knows whether it was made. */
export function changeFailed(error: unknown, text: string): string {
  captureException(error);
  return error instanceof InDoubtError ? error.message : text;
}
