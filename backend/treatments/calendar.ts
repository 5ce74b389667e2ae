const DAY = 86_400_000;
/** Brazil's clocks are three hours behind, the whole year. */
const OFFSET = -3 * 3_600_000;

/** "YYYY-MM-DD" */
export type CalendarDay = string;

/** What the customers' clocks show, as "YYYY-MM-DD HH:mm". */
export const toClock = (moment: number) =>
  new Date(moment + OFFSET).toISOString().slice(0, 16).replace('T', ' ');

export const toCalendarDay = (moment: number): CalendarDay => toClock(moment).slice(0, 10);

export const dayAfter = (day: CalendarDay, days = 1): CalendarDay =>
  new Date(Date.parse(day) + days * DAY).toISOString().slice(0, 10);

/** When the month begins that comes so many after a moment's own */
export function startOfMonth(moment: number, months = 0): number {
  const [year = 0, month = 0] = toCalendarDay(moment).split('-').map(Number);
  return Date.UTC(year, month - 1 + months) - OFFSET;
}

export const daysBetween = (from: CalendarDay, to: CalendarDay) => (Date.parse(to) - Date.parse(from)) / DAY;

export const isCalendarDay = (text: string) =>
  /^\d{4}-\d\d-\d\d$/.test(text) && !Number.isNaN(Date.parse(text)) && dayAfter(text, 0) === text;
