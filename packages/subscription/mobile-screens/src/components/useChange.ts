import { useInFront, useSubmission } from '@zq-bc/ports';
import type { ResultCode } from '@zq-bc-subscription/business-impl/contracts';

/**
 * Runs one change at a time and then what follows from it, unless the customer has left the screen meanwhile: then
 * nothing closes or opens under their hands.
 */
export function useChange() {
  const [isChanging, submit] = useSubmission();
  const isInFront = useInFront();

  /** Without a result there is nothing to tell: the customer has to say more first. */
  const change = (
    run: () => Promise<ResultCode | undefined>,
    onDone: () => void,
    onFailure: (error?: unknown) => void,
  ) => {
    void submit(async () => {
      let failure: unknown;
      const result = await run().catch(error => {
        failure = error;
        return 'ERROR';
      });
      if (!isInFront() || !result) return;
      if (result === 'SUCCESS') onDone();
      else onFailure(failure);
    });
  };
  return [isChanging, change] as const;
}
