import { sumReais } from '~/app/core/format';
import type { ProductFragment } from '~/app/data/graphql/operations.generated';

/** A product as every list of products gets it. */
export type Product = ProductFragment;

/** A product's code in events: the number as text, or the text of those that have no number. */
export const idOf = ({ sku, skuString }: Pick<Product, 'sku' | 'skuString'>): string =>
  sku ? String(sku) : skuString;

/** A key for each product of a list, wherever it stands there; the list may hold one more than once. */
export function keysOf(products: readonly Pick<Product, 'sku' | 'skuString'>[]): string[] {
  const seen = new Map<string, number>();
  return products.map(product => {
    const id = idOf(product);
    const times = seen.get(id) ?? 0;
    seen.set(id, times + 1);
    return times ? `${id}-${times}` : id;
  });
}

/** Whether a product can be bought now. One whose record lacks the price can't. */
export const isSellable = ({ availability, price }: Pick<Product, 'availability' | 'price'>): boolean =>
  Boolean(availability?.isSellable && price?.value);

/** Reais off the price before the offer; 0 where one of the two prices is missing. */
export function getDiscountAmount({ price, oldPrice }: Pick<Product, 'price' | 'oldPrice'>): number {
  if (!price?.value || !oldPrice?.value) return 0;
  return sumReais([oldPrice.value, -price.value]);
}
