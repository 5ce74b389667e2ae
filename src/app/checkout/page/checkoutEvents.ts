import { toCheckoutItem, toPurchaseStep, toSearchItem } from '~/app/cart/shared';
import { PriorityLevelEvent, sendEvent } from '~/app/core/analytics';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { getCartTotalPrice } from '~/app/core/format';
import { LinxImpulseService, SearchProvider } from '~/app/core/search';
import { trackEvent } from '~/app/payment/shared';
import { findDelivery } from '../delivery/deliveryChoice';

/** The search service learns from what is about to be bought. */
async function sendLinxEventCheckout(): Promise<void> {
  if (!(await Container.get(SearchProvider).getEnableLinxCheckout())) return;
  const items = Container.get(CartProvider).state.simpleProductList.map(toSearchItem);
  await Container.get(LinxImpulseService).postLinx('cart', { items });
}

/** What the services that count purchases hear of the way to an order. */
export const checkoutEvents = {
  opened(): void {
    const { cart } = Container.get(CartProvider).state;
    if (!cart?.products.length) return;
    const items = cart.products.map(toCheckoutItem);
    sendEvent('checkout_progress', { screenName: '/funil_compra/entrega', checkout_step: 3, items });
    const value = getCartTotalPrice(cart, [], true).value || null;
    const screen_name = '/funil_ecommerce/checkout/';
    void sendLinxEventCheckout();
    trackEvent('begin_checkout', { ...toPurchaseStep(value, cart.products), screen_name });
  },

  pickUpUnavailable(): void {
    const screenName = '/checkout/tipodeentrega/compreeretire_indiponivel_3p';
    sendEvent('screenView', { screenName }, PriorityLevelEvent.LEVEL_1);
  },

  reachedPayment(): void {
    const { state } = Container.get(CartProvider);
    const items = state.cart?.products.map(product => ({
      ...toCheckoutItem(product),
      dimension11: findDelivery(state, product.seller.id)?.type,
    }));
    sendEvent('checkout_progress', { screenName: '/funil_compra/pagamento', checkout_step: 4, items });
  },
};
