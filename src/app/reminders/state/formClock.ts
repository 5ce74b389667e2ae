import { clock } from '@zq-bc/ports';
import dayjs from 'dayjs';
import { dateObjectToIsoString } from '~/app/core/format';
import type { Reminder } from './Reminder';

// A reminder starts by the customer's clock, which its start date writes as if it were UTC.

/** The start date as the phone's clock shows it. */
const fromClock = (text: string): Date => dayjs(text.replace(/Z$/, '')).toDate();

/** The day of one date with the hour of another. */
export const joinClock = (day: Date, hour: Date): string =>
  dateObjectToIsoString(day).slice(0, 11) + dateObjectToIsoString(hour).slice(11);

const HOUR = 3_600_000;

/** What the form starts with: an hour after what is suggested or after now, or the very hour of a reminder that is changed. */
export function firstDose(reminder?: { startDate?: string | null } | null, keepsHour = false): Date {
  const start = reminder?.startDate ? fromClock(reminder.startDate) : clock.now();
  // Late in the evening that is the next day.
  return keepsHour ? start : new Date(start.getTime() + HOUR);
}

/** When a new package is begun: with the next dose, or at the usual hour when there is none left. */
export function nextStart({ usageDates, startDate }: Pick<Reminder, 'usageDates' | 'startDate'>): string {
  const now = dayjs(clock.now());
  const next = usageDates.map(text => dayjs(text)).find(date => date.isAfter(now));
  if (next) return dateObjectToIsoString(next.toDate());
  const today = dayjs(fromClock(joinClock(now.toDate(), fromClock(startDate))));
  return dateObjectToIsoString((today.isAfter(now) ? today : today.add(1, 'day')).toDate());
}
