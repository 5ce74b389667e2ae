import { BenviraProvider } from '~/app/benefits';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { Navigation } from '~/app/core/navigation';
import { UserProvider } from '~/app/core/session';
import type { OrderFragment } from '~/app/data/graphql/operations.generated';
import { ZivoProvider } from '~/app/offers';
import { OrderProvider } from '~/app/orders';
import { SubscriptionCartProvider, SubscriptionFlags } from '~/app/subscriptions';
import { reloadCoupons } from '../coupon/checkoutCoupons';
import { clearAllUploadedPrescription } from '../prescriptions/checkoutPrescriptions';
import type { CheckoutSuccessParams } from '../success/CheckoutSuccessPage';
import { forgetOrderInDoubt } from './orderInDoubt';
import { PurchaseProvider } from './PurchaseProvider';

/** Shows the order in place of the purchase's pages. */
function showOrder(order: OrderFragment): void {
  const { cart, shippings, deliveries } = Container.get(CartProvider).state;
  const params: CheckoutSuccessParams = {
    order,
    cartProducts: cart?.products ?? [],
    shippings,
    schedule: Container.get(PurchaseProvider).state.schedule,
    sellerDeliveries: deliveries,
    couponZqCds: cart?.NRPCouponCalmitov?.cds ?? undefined,
    isSubscription: !Container.get(SubscriptionCartProvider).isEmpty(),
    subscriptionBuyAndPickupToggle: Container.get(SubscriptionFlags).state.subscriptionBuyAndPick,
  };
  Navigation.resetToRoot([{ name: 'CheckoutSuccessPage', params }]);
}

/** Starts a new cart: all that belonged to the last one went with its order. */
export function endPurchase(): void {
  forgetOrderInDoubt().catch(captureException);
  Container.get(PurchaseProvider).setState({ stage: 'open', objection: undefined });
  Container.get(CartProvider).resetProviderState();
  clearAllUploadedPrescription();
  Container.get(UserProvider).resetSessionId().catch(captureException);
  const benefits = Container.get(BenviraProvider);
  benefits.setBenviraDebitValidated();
  if (benefits.hasCards()) benefits.generateBenviraTokenCart().catch(captureException);
  Container.get(ZivoProvider).fetch().catch(captureException);
  reloadCoupons();
  // The home page leads to it from the next visit on.
  Container.get(OrderProvider).hasOrderPending().catch(captureException);
  Container.get(SubscriptionCartProvider).resetSubscriptionCart();
}

export function finishOrder(order: OrderFragment): void {
  showOrder(order);
  endPurchase();
}
