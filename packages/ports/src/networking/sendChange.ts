import { InDoubtError, NoConnectionError } from '../failures/errors';

/**
 * What tells whether a change was made whose answer got lost. `repeat` sends it again, for one that only sets what it
 * names. Any other must not be made twice, so a function asks the back end how things stand: it gives what the answer
 * would have told, or nothing when the change wasn't made, and fails when nobody can be asked. While the change is in
 * doubt it is asked again before the customer's next try, who by then may want the same once more.
 */
export type WhenLost<Answer> = 'repeat' | ((failure: unknown) => Promise<Answer | undefined>);

/** Changes that may have been made, with the question that tells. */
const inDoubt = new Map<string, () => Promise<unknown>>();
let customer = {};

/** For the app alone: another customer is here, for whom nothing of the last one's may be asked or sent again. */
export function forgetChanges(): void {
  customer = {};
  inDoubt.clear();
}

/** Whether it may have reached the back end, which gave no answer. */
export const isLost = (failure: unknown): boolean =>
  (failure as { isLost?: boolean } | undefined)?.isLost === true;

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
  const earlier = await inDoubt.get(key)?.().catch(toDoubt);
  if (sender !== customer) throw new InDoubtError();
  inDoubt.delete(key);
  if (earlier !== undefined) return earlier as Answer;
  try {
    const answer = await send();
    if (whenLost === 'repeat' || !isNo(answer) || sender !== customer) return answer;
    return (await whenLost(undefined).catch(() => undefined)) ?? answer;
  } catch (failure) {
    if (sender !== customer) throw failure;
    if (whenLost === 'repeat') {
      if (!isLost(failure)) throw failure;
      return send().catch(error => {
        // Without a connection the second one says nothing about the first.
        const isUnsaid = isLost(error) || error instanceof NoConnectionError;
        throw isUnsaid ? new InDoubtError({ cause: error }) : error;
      });
    }
    const look = () => whenLost(failure);
    if (isLost(failure)) inDoubt.set(key, look);
    const found = await look().catch(error => (isLost(failure) ? toDoubt(error) : undefined));
    if (found === undefined || sender !== customer) throw failure;
    inDoubt.delete(key);
    return found;
  }
}

function toDoubt(cause: unknown): never {
  throw new InDoubtError({ cause });
}
