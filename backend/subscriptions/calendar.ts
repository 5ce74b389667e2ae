import type { Subscription } from '../data/subscriptions.ts';
import type { State } from '../state.ts';
import { startOfMonth, toCalendarDay } from '../treatments/calendar.ts';

const DAY = 86_400_000;
/** Of each week of the month */
const firstDays = [1, 8, 15, 22];
const months = [
  'janeiro',
  'fevereiro',
  'março',
  'abril',
  'maio',
  'junho',
  'julho',
  'agosto',
  'setembro',
  'outubro',
  'novembro',
  'dezembro',
];

/** The day that counts for subscriptions; the settings can put it ahead. */
export const today = ({ settings }: State): number => Date.now() + settings.daysAhead * DAY;

/** When the chosen week begins, as many whole months after the last order's as the customer wants, and after today. */
export function findNextOrder(
  last: number,
  { period, frequency }: Pick<Subscription, 'period' | 'frequency'>,
  now: number,
): number {
  const weekIn = (month: number) => startOfMonth(last, month) + ((firstDays[period - 1] ?? 1) - 1) * DAY;
  let month = frequency / 30;
  while (weekIn(month) <= now) month += 1;
  return weekIn(month);
}

/** "de 8 a 14 de janeiro" */
export function writeWeek(time: number, period: number): string {
  const [, month = '', lastOfMonth] = toCalendarDay(startOfMonth(time, 1) - 1).split('-');
  const last = period < firstDays.length ? (firstDays[period] ?? 0) - 1 : lastOfMonth;
  return `de ${firstDays[period - 1]} a ${last} de ${months[Number(month) - 1]}`;
}
