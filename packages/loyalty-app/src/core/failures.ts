import type { Answer } from './RestClient';

/** The programme wasn't asked, so nothing has been done. */
export class NotAskedError extends Error {
  constructor(
    readonly why: 'signedOut' | 'unreachable',
    cause?: unknown,
  ) {
    super(`The programme wasn't asked: ${why}`, { cause });
    this.name = 'NotAskedError';
  }
}

/** What the programme answered to a failed request, in whichever form the failure came; nothing when nobody answered. */
export function answerOf(failure: unknown): Answer | undefined {
  const { response, status } = Object(failure);
  return response ?? (typeof status === 'number' ? failure : undefined);
}

export const statusOf = (failure: unknown): number | undefined => answerOf(failure)?.status;
