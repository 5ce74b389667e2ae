import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { getCartQty } from '~/app/core/format';
import { LogService } from '~/app/core/logging';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import type { OrderProduct } from '../state/Order';

function goToCart(): void {
  Container.get(LogService).eventCustom({ action: 'abrir-cesta' });
  Navigation.showModal('CartPage');
}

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
    FlashMessageService.show({ type: FlashMessageType.Error, message: error.message });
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
