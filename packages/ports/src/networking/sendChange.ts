import { InDoubtError, NoConnectionError } from '../failures/errors';

/**
 * What tells whether a change was made whose answer got lost. `repeat` sends it again, for one that only sets what it
 * names. Any other must not be made twice, so a function asks the back end how things stand: it gives what the answer
 * would have told, or nothing when the change wasn't made, and fails when nobody can be asked. While the change is in
 * doubt it is asked again before the customer's next try, who by then may want the same once more.
 */
export type WhenLost<Answer> = 'repeat' | ((failure: unknown) => Promise<Answer | undefined>);

/** Changes that may have been made, with the question that tells. */
let inDoubt = new Map<string, () => Promise<unknown>>();
let customer = {};

/**
 * For the app alone: the customer has gone, and for the next one nothing of theirs may be asked or sent again. One whose
 * session has ended by itself may log in and try the same once more, so what is in doubt stays.
 */
export function forgetChanges(hasExpired = false): void {
  customer = {};
  if (!hasExpired) inDoubt = new Map();
}

/** Whether it may have reached the back end, which gave no answer. */
export const isLost = (failure: unknown): boolean =>
  (failure as { isLost?: boolean } | undefined)?.isLost === true;

/** Whether the back end did it, and the answer came when the customer had gone. */
export const isUnheard = (failure: unknown): boolean =>
  (failure as { isUnheard?: boolean } | undefined)?.isUnheard === true;

/**
 * Sends a change and gives its answer, also when that got lost. Before the same change, known by its key, goes out once
 * more, the back end is asked about the one before. A refusal is looked into as well: browsers and phones send by
 * themselves again what got no answer, and it is the second one that is refused. `isNo` knows a refusal that comes as an
 * answer.
 */
export async function sendChange<Answer>(
  key: string,
  send: () => Promise<Answer>,
  whenLost: WhenLost<Answer>,
  isNo: (answer: Answer) => boolean = () => false,
): Promise<Answer> {
  const sender = customer;
  const doubts = inDoubt;
  const earlier = await doubts.get(key)?.().catch(toDoubt);
  if (sender !== customer) throw new InDoubtError();
  doubts.delete(key);
  if (earlier !== undefined) return earlier as Answer;
  try {
    const answer = await send();
    if (whenLost === 'repeat' || !isNo(answer) || sender !== customer) return answer;
    return (await whenLost(undefined).catch(() => undefined)) ?? answer;
  } catch (error) {
    if (whenLost === 'repeat') {
      if (!isLost(error) || sender !== customer) throw error;
      return send().catch(second => {
        // Without a connection the second one says nothing about the first.
        const isUnsaid = isLost(second) || second instanceof NoConnectionError;
        throw isUnsaid ? new InDoubtError({ cause: second }) : second;
      });
    }
    const failure = isUnheard(error) && doubts === inDoubt ? new InDoubtError({ cause: error }) : error;
    const look = () => whenLost(failure);
    if (isLost(failure)) doubts.set(key, look);
    if (sender !== customer) throw failure;
    const found = await look().catch(cause => (isLost(failure) ? toDoubt(cause) : undefined));
    if (found === undefined || sender !== customer) throw failure;
    doubts.delete(key);
    return found;
  }
}

function toDoubt(cause: unknown): never {
  throw new InDoubtError({ cause });
}
