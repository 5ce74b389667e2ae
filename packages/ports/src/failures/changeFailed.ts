import { captureException } from './captureException';
import { InDoubtError, NoConnectionError, StillNeededError } from './errors';

const telling = [InDoubtError, NoConnectionError, StillNeededError];

/** What to tell of a change that failed: always the same text, unless the failure knows better what to do now. */
export function changeFailed(error: unknown, text: string): string {
  captureException(error);
  return telling.some(Kind => error instanceof Kind) ? (error as Error).message : text;
}
