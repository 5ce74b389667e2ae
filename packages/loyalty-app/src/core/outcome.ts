import { answerOf, isJson, isNo, NotAskedError, statusOf } from './failures';
import type { Answer } from './RestClient';

/** What the programme answers when it doesn't trust a request yet */
export interface Verdict {
  Fraud?: boolean;
  Authorized?: boolean;
  Token?: string;
  TransactionID?: string;
  passcode_attempts_left?: number | string;
  unlock_in?: number;
}

export interface Failed {
  kind: 'failed';
  /**
   * - refused: the programme said no
   * - signedOut, unreachable: it wasn't asked
   * - held: it wasn't asked, since the member has to know of `earlier` first
   * - unknown: nobody has said whether it was done
   */
  why: 'refused' | 'signedOut' | 'unreachable' | 'held' | 'unknown';
  /** What they asked for before, more or less of the same; it may have been done. */
  earlier?: object;
  /** It may have been done all the same: now, or when it was asked for before. */
  isInDoubt?: boolean;
  answer?: Answer;
  failure: unknown;
}

export type Outcome<Data = unknown> =
  | { kind: 'done'; status: number; data: Data }
  /** A code is on its way to the member. */
  | { kind: 'code'; verdict: Verdict; answer: Answer; isInDoubt?: boolean }
  | { kind: 'fraud'; answer: Answer; isInDoubt?: boolean }
  | Failed;

export function toFailed(failure: unknown): Failed {
  if (failure instanceof NotAskedError) return { kind: 'failed', why: failure.why, failure };
  const answer = answerOf(failure);
  const why = answer?.status === 401 ? 'signedOut' : isNo(answer) ? 'refused' : 'unknown';
  return { kind: 'failed', why, answer, failure };
}

/** What a refusal means: a code is wanted, it is a fraud, or it has simply failed. Mostly a 403 alone tells which. */
export function toOutcome(
  failure: unknown,
  hasVerdict = statusOf(failure) === 403,
): Exclude<Outcome<never>, { kind: 'done' }> {
  const answer = answerOf(failure);
  const verdict: Verdict = Object(answer?.data);
  if (answer && hasVerdict && verdict.Fraud === true) return { kind: 'fraud', answer };
  if (answer && hasVerdict && verdict.Authorized === false) return { kind: 'code', verdict, answer };
  return toFailed(failure);
}

/** Nobody has said anything, though not for want of time: whoever asks again at once may get an answer. */
export const isLost = (outcome: Outcome): outcome is Failed =>
  outcome.kind === 'failed' &&
  outcome.why === 'unknown' &&
  !(outcome.answer && (isJson(outcome.answer) || outcome.answer.status >= 500)) &&
  !Object(outcome.failure).hasTimedOut;
