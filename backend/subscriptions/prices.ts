import type { PricedLine } from '../cartPrices.ts';
import { findProduct, priceIn } from '../data/products.ts';
import type { Region } from '../data/regions.ts';
import type { SubscribedProduct } from '../data/subscriptions.ts';
import { discounted } from './discount.ts';

/** What one unit costs; a laboratory's discount is that of the CPF given for it. */
export function priceSubscribed({ sku, quantity, cpfPbm }: SubscribedProduct, region: Region): PricedLine[] {
  const product = findProduct(sku);
  if (!product) return [];
  const cents = (cpfPbm && product.programme?.cents) || product.cents;
  return [
    {
      product,
      qty: quantity,
      listCents: priceIn(product.listCents, region),
      cents: discounted(product, priceIn(cents, region)),
    },
  ];
}
