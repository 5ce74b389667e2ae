import { useRefInject, useSubmission } from '@zq-bc/ports';
import type { ResultCode } from '@zq-bc-subscription/business-impl/contracts';

/** Sends one change at a time and then does what follows from it, unless the screen that asked has gone meanwhile. */
export function useChange() {
  const [isChanging, submit] = useSubmission();
  const navigator = useRefInject('Navigator');

  /** Without a result there is nothing to tell: the customer has to say more first. */
  const change = (
    run: () => Promise<ResultCode | undefined>,
    onDone: (screen?: string) => void,
    onFailure: (error?: unknown) => void,
  ) => {
    void submit(async () => {
      const screen = navigator.topKey();
      let failure: unknown;
      const result = await run().catch(error => {
        failure = error;
        return 'ERROR';
      });
      if (!result || !navigator.isOpen(screen)) return;
      if (result === 'SUCCESS') onDone(screen);
      else onFailure(failure);
    });
  };
  return [isChanging, change] as const;
}
