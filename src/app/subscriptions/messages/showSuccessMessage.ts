import { goToCart } from '~/app/core/cart';
import { FlashMessageDuration, FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Localized } from '~/app/core/texts';

/** Tells that the product is in the cart, and leads there. */
export function showSuccessMessage(): void {
  const { added, goToCart: link } = Localized.strings.productDetail.messages;
  FlashMessageService.show({
    message: `1 ${added}`,
    type: FlashMessageType.Success,
    link,
    onLinkTap: goToCart,
    offsetHeight: 0,
    messageDuration: FlashMessageDuration.Long + FlashMessageDuration.Short,
  });
}
