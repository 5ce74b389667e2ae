import { platform } from '../platform';
import { apiClient } from './clients';
import { hasNoNetwork, isJson, isNo, NotAskedError } from './failures';
import { watchMember } from './member';
import { isInFront, navigate } from './navigation';
import { type Failed, isLost, type Outcome, toFailed, toOutcome } from './outcome';
import type { Answer, RestClient } from './RestClient';
import { parseJson, secretStorage } from './storage';

/** What a member decides on one screen. Wanting the same twice is two decisions. */
export class Decision {
  /** The same for every button that repeats it, until the programme has clearly answered */
  id = platform().createId();
  /** The member wants it, though something like it may have been done before. */
  isSure = false;

  renew(): void {
    this.id = platform().createId();
    this.isSure = false;
  }
}

export interface DecidedRequest {
  decision: Decision;
  path: string;
  body: object;
  /** How it is paid now. It isn't kept, and counts also where an earlier request is settled. */
  payment?: object;
  /** What two requests that want the same have in common, where that isn't the whole body */
  wish?: unknown;
  /** Such as whose points go to whom. While another amount for the same is unanswered, the member is asked first. */
  subject?: string;
  /** Whether the programme says that it is done. Others may answer with a success, too. */
  isDone(answer: Answer): boolean;
  client?: RestClient;
}

/** "earlier": what `body` asked for before, and nobody answered, has been done. Nothing else has. */
export type Decided<Data = unknown> =
  Outcome<Data> | { kind: 'earlier'; status: number; data: Data; body: object };

/** Nobody has said yet whether it was done. */
interface OpenRequest {
  id: string;
  wish: string;
  /** Missing once the member knows that it may have been done */
  subject?: string;
  path: string;
  body: object;
}

const openStorage = secretStorage('@unansweredRequest');

async function readOpen(): Promise<OpenRequest[]> {
  const held = parseJson(await openStorage.getItem().catch(() => undefined));
  return Array.isArray(held) ? held : [];
}

/** A phone that can't note it down sends it all the same. */
const noteOpen = (requests: OpenRequest[]) => openStorage.setItem(JSON.stringify(requests)).catch(() => {});

/** The programme has said whether it is done. That it wants a code, or takes it for a fraud, tells nothing of earlier tries. */
const isClear = <Data>(outcome: Outcome<Data>): outcome is Clear<Data> =>
  outcome.kind === 'done' || (outcome.kind === 'failed' && outcome.why === 'refused');

type Clear<Data> = Extract<Outcome<Data>, { kind: 'done' }> | (Failed & { why: 'refused' });

/** What each request goes out with now, also one from before */
interface Present {
  client: RestClient;
  fields: object;
  isDone: DecidedRequest['isDone'];
}

/**
 * Finds out what becomes of a request, be it that it is done only now. It stays open until that is clear. When nobody has
 * answered, or somebody else, it goes out once more: under the same id nothing is done twice.
 */
async function settle<Data>(
  request: OpenRequest,
  { client, fields, isDone }: Present,
): Promise<Outcome<Data>> {
  const { id, path, body } = request;
  const open = await readOpen();
  const others = open.filter(one => one.id !== id);
  let mayBeDone = others.length < open.length;
  if (!mayBeDone) await noteOpen([...others, request]);

  const isSameMember = watchMember();
  // A phone may be wrong about its network, so the request goes out all the same.
  const wasOffline = await hasNoNetwork();
  const options = {
    headers: { requestId: id },
    onAnswer(answer: Answer) {
      mayBeDone ||= !isNo(answer);
    },
  };
  const send = async (): Promise<Outcome<Data>> => {
    try {
      const answer = await client.post<Data>(path, { ...body, Dna: undefined, ...fields }, options);
      const { status, data } = answer;
      return isJson(answer) && isDone(answer) ? { kind: 'done', status, data } : toFailed(undefined);
    } catch (failure) {
      return toOutcome(failure);
    }
  };
  let outcome = await send();
  if (isLost(outcome) && isSameMember()) {
    outcome = await send();
    if (isLost(outcome) && wasOffline && (await hasNoNetwork()))
      outcome = toFailed(new NotAskedError('unreachable', outcome.failure));
    else mayBeDone = true;
  }

  const isUnknown = outcome.kind === 'failed' && outcome.why === 'unknown';
  if (isClear(outcome) || !(mayBeDone || isUnknown)) {
    await noteOpen(others);
    return outcome;
  }
  if (outcome.kind === 'failed' && outcome.why === 'unreachable') outcome.why = 'unknown';
  // Whoever asked may be nobody any more by the time they would hear of it.
  if (isInFront('ExpiredSession')) navigate('ExpiredSession', { isInDoubt: true });
  return { ...outcome, isInDoubt: true };
}

async function carryOut<Data>(
  { decision, path, body, payment, wish: wanted = body, subject, isDone, client = apiClient }: DecidedRequest,
  trust: object,
): Promise<Decided<Data>> {
  const present: Present = { client, fields: { ...payment, ...trust }, isDone };
  const wish = JSON.stringify([path, wanted]);
  const carryOn = async (request: OpenRequest) => {
    const outcome = await settle<Data>(request, present);
    if (isClear(outcome) || (outcome.kind === 'fraud' && !outcome.isInDoubt)) decision.renew();
    return outcome;
  };
  const open = await readOpen();
  const mine = open.find(({ id }) => id === decision.id);
  // What has changed since, such as the bag, doesn't change what was asked. Another amount does.
  if (mine && (!subject || mine.wish === wish)) return carryOn(mine);
  if (mine) decision.renew();

  for (const earlier of open.filter(one => one.wish === wish)) {
    const outcome = await settle<Data>(earlier, present);
    if (outcome.kind === 'done') return { ...outcome, kind: 'earlier', body: earlier.body };
    // A code goes to this one, too.
    if (!isClear(outcome)) return outcome;
  }
  const isLike = (one: OpenRequest) => Boolean(subject) && one.subject === subject && one.wish !== wish;
  const like = open.find(isLike);
  if (like && !decision.isSure) return { ...toFailed(new NotAskedError('held')), earlier: like.body };
  if (like)
    await noteOpen((await readOpen()).map(one => (isLike(one) ? { ...one, subject: undefined } : one)));
  return carryOn({ id: decision.id, wish, subject, path, body });
}

let running: { key: string; outcome: Promise<unknown> } | undefined;

/**
 * Has a member's decision carried out, once: for two taps, a lost answer and a restart alike. An equal one that was never
 * answered is settled first. One decision goes out after the other.
 */
export function decide<Data>(request: DecidedRequest, trust: object = {}): Promise<Decided<Data>> {
  const key = JSON.stringify([request.decision.id, trust]);
  if (running?.key === key) return running.outcome as Promise<Decided<Data>>;
  const before = running?.outcome.catch(() => {}) ?? Promise.resolve();
  const mine = { key, outcome: before.then(() => carryOut<Data>(request, trust)) };
  running = mine;
  const free = () => {
    if (running === mine) running = undefined;
  };
  mine.outcome.then(free, free);
  return mine.outcome;
}
