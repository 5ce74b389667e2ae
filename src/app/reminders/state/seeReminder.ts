import { ChangedError, GoneError, SeenRecord } from '@zq-bc/ports';
import { Localized } from '~/app/core/texts';
import { type Reminder, type ReminderInput, toInput } from './Reminder';

/** All that a customer can change of it, as one part. Doses ring by the minute. */
function partsOf(reminder: ReminderInput): [string] {
  const { dosage, interval, intervalType, startDate, isRebuyReminder, isUsageReminder } = reminder;
  const start = startDate.slice(0, 'YYYY-MM-DDTHH:mm'.length);
  return [[dosage, interval, intervalType.value, start, isRebuyReminder, isUsageReminder].join()];
}

/** What the customer knows of a reminder whose form is open. */
export type SeenReminder = SeenRecord<ReminderInput>;
export const seeReminder = (opened: Reminder): SeenReminder => new SeenRecord(toInput(opened), partsOf);

/** Fails unless the reminder is `now` as they have seen it. */
export function checkSeen(seen: SeenReminder, now?: Reminder): void {
  const { changed, gone } = Localized.strings.reminder.update;
  if (!now) throw new GoneError(gone);
  if (seen.hasSeen(toInput(now))) return;
  seen.begin(toInput(now));
  throw new ChangedError(changed, now);
}
