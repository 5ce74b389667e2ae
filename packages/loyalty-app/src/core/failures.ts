import { platform } from '../platform';
import type { Answer } from './RestClient';

/** The programme wasn't asked, so nothing has been done. */
export class NotAskedError extends Error {
  constructor(
    readonly why: 'signedOut' | 'unreachable' | 'held',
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

const isEmpty = ({ data }: Answer): boolean => data === undefined || data === null || data === '';

/**
 * Between the phone and the programme somebody else may answer, such as a hotel's network. The programme says everything in
 * JSON, also what is a mere text.
 */
export const isJson = (answer: Answer): boolean =>
  !isEmpty(answer) && /json/i.test(String(answer.headers['content-type']));

/** Says something, and not in JSON */
export const isStrange = (answer: Answer): boolean => !isEmpty(answer) && !isJson(answer);

/** These are answered before anybody looks at what was asked. */
const unread = [408, 429];

/** Whether who was asked has said no */
export const isNo = (answer?: Answer): boolean =>
  answer !== undefined &&
  answer.status >= 400 &&
  answer.status < 500 &&
  !unread.includes(answer.status) &&
  isJson(answer);

export const statusOf = (failure: unknown): number | undefined => answerOf(failure)?.status;

/** As far as the phone knows */
export const hasNoNetwork = async (): Promise<boolean> =>
  !(await platform()
    .isConnected()
    .catch(() => true));
