import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';
import { SubscriptionFlags } from '../SubscriptionFlags';
import { SubscriptionCartProvider } from './SubscriptionCartProvider';

const isAllowed = (
  { items }: SubscriptionCartProvider['state'],
  { subscriptionBuyAndPick }: SubscriptionFlags['state'],
): boolean => subscriptionBuyAndPick || items.length === 0;

/** Whether the own stores may hand out the cart. What comes again may have to come home from its first order on. */
export const canPickUp = (): boolean =>
  isAllowed(Container.get(SubscriptionCartProvider).state, Container.get(SubscriptionFlags).state);

/** The same, followed. */
export function useCanPickUp(): boolean {
  const cart = useContainer(SubscriptionCartProvider, state => state);
  const flags = useContainer(SubscriptionFlags, state => state);
  return isAllowed(cart, flags);
}
