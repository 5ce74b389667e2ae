import { Container } from '~/app/core/container';
import { LogService } from '~/app/core/logging';
import { FlashMessageDuration, FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { productEvents } from '../productEvents';

export function goToCart(): void {
  productEvents.cartOpenedFromMessage();
  Container.get(LogService).eventCustom({ action: 'abrir-cesta' });
  Navigation.showModal('CartPage');
}

/** Says how many units have come into the cart, and leads there. */
export function showCartMessage(quantity: number): void {
  const { added, goToCart: link } = Localized.strings.productDetail.messages;
  FlashMessageService.show({
    message: `${quantity} ${added}`,
    type: FlashMessageType.Success,
    link,
    onLinkTap: goToCart,
    offsetHeight: 0,
    messageDuration: FlashMessageDuration.Long + FlashMessageDuration.Short,
  });
}
