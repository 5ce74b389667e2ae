import { BenviraProvider } from '~/app/benefits';
import { CartProvider } from '~/app/cart';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { Navigation } from '~/app/core/navigation';
import { UserProvider } from '~/app/core/session';
import type { OrderFragment } from '~/app/data/graphql/operations.generated';
import { ZivoProvider } from '~/app/offers';
import { SubscriptionCartProvider, SubscriptionFlags } from '~/app/subscriptions';
import { clearAllUploadedPrescription } from '../prescriptions/checkoutPrescriptions';
import type { CheckoutSuccessParams } from '../success/CheckoutSuccessPage';
import { LostOrder } from './LostOrder';

/** Shows the order, and starts a new cart. */
export function finishOrder(order: OrderFragment): void {
  const cart = Container.get(CartProvider);
  const subscriptions = Container.get(SubscriptionCartProvider);
  const params: CheckoutSuccessParams = {
    order,
    cartProducts: cart.state.cart?.products ?? [],
    shippings: cart.state.shippings,
    isSubscription: !subscriptions.isEmpty(),
    subscriptionBuyAndPickupToggle: Container.get(SubscriptionFlags).state.subscriptionBuyAndPick,
  };
  Navigation.resetToRoot([{ name: 'CheckoutSuccessPage', params }]);
  Container.get(LostOrder).reset();
  cart.resetProviderState();
  clearAllUploadedPrescription();
  Container.get(UserProvider).resetSessionId().catch(captureException);
  const benefits = Container.get(BenviraProvider);
  benefits.setBenviraDebitValidated();
  if (benefits.hasCards()) benefits.generateBenviraTokenCart().catch(captureException);
  Container.get(ZivoProvider).fetch().catch(captureException);
  subscriptions.resetSubscriptionCart();
}
