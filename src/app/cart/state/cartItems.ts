import type { QueryData } from '~/app/core/graphql';
import type { CartItem, PbmData } from './cartState';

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
export const findCartItem = (items: readonly CartItem[], { sku, skuString }: Identified) =>
  items.find(item => (sku && item.sku === sku) || (skuString && item.skuString === skuString));
