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

/** Between the phone and the programme somebody else may answer, such as a hotel's network. The programme sends no pages. */
export const isPage = ({ headers }: Answer): boolean => String(headers['content-type']).includes('text/html');

/** These are answered before anybody looks at what was asked. */
const unread = [408, 429];

/** Whether who was asked has said no */
export const isNo = (answer: Answer): boolean =>
  answer.status >= 400 && answer.status < 500 && !unread.includes(answer.status) && !isPage(answer);

/** What the programme has answered. Somebody else's "not found" says nothing of what it knows. */
export function statusOf(failure: unknown): number | undefined {
  const answer = answerOf(failure);
  return answer?.status === 404 && isPage(answer) ? undefined : answer?.status;
}

/** As far as the phone knows */
export const hasNoNetwork = async (): Promise<boolean> =>
  !(await platform()
    .isConnected()
    .catch(() => true));
