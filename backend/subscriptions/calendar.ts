import type { Subscription } from '../data/subscriptions.ts';
import type { State } from '../state.ts';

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

/** When the chosen week begins, about as many days after the last order as the customer wants. */
export function findNextOrder(last: number, { period, frequency }: Subscription, state: State): number {
  const about = new Date(last + frequency * DAY);
  const week = new Date(about.getFullYear(), about.getMonth(), firstDays[period - 1] ?? 1);
  while (week.getTime() <= today(state)) week.setMonth(week.getMonth() + 1);
  return week.getTime();
}

/** "de 8 a 14 de janeiro" */
export function writeWeek(time: number, period: number): string {
  const day = new Date(time);
  const lastOfMonth = new Date(day.getFullYear(), day.getMonth() + 1, 0).getDate();
  const last = period < firstDays.length ? (firstDays[period] ?? 0) - 1 : lastOfMonth;
  return `de ${firstDays[period - 1]} a ${last} de ${months[day.getMonth()]}`;
}
