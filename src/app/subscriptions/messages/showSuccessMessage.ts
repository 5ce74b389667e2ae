import { addedText, goToCart } from '~/app/core/cart';
import { FlashMessageDuration, FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Localized } from '~/app/core/texts';

/** Tells that the product is in the cart, and leads there. */
export function showSuccessMessage(): void {
  FlashMessageService.show({
    message: addedText(1),
    type: FlashMessageType.Success,
    link: Localized.strings.productDetail.messages.goToCart,
    onLinkTap: goToCart,
    offsetHeight: 0,
    messageDuration: FlashMessageDuration.Long + FlashMessageDuration.Short,
  });
}
