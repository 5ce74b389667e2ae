import { canDeliver, FastDeliveryProvider } from '~/app/cart/shared';
import { sellerIsZQ } from '~/app/core/address';
import {
  type CartItem,
  CartProvider,
  type CartState,
  type ChosenShipping,
  type Delivery,
  type ShippingOption,
} from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { DeliveryType } from '~/app/core/enums';
import type { PickUpStoreFragment } from '~/app/data/graphql/operations.generated';

const AT_HOME: Delivery = { type: DeliveryType.receba_em_casa, title: 'Receber em casa' };
export const PICK_UP = DeliveryType.compreretire_compreretire;

type Choices = Pick<CartState, 'deliveries' | 'shippings' | 'store'>;

/** The group's own sellers share one choice. */
const isSameSeller = (id: string, sellerId: string) =>
  id === sellerId || (sellerIsZQ(id) && sellerIsZQ(sellerId));

export const findDelivery = ({ deliveries }: Choices, sellerId: string): Delivery | undefined =>
  deliveries.find(({ id }) => isSameSeller(id, sellerId))?.delivery;

export const findShipping = ({ shippings }: Choices, sellerId: string): ChosenShipping | undefined =>
  shippings.find(option => option.sellerId === sellerId);

/** A seller's part of the cart. */
export const findItems = (items: readonly CartItem[], sellerId: string): CartItem[] =>
  items.filter(item => String(item.sellerId) === sellerId);

/** Whether a freight is that of the cart as it is now. */
export const isForCart = (
  { sellerId, products }: ChosenShipping,
  { simpleProductList }: Pick<CartState, 'simpleProductList'>,
): boolean => JSON.stringify(products) === JSON.stringify(findItems(simpleProductList, sellerId));

/** A courier on a motorbike takes only so much. */
export const isRefused = (option: ShippingOption): boolean =>
  Container.get(FastDeliveryProvider).checkShippingHasFastDeliveryDisabled(option);

/** How a seller's products reach the customer, once that is settled: by a quote that was chosen, or in a store. */
export function findSettledDelivery(choices: Choices, sellerId: string): Delivery | undefined {
  const delivery = findDelivery(choices, sellerId);
  const isSettled = delivery?.type === PICK_UP ? choices.store : findShipping(choices, sellerId);
  return isSettled && delivery;
}

export const isDeliverySettled = (choices: Choices, sellerId: string): boolean =>
  findSettledDelivery(choices, sellerId) !== undefined;

/** Whether nothing in the cart comes home: it can't, or the customer has chosen a store. */
export const isPickedUp = (cart: CartState, disabledDelivery: boolean): boolean =>
  (cart.cart?.products ?? []).every(
    ({ seller }) =>
      !canDeliver(seller.id, disabledDelivery) || findSettledDelivery(cart, seller.id)?.type === PICK_UP,
  );

const replace = ({ deliveries }: Choices, sellerId: string, delivery: Delivery) => [
  ...deliveries.filter(({ id }) => !isSameSeller(id, sellerId)),
  { id: sellerId, delivery },
];

/** What was chosen with a medicine, before the checkout, is what the next visit would begin with. */
async function replaceInitialDelivery(type: DeliveryType): Promise<void> {
  const cart = Container.get(CartProvider);
  if (await cart.getInitialDeliveryType()) cart.setInitialDeliveryType(type);
}

/** Has a seller's products brought to the customer, by this quote. */
export function chooseShipping(option: ShippingOption): void {
  const { sellerId } = option;
  if (sellerIsZQ(sellerId)) void replaceInitialDelivery(DeliveryType.receba_em_casa);
  Container.get(CartProvider).setState(state => ({
    deliveries: replace(state, sellerId, AT_HOME),
    shippings: [
      ...state.shippings.filter(other => other.sellerId !== sellerId),
      { ...option, products: findItems(state.simpleProductList, sellerId) },
    ],
    store: sellerIsZQ(sellerId) ? undefined : state.store,
  }));
}

/** Has the own sellers' products wait in a store that has all of them. */
export function chooseStore(store: PickUpStoreFragment): void {
  const cart = Container.get(CartProvider);
  const own = cart.state.cart?.products.find(({ seller }) => sellerIsZQ(seller.id));
  if (!own) return;
  void replaceInitialDelivery(PICK_UP);
  cart.setState(state => ({
    deliveries: replace(state, own.seller.id, { type: PICK_UP, title: 'Retirar na loja' }),
    shippings: state.shippings.filter(({ sellerId }) => !sellerIsZQ(sellerId)),
    store: { ...store, products: state.simpleProductList },
  }));
}

/** A quote in a newer answer, which may number them anew: the seller's of the same kind, among several by its title. */
export function findAgain(
  quotes: readonly ShippingOption[],
  { id, title, type, quoteType }: ShippingOption,
): ShippingOption | undefined {
  const alike = quotes.filter(quote => quote.type === type && quote.quoteType === quoteType);
  const named = alike.filter(quote => quote.title === title);
  const found = named.length > 0 ? named : alike;
  return found.length > 1 ? found.find(quote => quote.id === id) : found[0];
}

/**
 * Takes the newest answer to a quote that was chosen. One that is offered no longer has to be chosen again, as has one for
 * another cart than now when nobody answers.
 */
export function followQuotes(sellerId: string, quotes?: readonly ShippingOption[]): void {
  const cart = Container.get(CartProvider);
  const chosen = findShipping(cart.state, sellerId);
  if (!chosen) return;
  if (!quotes && isForCart(chosen, cart.state)) return;
  const products = findItems(cart.state.simpleProductList, sellerId);
  const option = quotes && findAgain(quotes, chosen);
  const newest = option && !isRefused(option) ? { ...option, products } : undefined;
  if (JSON.stringify(newest) === JSON.stringify(chosen)) return;
  cart.setState(({ shippings }) => ({
    shippings: shippings.flatMap(other => (other === chosen ? (newest ?? []) : other)),
  }));
}

/** Forgets the delivery choices of sellers who have nothing left in the cart: they cost no freight. */
export function forgetSellersWithoutProducts(): void {
  Container.get(CartProvider).setState(({ deliveries, shippings, simpleProductList }) => {
    const sellers = simpleProductList.map(({ sellerId }) => String(sellerId));
    return {
      deliveries: deliveries.filter(({ id }) => sellers.some(seller => isSameSeller(id, seller))),
      shippings: shippings.filter(({ sellerId }) => sellers.includes(sellerId)),
    };
  });
}

/** Other products, another place or another region are delivered on other terms. */
export function forgetDeliveryChoices(): void {
  Container.get(CartProvider).setState({ deliveries: [], shippings: [], store: undefined });
}
