import type { Product } from '~/app/catalogue';
import { idOf } from '~/app/catalogue/shared';
import { sendAttributionEvent } from '~/app/core/analytics';

/** Tells the attribution service that the customer puts units of a product into the cart. */
export function attributeAddition(
  product: Pick<Product, 'sku' | 'skuString' | 'price'>,
  quantity: number,
  screenName: string,
): void {
  const id = idOf(product);
  void sendAttributionEvent('af_add_to_cart', {
    screenName,
    af_price: product.price?.value.toFixed(2),
    af_content_id: id,
    af_quantity: Math.round(quantity),
    af_content_type: 'product',
    af_content: JSON.stringify([{ id, quantity }]),
  });
}
