import { sellerIsZQ } from '~/app/core/address';
import type { QueryData } from '~/app/core/graphql';
import type { CartItem, ChosenStore, PbmData } from './cartState';

type CartProduct = QueryData<'cart'>['cart']['cart']['products'][number];

/** What the app keeps of a product of the "cart" answer. */
export const toCartItem = ({ sku, skuString, qty, seller, price, ...product }: CartProduct): CartItem => ({
  sku,
  skuString,
  qty,
  sellerId: seller?.id,
  unitPrice: product.bestPrice?.totalPrice ?? price?.value,
  isPbmApplied: product.pbm?.isApplied,
  idPbm: product.pbm?.idPbm,
  programName: product.pbm?.name,
  accessAvailability: product.accessAvailability,
});

/** Products that are as before stay the same objects, so that only the others' rows are drawn anew. */
export const keepUnchanged = (
  before: readonly CartProduct[],
  products: readonly CartProduct[],
): CartProduct[] => {
  const known = new Map(before.map(product => [JSON.stringify(product), product]));
  return products.map(product => known.get(JSON.stringify(product)) ?? product);
};

export const sumQuantities = (items: readonly CartItem[]): number =>
  items.reduce((sum, { qty }) => sum + qty, 0);

const distinct = <T>(values: readonly (T | null | undefined)[]): T[] => [
  ...new Set(values.filter(value => value !== null && value !== undefined)),
];

/** The laboratory programme that the items have their discount from. */
export function getPbmData(items: readonly CartItem[]): PbmData | null {
  const applied = items.filter(({ isPbmApplied }) => isPbmApplied);
  if (!applied.length) return null;
  return {
    idPbm: applied.at(-1)?.idPbm,
    programs: distinct(applied.map(({ programName }) => programName)),
    skus: distinct(applied.map(({ sku }) => sku)),
  };
}

type Identified = Pick<CartItem, 'sku' | 'skuString'>;

/** The cart's item of a product; some products have only one of the two codes. */
export const findCartItem = <Item extends Identified>(
  items: readonly Item[],
  { sku, skuString }: Identified,
): Item | undefined =>
  items.find(item => (sku && item.sku === sku) || (skuString && item.skuString === skuString));

/** Whether the store was asked for all that is to wait there. */
export function isStoreFor({ products }: ChosenStore, items: readonly CartItem[]): boolean {
  const own = items.filter(({ sellerId }) => sellerIsZQ(String(sellerId)));
  return own.length > 0 && own.every(item => (findCartItem(products, item)?.qty ?? 0) >= item.qty);
}
