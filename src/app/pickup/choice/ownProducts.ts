import type { CartProduct } from '~/app/cart/shared';
import { sellerIsZQ } from '~/app/core/address';
import { type CartItem, CartProvider, type CartRecord, toCartItem } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';

const select = (cart?: CartRecord): CartProduct[] =>
  cart?.products.filter(({ seller }) => sellerIsZQ(seller.id)) ?? [];

/** What the group's own stores can hand out of the cart. */
export const getOwnProducts = (): CartProduct[] => select(Container.get(CartProvider).state.cart);

export const useOwnProducts = (): CartProduct[] => select(useContainer(CartProvider, state => state.cart));

/** The own stores' products in the form that searches for stores take. */
export const useSearchItems = (): CartItem[] => useOwnProducts().map(toCartItem);
