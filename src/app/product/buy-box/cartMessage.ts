import { addedText, goToCart as openCart } from '~/app/core/cart';
import { FlashMessageDuration, FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Localized } from '~/app/core/texts';
import { productEvents } from '../productEvents';

export function goToCart(): void {
  productEvents.cartOpenedFromMessage();
  openCart();
}

/** Says how many units have come into the cart, and leads there. */
export function showCartMessage(quantity: number): void {
  FlashMessageService.show({
    message: addedText(quantity),
    type: FlashMessageType.Success,
    link: Localized.strings.productDetail.messages.goToCart,
    onLinkTap: goToCart,
    offsetHeight: 0,
    messageDuration: FlashMessageDuration.Long + FlashMessageDuration.Short,
  });
}
