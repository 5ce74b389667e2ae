import { CartProvider, goToCart } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { getCartQty } from '~/app/core/format';
import { FlashMessageService, FlashMessageType, showError } from '~/app/core/messages';
import { Localized } from '~/app/core/texts';
import type { OrderProduct } from '../state/Order';

export type RepeatedProduct = Pick<OrderProduct, 'sku' | 'skuString' | 'qty'> & {
  accessAvailability: boolean;
};

/** Puts an order's products into the cart once more, and says how many. */
export async function buyAgain(products: readonly RepeatedProduct[]): Promise<void> {
  const items = products.map(({ sku, skuString, qty, accessAvailability }) => ({
    sku,
    skuString,
    qty,
    accessAvailability,
  }));
  const { error } = await Container.get(CartProvider).addItems(items);
  if (error) {
    if (!error.isForNobody) showError(error.message);
    return;
  }
  const { kitAdded, goToCart: link } = Localized.strings.orderDetail.messages;
  FlashMessageService.show({
    type: FlashMessageType.Success,
    message: kitAdded(getCartQty([...products])),
    link,
    onLinkTap: goToCart,
  });
}
