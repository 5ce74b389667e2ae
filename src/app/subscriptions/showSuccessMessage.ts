import { Container } from '~/app/core/container';
import { LogService } from '~/app/core/logging';
import { FlashMessageDuration, FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';

function goToCart(): void {
  Container.get(LogService).eventCustom({ action: 'abrir-cesta' });
  Navigation.showModal('CartPage');
}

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
