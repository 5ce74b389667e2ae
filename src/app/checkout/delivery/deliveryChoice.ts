import { CartProvider, type CartState, type Delivery, type ShippingOption } from '~/app/cart';
import { sellerIsZQ } from '~/app/core/address';
import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { DeliveryType } from '~/app/core/enums';

const AT_HOME = DeliveryType.receba_em_casa;
export const PICK_UP = DeliveryType.compreretire_compreretire;

type Choices = Pick<CartState, 'deliveries' | 'shippings' | 'store'>;

/** The group's own sellers share one choice. */
const isSameSeller = (id: string, sellerId: string) =>
  id === sellerId || (sellerIsZQ(id) && sellerIsZQ(sellerId));

export const findDelivery = ({ deliveries }: Choices, sellerId: string): Delivery | undefined =>
  deliveries.find(({ id }) => isSameSeller(id, sellerId))?.delivery;

export const findShipping = ({ shippings }: Choices, sellerId: string): ShippingOption | undefined =>
  shippings.find(option => option.sellerId === sellerId);

/** Whether it is settled how a seller's products reach the customer: by a quote that was chosen, or in a store. */
export function isDeliverySettled(choices: Choices, sellerId: string): boolean {
  const delivery = findDelivery(choices, sellerId);
  if (!delivery) return false;
  return delivery.type === PICK_UP ? Boolean(choices.store) : Boolean(findShipping(choices, sellerId));
}

/** Keeps a seller's kind of delivery; what belonged to the other kind goes. */
export function chooseDelivery(delivery: Delivery, sellerId: string): void {
  const cart = Container.get(CartProvider);
  const analytics = Container.get(AnalyticsService);
  const event = {
    screenName: '/funil_compra/carrinho',
    eventCategory: `entrega_${sellerId}`,
    eventAction: 'clicou',
    eventLabel: `selecionar_entrega_${delivery.type}`,
  };
  analytics.sendEvent('selecionar_entrega', event, PriorityLevelEvent.LEVEL_2);
  cart.setState(({ deliveries, shippings, store }) => ({
    deliveries: [...deliveries.filter(({ id }) => !isSameSeller(id, sellerId)), { id: sellerId, delivery }],
    shippings:
      delivery.type === PICK_UP ? shippings.filter(option => option.sellerId !== sellerId) : shippings,
    store: delivery.type === AT_HOME && sellerIsZQ(sellerId) ? undefined : store,
  }));
  analytics.sendEvent(ANALYTICS_STRINGS.CHECKOUT.DELIVERY.CLICK, { id: delivery.type });
}

/** Takes a quote in place of the seller's last one. */
export function chooseShipping(option: ShippingOption): void {
  Container.get(CartProvider).setState(({ shippings }) => ({
    shippings: [...shippings.filter(({ sellerId }) => sellerId !== option.sellerId), option],
  }));
}

/** Takes the newest answer to a quote that was chosen; a quote that is offered no longer has to be chosen again. */
export function followQuotes(sellerId: string, quotes: readonly ShippingOption[]): void {
  const cart = Container.get(CartProvider);
  const chosen = findShipping(cart.state, sellerId);
  if (!chosen) return;
  const newest = quotes.find(({ id }) => id === chosen.id);
  if (newest && newest.price.value === chosen.price.value && newest.deadlineText === chosen.deadlineText)
    return;
  cart.setState(({ shippings }) => ({
    shippings: shippings.flatMap(option => (option === chosen ? (newest ?? []) : option)),
  }));
}

/** Whose last product has left the cart brings nothing, and costs no freight. */
export function forgetSellersWithoutProducts(): void {
  const cart = Container.get(CartProvider);
  const { shippings, simpleProductList } = cart.state;
  const kept = shippings.filter(option =>
    simpleProductList.some(({ sellerId }) => String(sellerId) === option.sellerId),
  );
  if (kept.length < shippings.length) cart.setState({ shippings: kept });
}

/** Other products, another place or another region are delivered on other terms. */
export function forgetDeliveryChoices(): void {
  Container.get(CartProvider).setState({ deliveries: [], shippings: [], store: undefined });
}
