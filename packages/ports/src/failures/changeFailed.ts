import { captureException } from './captureException';
import { causesOf } from './causesOf';
import { GoneError, InDoubtError, NoConnectionError, StillNeededError } from './errors';
import { isSessionOver } from './isSessionOver';

const telling = [GoneError, InDoubtError, NoConnectionError, StillNeededError];

/**
 * What to tell of a change that failed: always the same text, unless the failure knows better what to do now. Nothing when
 * the session has ended.
 */
export function changeFailed(error: unknown, text: string): string {
  if (isSessionOver(error)) return '';
  captureException(error);
  const known = causesOf(error).find(cause => telling.some(Kind => cause instanceof Kind));
  return known instanceof Error ? known.message : text;
}
