import { platform } from '../platform';
import { apiClient } from './clients';
import { answerOf, statusOf } from './failures';
import { watchMember } from './member';
import { navigate } from './navigation';
import type { Answer } from './RestClient';
import { dnaStorage } from './session';
import { parseJson, secretStorage } from './storage';

/** What stands in place of the device's fingerprint once the member has typed a code */
export interface CodeProof {
  MFA_Code?: string;
  MFA_Token?: string;
  MFA_TransactionID?: string;
  Capability?: string;
}

/** What the programme answers when it doesn't trust a request yet */
export interface Verdict {
  Fraud?: boolean;
  Authorized?: boolean;
  Token?: string;
  TransactionID?: string;
  passcode_attempts_left?: number | string;
  unlock_in?: number;
}

export type Outcome<Data = unknown> =
  | { kind: 'done'; status: number; data: Data }
  /** A code is on its way to the member. */
  | { kind: 'code'; verdict: Verdict; answer: Answer }
  | { kind: 'fraud'; answer: Answer }
  /** Without an answer nobody knows whether it was done: the same request, asked again, finds out. */
  | { kind: 'failed'; answer?: Answer; failure: unknown };

interface Unanswered {
  asked: string;
  requestId: string;
  at: number;
}

/** Outlives a reload: the same request, asked again within this time, isn't done twice. */
const unansweredStorage = secretStorage('@unansweredRequest');
const TEN_MINUTES = 600_000;

async function readUnanswered(): Promise<Unanswered[]> {
  const held = parseJson(await unansweredStorage.getItem());
  return (Array.isArray(held) ? held : []).filter(({ at }) => at > Date.now() - TEN_MINUTES);
}

async function findRequestId(asked: string): Promise<string> {
  const unanswered = await readUnanswered();
  const earlier = unanswered.find(one => one.asked === asked);
  if (earlier) return earlier.requestId;
  const requestId = platform().createId();
  await unansweredStorage.setItem(JSON.stringify([...unanswered, { asked, requestId, at: Date.now() }]));
  return requestId;
}

async function noteAnswer(asked: string): Promise<void> {
  const others = (await readUnanswered()).filter(one => one.asked !== asked);
  await unansweredStorage.setItem(JSON.stringify(others));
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
  return { kind: 'failed', answer, failure };
}

/**
 * Sends what must not be done twice. Until somebody answers, each further try with the same `asked` carries the same
 * request id.
 */
export async function sendOnce<Data>(
  asked: string,
  send: (options: { headers: { requestId: string } }) => Promise<Answer<Data>>,
): Promise<Answer<Data>> {
  const options = { headers: { requestId: await findRequestId(asked) } };
  const isSameMember = watchMember();
  try {
    const answer = await send(options).catch(failure => {
      if (answerOf(failure) || !isSameMember()) throw failure;
      return send(options);
    });
    await noteAnswer(asked);
    return answer;
  } catch (failure) {
    const answer = answerOf(failure);
    // After an error of the server's nobody knows either.
    if (answer && answer.status < 500) await noteAnswer(asked);
    throw failure;
  }
}

async function post<Data>(path: string, body: object, proof: CodeProof): Promise<Outcome<Data>> {
  const hasCode = Boolean(proof.MFA_Code || proof.MFA_Token || proof.MFA_TransactionID);
  const trust = hasCode ? proof : { ...proof, Dna: (await dnaStorage.getItem()) ?? null };
  // A code takes the fingerprint's place, also where the caller has put that into the body.
  const sent = { ...body, Dna: undefined, ...trust };
  try {
    const { status, data } = await sendOnce(JSON.stringify([path, body]), options =>
      apiClient.post<Data>(path, sent, options),
    );
    return { kind: 'done', status, data };
  } catch (failure) {
    return toOutcome(failure);
  }
}

let running: { asked: string; outcome: Promise<unknown> } | undefined;

/** One after the other. Who asks for what is being asked already gets the same answer. */
export function lock<Result>(asked: string, send: () => Promise<Result>): Promise<Result> {
  if (running?.asked === asked) return running.outcome as Promise<Result>;
  const before = running?.outcome.catch(() => {}) ?? Promise.resolve();
  const mine = { asked, outcome: before.then(send) };
  running = mine;
  const free = () => {
    if (running === mine) running = undefined;
  };
  mine.outcome.then(free, free);
  return mine.outcome;
}

const keyOf = (path: string, body: object, proof: CodeProof) => JSON.stringify([path, body, proof.MFA_Code]);

/** For requests that spend points or give them back: two taps, a lost answer and a reload do it once. */
export const sendProtected = <Data>(
  path: string,
  body: object,
  proof: CodeProof = {},
): Promise<Outcome<Data>> => lock(keyOf(path, body, proof), () => post<Data>(path, body, proof));

/** What the code screen gets, beside the origin. */
export interface FraudInfo {
  fraudValidationOrigin: string;
  token?: string;
  transactionID?: string;
  passcodeAttemptsLeft?: number | string;
  /** In seconds */
  unlockIn?: number;
  /** Only of a PIN's code that is blocked */
  interval?: number;
  /** Sends what was held back once more, with the code. "code" means that it was wrong; anything else leads on. */
  repeat?(proof: CodeProof): Promise<Outcome>;
}

export const toFraudInfo = (origin: string, verdict: Verdict): FraudInfo => ({
  fraudValidationOrigin: origin,
  token: verdict.Token,
  transactionID: verdict.TransactionID,
  passcodeAttemptsLeft: verdict.passcode_attempts_left,
  unlockIn: verdict.unlock_in,
});

/** How it ended for the member, who may have typed a code in between */
export type Ended<Data = unknown> = Exclude<Outcome<Data>, { kind: 'code' }>;

/**
 * Runs a protected request and, when the programme wants a code, opens the screen that asks for it. `onEnd` hears how it
 * ended, with a code in between or without; another member hears nothing.
 */
export async function withCode<Data>(
  origin: string,
  send: (proof?: CodeProof) => Promise<Outcome<Data>>,
  onEnd: (outcome: Ended<Data>) => void,
): Promise<void> {
  const isSameMember = watchMember();
  const repeat = async (proof?: CodeProof) => {
    const outcome = await send(proof);
    if (outcome.kind !== 'code' && isSameMember()) onEnd(outcome);
    return outcome;
  };
  const outcome = await repeat();
  if (outcome.kind !== 'code' || !isSameMember()) return;
  const fraudInfo: FraudInfo = { ...toFraudInfo(origin, outcome.verdict), repeat };
  navigate('Mfa', { fraudInfo });
}

/** The same for an exchange and for taking one back; a second tap hears nothing either. */
export async function sendWithCode<Data>(
  path: string,
  body: object,
  onEnd: (outcome: Ended<Data>) => void,
): Promise<void> {
  if (running?.asked === keyOf(path, body, {})) return;
  await withCode('redemption', proof => sendProtected<Data>(path, body, proof), onEnd);
}
