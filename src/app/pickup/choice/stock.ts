import type { CartProduct } from '~/app/cart/shared';
import type { PickUpStore } from '../PickUpStore';

type Stock = Pick<PickUpStore, 'stocks' | 'listIdItemsWithoutStock'>;
type Wanted = Pick<CartProduct, 'sku' | 'qty'>;

/** Units that the store holds; nothing when it doesn't say. */
export const stockOf = ({ stocks }: Pick<Stock, 'stocks'>, sku: number): number | undefined =>
  stocks?.find(({ idProduct }) => idProduct === sku)?.quantity;

/** The products that a store lacks, or has fewer of than the cart. */
export const findShortProducts = <Product extends Wanted>(
  store: Stock,
  products: readonly Product[],
): Product[] =>
  products.filter(
    ({ sku, qty }) => store.listIdItemsWithoutStock?.includes(sku) || (stockOf(store, sku) ?? qty) < qty,
  );

/** How many units stay when the cart is adjusted to the store. */
export const quantityLeft = (store: Stock, { sku, qty }: Wanted): number =>
  Math.min(qty, stockOf(store, sku) ?? 0);
