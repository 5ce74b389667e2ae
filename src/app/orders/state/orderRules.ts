import { isThermolabile } from '@zq-bc-delivery/business-impl/contracts';
import { sellerIsZQ } from '~/app/core/address';
import type { Order } from './Order';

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
  for (const product of products) {
    const { codTarja } = product;
    const isCool = isThermolabile(product);
    if (codTarja === 0 || codTarja === 1) counts[isCool ? 'thermolabile' : 'product1P'] += 1;
    else if (codTarja >= 2 && codTarja <= 4) counts[isCool ? 'hybrid' : 'controlled'] += 1;
  }
  const sellers = childrenOrder ? childrenOrder.map(child => child.seller) : [seller];
  counts.product3P = sellers.filter(other => !sellerIsZQ(other?.id)).length;
  return counts;
}

/** Whether the chain's own sellers alone sold it. */
export function getSellerIsZQ({ childrenOrder, seller }: Order): boolean {
  return childrenOrder ? childrenOrder.every(child => sellerIsZQ(child.seller?.id)) : sellerIsZQ(seller?.id);
}
