import { sellerIsZQ } from '~/app/core/address';
import type { Order } from './Order';

const THERMOLABILE = 573;

/** How many lines of an order are of which kind; `product3P` counts other sellers. */
export interface ProductCounts {
  controlled: number;
  thermolabile: number;
  hybrid: number;
  product1P: number;
  product3P: number;
}

export function checkQtdProductsType({ products, childrenOrder, seller }: Order): ProductCounts {
  const counts = { controlled: 0, thermolabile: 0, hybrid: 0, product1P: 0, product3P: 0 };
  for (const { codTarja, cdSubCategoria } of products) {
    const isThermolabile = cdSubCategoria === THERMOLABILE;
    if (codTarja === 0 || codTarja === 1) counts[isThermolabile ? 'thermolabile' : 'product1P'] += 1;
    else if (codTarja >= 2 && codTarja <= 4) counts[isThermolabile ? 'hybrid' : 'controlled'] += 1;
  }
  const sellers = childrenOrder ? childrenOrder.map(child => child.seller) : [seller];
  counts.product3P = sellers.filter(other => !sellerIsZQ(other?.id)).length;
  return counts;
}

/** Whether the chain's own sellers alone sold it. */
export function getSellerIsZQ({ childrenOrder, seller }: Order): boolean {
  return childrenOrder ? childrenOrder.every(child => sellerIsZQ(child.seller?.id)) : sellerIsZQ(seller?.id);
}
