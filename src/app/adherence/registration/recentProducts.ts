import type { ChosenProduct, Order } from '../state/AdherenceState';

export interface BoughtProduct extends ChosenProduct {
  activeIngredient?: string | null;
  brand?: string | null;
}

/** The programme's products among what was bought, the last ones first and each once. */
export function recentProducts(orders: readonly Order[]): BoughtProduct[] {
  const bought = orders.flatMap(({ products }) => products).filter(({ adherence }) => adherence);
  const byCode = new Map(bought.map(product => [product.skuString, product]));
  return [...byCode.values()];
}
