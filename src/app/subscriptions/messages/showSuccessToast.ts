import {
  FlashMessageDuration,
  FlashMessageLayoutType,
  FlashMessageService,
  FlashMessageType,
} from '~/app/core/messages';
import { Localized } from '~/app/core/texts';

/** Tells that a product of the cart will come again. */
export const showSuccessToast = (): void =>
  FlashMessageService.show({
    type: FlashMessageType.Success,
    typeOfLayout: FlashMessageLayoutType.MODERN,
    messageDuration: FlashMessageDuration.Long,
    ...Localized.strings.subscriptions.customizeSubscription.toastSuccessMessage,
  });
