import { CartProvider, type CartState, type ShippingOption } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { getCartTotalPrice } from '~/app/core/format';
import { PriceProvider } from '~/app/core/region';
import { Localized } from '~/app/core/texts';
import { findShipping } from '../delivery/deliveryChoice';
import type { Objection, SeenCart } from './OrderCheck';

/** The cart as the page shows it now. */
export function seeCart({ cart, shippings }: CartState = Container.get(CartProvider).state): SeenCart {
  return {
    products: cart?.products ?? [],
    coupons: cart?.appliedCoupons.map(({ id }) => id) ?? [],
    shippings,
    benefitCard: Container.get(PriceProvider).state.benefitCard,
    total: getCartTotalPrice(cart, shippings, true).value,
  };
}

const list = (products: SeenCart['products'], figureOf: (product: SeenCart['products'][number]) => number) =>
  products
    .map(product => `${product.skuString}: ${figureOf(product)}`)
    .sort()
    .join();

const priceOf = ({ totalPrice }: SeenCart['products'][number]) => totalPrice.value;
export const haveSamePrices = (seen: SeenCart, now: SeenCart): boolean =>
  list(seen.products, priceOf) === list(now.products, priceOf);

/** Who has chosen a day keeps it as long as it is offered. */
const isLater = (state: CartState, { sellerId, deadline, scheduleOptions }: ShippingOption): boolean =>
  !scheduleOptions && (findShipping(state, sellerId)?.deadline ?? 0) > deadline;

/** Another window or phone may have changed the cart, a price may have risen, a coupon may have ended. */
export function checkSeenCart({ seen }: { seen: SeenCart }): Objection | undefined {
  const { state } = Container.get(CartProvider);
  const { newPrice, other, emptied, newTotal, newFreight, newBenefit, couponGone, later } =
    Localized.strings.checkout.cartChanged;
  const now = seeCart(state);
  if (list(seen.products, ({ qty }) => qty) !== list(now.products, ({ qty }) => qty))
    return { message: state.message || (now.products.length > 0 ? other : emptied) };
  // It sends them to the total, too.
  if (seen.shippings.some(quote => isLater(state, quote))) return { message: later };
  if (!haveSamePrices(seen, now))
    return { message: seen.benefitCard === now.benefitCard ? newPrice : newBenefit };
  const [gone] = seen.coupons.filter(id => !now.coupons.includes(id));
  if (gone) return { message: couponGone(gone) };
  if (Object.is(seen.total, now.total)) return undefined;
  const freights = seen.shippings.map(({ sellerId, price }) => ({
    before: price.value,
    after: findShipping(state, sellerId)?.price.value,
  }));
  // Its field asks for another.
  if (freights.some(({ after }) => after === undefined)) return undefined;
  return { message: freights.some(({ before, after }) => before !== after) ? newFreight : newTotal };
}
