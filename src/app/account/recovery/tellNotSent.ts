import { FlashMessageDuration, showError } from '~/app/core/messages';
import { Localized } from '~/app/core/texts';

/** The back end has refused to send what lets the customer set a new password. */
export function tellNotSent(): void {
  showError(Localized.strings.forgotPassword.notSent, { messageDuration: FlashMessageDuration.VeryLong });
}
