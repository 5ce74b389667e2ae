import { CartProvider, type CartState, type ShippingOption } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { getCartTotalPrice } from '~/app/core/format';
import { PriceProvider } from '~/app/core/region';
import { Localized } from '~/app/core/texts';
import { findShipping } from '../delivery/deliveryChoice';
import { CheckoutPageProvider } from '../page/CheckoutPageProvider';
import type { Objection, SeenCart } from './OrderCheck';

/** The cart as the page shows it now. */
export function seeCart({ cart, shippings }: CartState = Container.get(CartProvider).state): SeenCart {
  return {
    products: cart?.products ?? [],
    coupons: cart?.appliedCoupons.map(({ id }) => id) ?? [],
    shippings,
    benefitCard: Container.get(PriceProvider).state.benefitCard,
    total: getCartTotalPrice(cart, shippings, true).value,
    addresses: Container.get(CheckoutPageProvider).shownAddresses,
  };
}

type Products = SeenCart['products'];

const list = (products: Products, figureOf: (product: Products[number]) => number) =>
  products
    .map(product => `${product.skuString}: ${figureOf(product)}`)
    .sort()
    .join();

const quantityOf = ({ qty }: Products[number]) => qty;
const priceOf = ({ totalPrice }: Products[number]) => totalPrice.value;
export const haveSamePrices = (seen: Products, now: Products): boolean =>
  list(seen, priceOf) === list(now, priceOf);

/** What the others have in the same quantity: only there prices can be compared. */
const findKept = (products: Products, others: Products) =>
  products.filter(({ skuString, qty }) =>
    others.some(other => other.skuString === skuString && other.qty === qty),
  );

const isMoved = (seen?: string, now?: string): boolean => Boolean(seen) && now !== undefined && seen !== now;

/** Whether the purchase, or its subscription, would go to another address than stood on the page. */
export function hasNewAddress({ addresses }: SeenCart): boolean {
  const { delivery, subscription } = Container.get(CheckoutPageProvider).shownAddresses;
  return isMoved(addresses.delivery, delivery) || isMoved(addresses.subscription, subscription);
}

/** Who has chosen a day keeps it as long as it is offered. */
const isLater = (state: CartState, { sellerId, deadline, scheduleOptions }: ShippingOption): boolean =>
  !scheduleOptions && (findShipping(state, sellerId)?.deadline ?? 0) > deadline;

/** What has become of the total. A freight that is offered no longer is asked for by its field. */
function findTotalChange(seen: SeenCart, now: SeenCart): 'newFreight' | 'newTotal' | undefined {
  if (Object.is(seen.total, now.total)) return undefined;
  const freights = seen.shippings.map(({ sellerId, price }) => ({
    before: price.value,
    after: findShipping(Container.get(CartProvider).state, sellerId)?.price.value,
  }));
  if (freights.some(({ after }) => after === undefined)) return undefined;
  return freights.some(({ before, after }) => before !== after) ? 'newFreight' : 'newTotal';
}

/**
 * Another window or phone may have changed the cart or an address, a price may have risen, a coupon may have ended. All of it
 * is named at once: the customer's next tap agrees to what stands there then.
 */
export function checkSeenCart({ seen }: { seen: SeenCart }): Objection | undefined {
  const { state } = Container.get(CartProvider);
  const texts = Localized.strings.checkout.cartChanged;
  const now = seeCart(state);
  const isOther = list(seen.products, quantityOf) !== list(now.products, quantityOf);
  if (isOther && now.products.length === 0) return { message: state.message || texts.emptied };
  const changes = [];
  if (hasNewAddress(seen)) changes.push(texts.newAddress);
  if (isOther) changes.push(state.message || texts.other);
  if (seen.shippings.some(quote => isLater(state, quote))) changes.push(texts.later);
  if (!haveSamePrices(findKept(seen.products, now.products), findKept(now.products, seen.products)))
    changes.push(seen.benefitCard === now.benefitCard ? texts.newPrice : texts.newBenefit);
  changes.push(...seen.coupons.filter(id => !now.coupons.includes(id)).map(texts.couponGone));
  const total = findTotalChange(seen, now);
  if (total === 'newFreight' || (total && changes.length === 0)) changes.push(texts[total]);
  return changes.length > 0 ? { message: changes.join('\n') } : undefined;
}
