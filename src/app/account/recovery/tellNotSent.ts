import { FlashMessageDuration, FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Localized } from '~/app/core/texts';

/** The back end has refused to send what lets the customer set a new password. */
export function tellNotSent(): void {
  FlashMessageService.show({
    type: FlashMessageType.Error,
    message: Localized.strings.forgotPassword.notSent,
    messageDuration: FlashMessageDuration.VeryLong,
  });
}
