import type { ProductFragment } from '~/app/data/graphql/operations.generated';

/** A product as every list of products gets it. */
export type Product = ProductFragment;

/** A row's key in a list that may hold the same product twice. */
export const keyOfProduct = ({ sku, skuString }: Pick<Product, 'sku' | 'skuString'>, index: number) =>
  `${index}-${sku || skuString}`;

/** Reais off the price before the offer; 0 where one of the two prices is missing. */
export function getDiscountAmount({ price, oldPrice }: Pick<Product, 'price' | 'oldPrice'>): number {
  if (!price?.value || !oldPrice?.value) return 0;
  return Math.round(oldPrice.value * 100 - price.value * 100) / 100;
}
