import type { Product } from '~/app/catalogue';
import { mutate } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { productEvents } from '../productEvents';

/** Opens the page of a product that stands on another one's, on top of it. */
export function handleRelatedProductTap(product: Product, index: number, item_list: string): void {
  const { sku, skuString, trackingUrl } = product;
  productEvents.relatedOpened(product, index, item_list);
  void mutate('related-product-click', { trackingUrl });
  Navigation.push('ProductDetailPage', { sku, skuString });
}
