import type { Reminder, ReminderOption, RunOutReminder } from '@zq-bc-adherence/business-impl/contracts';
import { toCalendarDay } from '@zq-bc-adherence/business-impl/rules';
import { dayText } from '../components/DatePickerField';
import { amountText } from '../components/DecimalPickerField';

const dateText = (date: Date) => dayText(toCalendarDay(date));

/** "1,5 doses" */
export const dosesText = (quantity: string): string =>
  `${amountText(quantity)} ${Number(quantity) > 1 ? 'doses' : 'dose'}`;

function daysText({ frequencyType, frequency, weekDays }: Reminder, options: ReminderOption[]): string {
  if (frequencyType === 'ALTERNATED' && Number(frequency) > 1) return `A cada ${frequency} dias`;
  if (frequencyType !== 'CUSTOM') return 'Todos os dias';
  return options
    .filter(({ value }) => weekDays.includes(value))
    .map(({ label }) => label)
    .join(', ');
}

/** A dose reminder in a few lines: its days, its times with their doses, and how long it lasts. */
export function reminderTexts(reminder: Reminder, weekDayOptions: ReminderOption[]): string[] {
  const { startDate, endDate, schedules } = reminder;
  return [
    daysText(reminder, weekDayOptions),
    ...schedules.map(({ time, quantity }) => `${time} · ${dosesText(quantity)}`),
    startDate && `Desde ${dateText(startDate)}${endDate ? ` até ${dateText(endDate)}` : ''}`,
  ].filter(line => line !== null);
}

/** When the medicine is to be bought again, and how often from then on. */
export function repurchaseTexts(reminder: RunOutReminder, repetitions: ReminderOption[]): string[] {
  const day = reminder.getRunOutReminderDate();
  const repetition = repetitions.find(({ value }) => value === reminder.getRunOutReminderFrequency());
  return [day && dateText(day), repetition?.label].filter(line => typeof line === 'string');
}
