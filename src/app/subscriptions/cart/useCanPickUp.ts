import { useContainer } from '~/app/core/StateContainer';
import { SubscriptionFlags } from '../SubscriptionFlags';
import { SubscriptionCartProvider } from './SubscriptionCartProvider';

/** Whether the own stores may hand out the cart. What comes again may have to come home from its first order on. */
export function useCanPickUp(): boolean {
  const hasSubscription = useContainer(SubscriptionCartProvider, ({ items }) => items.length > 0);
  const canPickSubscriptionsUp = useContainer(SubscriptionFlags, state => state.subscriptionBuyAndPick);
  return canPickSubscriptionsUp || !hasSubscription;
}
