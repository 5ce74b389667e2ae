import { clock } from '@zq-bc/ports';
import dayjs from 'dayjs';
import type { Empty, Formatted } from './empty';

type DateInput = Date | string | Empty;

function format<T extends DateInput>(value: T, pattern: string): Formatted<T> {
  return value ? dayjs(value).format(pattern) : (value as Formatted<T>);
}

/** "DD/MM/YYYY", the day on the customer's phone. */
export const formatDate = <T extends DateInput>(value: T) => format(value, 'DD/MM/YYYY');

/** "DD/MM" */
export const formatDateDDMM = <T extends DateInput>(value: T) => format(value, 'DD/MM');

/** "25/12/2023" to that day's midnight in UTC; any other text stays as it is. */
export function dateStringToIsoString<T extends string | Empty>(text: T): Formatted<T> {
  const [, day, month, year] = /^(\d{2})\/(\d{2})\/(\d{4})$/.exec(text ?? '') ?? [];
  const iso = `${year}-${month}-${day}T00:00:00.000Z`;
  const date = new Date(iso);
  const isRealDay = !Number.isNaN(date.getTime()) && date.toISOString() === iso;
  return isRealDay ? iso : (text as Formatted<T>);
}

/** The date's local wall-clock time, written as if it were UTC. */
export function dateObjectToIsoString<T extends Date | Empty>(date: T): Formatted<T> {
  return date ? `${dayjs(date).format('YYYY-MM-DDTHH:mm:ss.SSS')}Z` : (date as Formatted<T>);
}

/** Midnight in UTC of the date's UTC day, so that days can be subtracted; today without a date. */
export function getDate(date?: DateInput): Date {
  const day = date ? new Date(date) : clock.now();
  day.setUTCHours(0, 0, 0, 0);
  return day;
}
