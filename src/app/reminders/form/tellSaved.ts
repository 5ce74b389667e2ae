import { FlashMessageService, FlashMessageType, showError } from '~/app/core/messages';
import { Localized } from '~/app/core/texts';
import { findUsedUp } from '../state/noticesOf';
import type { Reminder } from '../state/Reminder';

/** Says that a reminder is saved, or what it still needs to ring. Gives whether it needs nothing. */
export function tellSaved(reminder: Reminder | undefined, message: string): boolean {
  const usedUp = reminder && findUsedUp(reminder);
  // On the page that the customer is on by then.
  if (usedUp) showError(Localized.strings.reminder.usedUp[usedUp], {}, true);
  else FlashMessageService.show({ type: FlashMessageType.Success, message }, true);
  return !usedUp;
}
