import { captureException } from './captureException';
import { causesOf } from './causesOf';
import { GoneError, InDoubtError, NoConnectionError, StillNeededError } from './errors';

const telling = [GoneError, InDoubtError, NoConnectionError, StillNeededError];

/** What to tell of a change that failed: always the same text, unless the failure knows better what to do now. */
export function changeFailed(error: unknown, text: string): string {
  captureException(error);
  const known = causesOf(error).find(cause => telling.some(Kind => cause instanceof Kind));
  return known instanceof Error ? known.message : text;
}
