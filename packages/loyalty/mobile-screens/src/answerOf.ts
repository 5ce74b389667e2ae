import { CustomerError } from '@zq-bc/ports';

/** What a controller tells its observer, as an answer to wait for. `ask` subscribes, and then calls the controller. */
export const answerOf = <Result>(
  ask: (onSuccess: (result: Result) => void, onError: () => void) => unknown,
  failure = '',
): Promise<Result> =>
  new Promise((resolve, reject) => void ask(resolve, () => reject(new CustomerError(failure))));
