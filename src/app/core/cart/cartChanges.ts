import { Container } from '~/app/core/container';
import type { MutationData, QueryVariables, WhenLost } from '~/app/core/graphql';
import { UserProvider } from '~/app/core/session';
import { findCartItem, toCartItem } from './cartItems';
import type { CartItem } from './cartState';

type AddedItems = MutationData<'add-cart-products'>['addCartProducts']['products'];

const count = (items: readonly CartItem[], product: CartItem) => findCartItem(items, product)?.qty ?? 0;

/** Sees by the quantities whether products were added to those that the app knew of. */
export const areAdded = (
  products: readonly CartItem[],
  known: readonly CartItem[],
  items: readonly CartItem[],
) => products.every(product => count(items, product) > count(known, product));

/** Once the app knows of other products than before, the customer who adds the same again means it. */
export function findAdded(
  products: readonly CartItem[],
  getKnown: () => readonly CartItem[],
  question: QueryVariables<'cart'>,
): WhenLost<'add-cart-products'> {
  const known = getKnown();
  return async ask => {
    if (known !== getKnown()) return undefined;
    const { cart, cartToken } = (await ask('cart', question)).cart;
    const items = cart.products.map(toCartItem);
    const token = cartToken ?? Container.get(UserProvider).getTokenData()?.cartToken;
    return token && areAdded(products, known, items)
      ? { addCartProducts: { cartToken: token, products: items as AddedItems } }
      : undefined;
  };
}

export const findRemovedCoupon =
  (coupon: string, question: QueryVariables<'cart'>): WhenLost<'remove-cart-coupon'> =>
  async ask => {
    const { appliedCoupons } = (await ask('cart', question)).cart.cart;
    return appliedCoupons?.some(({ id }) => id === coupon) ? undefined : { removeCartCoupon: true };
  };
