import { BenviraProvider } from '~/app/benefits';
import { type CartProduct, codeOf } from '~/app/cart/shared';
import { ANALYTICS_STRINGS, PriorityLevelEvent, sendEvent } from '~/app/core/analytics';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { getCartTotalPrice, removeAccents } from '~/app/core/format';
import { LinxImpulseService, SearchProvider } from '~/app/core/search';
import { UserProvider } from '~/app/core/session';
import type { OrderFragment, OrderInput } from '~/app/data/graphql/operations.generated';
import { getLabelDeadline, getPaymentType, type PaymentFields, trackEvent } from '~/app/payment/shared';
import { CheckoutPageProvider } from '../page/CheckoutPageProvider';

const LONGEST_MESSAGE = 100;
const screenName = '/funil_compra/confirmacao';
const { CHECKOUT, BENVIRA } = ANALYTICS_STRINGS;
const productsInCart = (): readonly CartProduct[] => Container.get(CartProvider).state.cart?.products ?? [];

const toItem = (product: CartProduct) => ({
  item_id: product.sku,
  item_name: product.name,
  affiliation: product.seller.name,
  discount: product.bestPrice?.discountValue,
  item_brand: product.brand,
  item_category: null,
  item_category2: null,
  item_category3: null,
  item_category4: null,
  item_category5: null,
  price: product.price.value,
  quantity: product.qty,
});

const purchase = { screen_name: '/funil_ecommerce/checkout/', currency: 'BRL' };

function trackShippings(): void {
  const { shippings, store } = Container.get(CartProvider).state;
  const products = productsInCart();
  const interaction = { shipping_interaction_type: 'entrega escolhida' };
  for (const { title, deadline, price, sellerId } of shippings) {
    trackEvent('add_shipping_info', {
      ...purchase,
      ...interaction,
      shipping_tier: title,
      shipping_name: title,
      shipping_type: 'Entrega',
      shipping_time: getLabelDeadline({ deadline, label: title }),
      shipping_shop_id: null,
      shipping_price: price.value,
      value: price.value,
      items: products.filter(({ seller }) => seller.id === sellerId).map(toItem),
    });
  }
  if (!store) return;
  const stocked = new Set(store.stocks?.map(({ idProduct }) => String(idProduct)));
  trackEvent('add_shipping_info', {
    ...purchase,
    ...interaction,
    shipping_tier: 'Retirada',
    shipping_name: 'Retirada',
    shipping_type: 'Retirada',
    shipping_time: null,
    shipping_shop_id: store.id,
    shipping_price: null,
    value: null,
    items: products.filter(product => stocked.has(String(codeOf(product)))).map(toItem),
  });
}

function trackPayment(payment: string): void {
  const { cart, shippings, appliedCoupons } = Container.get(CartProvider).state;
  trackEvent('add_payment_info', {
    ...purchase,
    payment_type: getPaymentType(payment),
    coupon: appliedCoupons[0]?.id ?? null,
    value: getCartTotalPrice(cart, shippings).value || null,
    items: productsInCart().map(toItem),
  });
}

/** Purchases with products of the customer's benefit are counted on their own. */
function reportBenefit(name: string, event: object): void {
  const items = productsInCart().filter(Container.get(BenviraProvider).isBenviraProductEligible);
  if (items.length) sendEvent(name, { eventCategory: 'benvira', ...event, items });
}

/** What the services that count purchases hear of an order on its way. */
export const orderEvents = {
  confirmed(): void {
    const event = { eventCategory: 'confirmacao', eventAction: 'clicou', eventLabel: 'finalizar_pedido' };
    sendEvent('confirmacao_finalizar', { screenName, ...event });
  },

  sent({ card }: PaymentFields, { payment }: OrderInput): void {
    trackShippings();
    trackPayment(payment.id);
    if (payment.creditCardIdString && card?.isDefault) sendEvent(CHECKOUT.PURCHASE_WITH_DEFAULT_CREDIT_CARD);
    const address = Container.get(CheckoutPageProvider).deliveryAddress;
    const { defaultAddress } = Container.get(UserProvider).state;
    if (!address || address.id === defaultAddress?.id) sendEvent(CHECKOUT.PURCHASE_WITH_DEFAULT_ADDRESS);
    const event = { screenName, eventAction: 'clicou', eventLabel: 'realizar_checkout' };
    reportBenefit(BENVIRA.CHECKOUT.SUBMIT.CLICK, event);
  },

  async placed({ idString, products, total }: OrderFragment): Promise<void> {
    const event = { eventAction: 'checkout', eventLabel: 'sucesso_checkout' };
    reportBenefit(BENVIRA.CHECKOUT.SUBMIT.SUCCESS, event);
    if (!(await Container.get(SearchProvider).getEnableLinxTransaction())) return;
    const items = products.map(({ sku, skuString, price, qty }) => ({
      pid: sku,
      sku: skuString,
      price: price.value,
      quantity: qty,
    }));
    await Container.get(LinxImpulseService).postLinx('transaction', {
      id: idString,
      items,
      total: total.value,
    });
  },

  failed(message: string): void {
    const error_message = removeAccents(message).slice(0, LONGEST_MESSAGE);
    const event = { eventCategory: 'funil_compra', eventAction: 'clicou', eventLabel: 'finalizar_pedido' };
    sendEvent('erro_checkout', { screenName, ...event, error_message }, PriorityLevelEvent.LEVEL_5);
    reportBenefit(BENVIRA.CHECKOUT.SUBMIT.ERROR, { eventAction: 'checkout', eventLabel: 'erro_checkout' });
  },

  cardRefused(): void {
    sendEvent('pagamento_revalidar_cartao', { screenName: '/pagamento/revalidar_cartao' });
  },
};
