import { type FlashMessageDuration, FlashMessageService, FlashMessageType } from '~/app/core/messages';

/** Says what keeps a payment from going on, until the customer has closed it. */
export function showError(message: string, messageDuration?: FlashMessageDuration): void {
  FlashMessageService.show({
    type: FlashMessageType.Error,
    message,
    messageDuration,
    hasPaddingBottom: true,
  });
}
