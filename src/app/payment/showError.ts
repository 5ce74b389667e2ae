import { FlashMessageDuration, FlashMessageService, FlashMessageType } from '~/app/core/messages';

/** Says what keeps a payment from going on. */
export function showError(message: string, messageDuration: number = FlashMessageDuration.Long): void {
  FlashMessageService.show({
    type: FlashMessageType.Error,
    message,
    messageDuration,
    hasPaddingBottom: true,
  });
}
