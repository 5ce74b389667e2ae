export { toCalendarDay } from '@zq-bc/ports';

/** A day as "YYYY-MM-DD", the same in every time zone. */
export type CalendarDay = string;

const DAY = 86_400_000;
export const addDays = (day: CalendarDay, days: number): CalendarDay =>
  new Date(Date.parse(day) + days * DAY).toISOString().slice(0, 10);

export const daysBetween = (from: CalendarDay, to: CalendarDay): number =>
  (Date.parse(to) - Date.parse(from)) / DAY;

/** From 0, Sunday, on. */
export const weekDayOf = (day: CalendarDay): number => new Date(day).getUTCDay();

/** A day and a time as the phone's own clock shows them, such as "2025-03-10 08:00". */
export function readClock(text: string): Date | undefined {
  const parts = /^(\d{4})-(\d\d)-(\d\d)[ T](\d\d):(\d\d)/.exec(text)?.slice(1).map(Number);
  if (!parts) return undefined;
  const [year = 0, month = 1, day, hour, minute] = parts;
  return new Date(year, month - 1, day, hour, minute);
}
