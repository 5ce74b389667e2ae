import { changeFailed, isSessionOver, useRefInject, useSubmission } from '@zq-bc/ports';
import type { ResultCode } from '@zq-bc-subscription/business-impl/contracts';

/**
 * Sends one change at a time and then does what follows from it, unless the screen that asked has gone meanwhile. Where the
 * subscription was cancelled elsewhere, no other try helps: then that is said, on the list of the others. Where the session
 * has ended, the change waits for the login. Any other failure is told with `tell`, which takes the last one away first: the
 * same words would not be read again.
 */
export function useChange(tell: (notice?: { message: string }) => void, subscriptionId?: number | string) {
  const details = useRefInject('ISubscriptionDetailsController');
  const held = useRefInject('ISubscriptionDetailsProvider');
  const navigation = useRefInject('ISubscriptionNavigationController');
  const [isChanging, submit] = useSubmission();
  const navigator = useRefInject('Navigator');

  /**
   * Without a result there is nothing to tell: the customer has to say more first. `refusal` is told unless the failure
   * knows better, as when the answer got lost.
   */
  const change = (
    run: () => Promise<ResultCode | undefined>,
    onDone: (screen?: string) => void,
    refusal: string,
  ) => {
    void submit(async () => {
      tell();
      const screen = navigator.topKey();
      let failure: unknown;
      const result = await run().catch(error => {
        failure = error;
        return 'ERROR';
      });
      // What is known of it holds no more.
      if (result === 'SUCCESS') held.setSubscription(null);
      if (!result || isSessionOver(failure) || !navigator.isOpen(screen)) return;
      if (result === 'SUCCESS') onDone(screen);
      else if (subscriptionId !== undefined && (await details.isGone(Number(subscriptionId)))) {
        navigation.leaveCancelled(screen);
      } else tell({ message: failure ? changeFailed(failure, refusal) : refusal });
    });
  };
  return [isChanging, change] as const;
}
