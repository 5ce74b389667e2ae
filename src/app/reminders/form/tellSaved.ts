import { FlashMessageDuration, FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Localized } from '~/app/core/texts';
import { isUsedUp } from '../state/noticesOf';
import type { Reminder } from '../state/Reminder';

/** Says that a reminder is saved, or what it still needs to ring. Gives whether it needs nothing. */
export function tellSaved(reminder: Reminder | undefined, message: string): boolean {
  const isDone = !reminder || !isUsedUp(reminder);
  const problem = {
    type: FlashMessageType.Error,
    message: Localized.strings.reminder.usedUp,
    messageDuration: FlashMessageDuration.Indefinite,
  };
  // On the page that the customer is on by then.
  FlashMessageService.show(isDone ? { type: FlashMessageType.Success, message } : problem, true);
  return isDone;
}
