import type { DoseScheduleInput, ScheduledMedicationInput } from '../../endpoints.generated';
import type { Reminder } from '../model';
import { toDay } from './days';

/** A medicine's reminder in the back end's words, as it is stored or sent. */
export type ReminderRecord = DoseScheduleInput & Omit<ScheduledMedicationInput, 'care_id'>;

/** The doses as the back end takes them: by the hour, but evenly spread ones from the first on. */
export function toScheduleInfo(reminder: Reminder): DoseScheduleInput {
  const times = reminder.schedules.map(({ time, quantity }) => ({ time, dose: Number(quantity) }));
  if (!reminder.isFixedInterval) times.sort((one, other) => one.time.localeCompare(other.time));
  return {
    type: reminder.frequencyType,
    start_date: toDay(reminder.startDate) ?? '',
    end_date: toDay(reminder.endDate),
    days_interval: Number(reminder.frequency) || null,
    is_fixed_time: reminder.isFixedInterval,
    schedule_times_info: times,
    schedule_week_days_info: reminder.weekDays,
  };
}

/** Nothing unless the customer wants to be reminded. */
export function toRepurchase({ runOutReminder: reminder }: Pick<Reminder, 'runOutReminder'>) {
  const isEnabled = reminder.isEnabled();
  return {
    repurchase_date: isEnabled ? toDay(reminder.getRunOutReminderDate()) : null,
    repurchase_frequency_type: isEnabled ? reminder.getRunOutReminderFrequency() : null,
  };
}

export const toRecord = (reminder: Reminder): ReminderRecord => ({
  ...toScheduleInfo(reminder),
  ...toRepurchase(reminder),
});
