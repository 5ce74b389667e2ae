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
  const change = (run: () => Promise<ResultCode | undefined>, onDone: () => void, onFailure: () => void) => {
    void submit(async () => {
      const result = await run().catch(() => 'ERROR');
      if (!isInFront() || !result) return;
      if (result === 'SUCCESS') onDone();
      else onFailure();
    });
  };
  return [isChanging, change] as const;
}
