import { monthNames } from '@zq-bc/design-system';

const weekdays = [
  'Domingo',
  'Segunda-Feira',
  'Terça-Feira',
  'Quarta-Feira',
  'Quinta-Feira',
  'Sexta-Feira',
  'Sábado',
];

const FIRST_YEAR = 1900;

const pad = (part: number) => String(part).padStart(2, '0');

/** "2024-03-01", the day that the phone's calendar shows at a moment */
export const toCalendarDay = (moment: Date): string =>
  `${moment.getFullYear()}-${pad(moment.getMonth() + 1)}-${pad(moment.getDate())}`;

/** The day of what the back end writes as a moment. What is only a day is the same everywhere. */
export const calendarDayOf = (date: string): string =>
  date.includes('T') ? toCalendarDay(new Date(date)) : date.slice(0, 'YYYY-MM-DD'.length);

/** "01/03/2024" from such a moment or day */
export const formatDay = (date: string): string => calendarDayOf(date).split('-').reverse().join('/');

/** The day of a "DD/MM/YYYY" text; nothing for one that no calendar has, or that nobody remembers. */
export function dayOf(text: string): Date | undefined {
  const [, day, month, year] = /^(\d{2})\/(\d{2})\/(\d{4})$/.exec(text) ?? [];
  const date = new Date(Number(year), Number(month) - 1, Number(day));
  const isReal = date.getDate() === Number(day) && date.getMonth() === Number(month) - 1;
  return isReal && Number(year) >= FIRST_YEAR ? date : undefined;
}

/** Whether somebody may have been born on that day, or a prescription been written. */
export const isPastDay = (day?: Date): boolean => day !== undefined && day.getTime() <= Date.now();

/** "Sexta-Feira 01 de Março • 14:30" from "2024-03-01" and "14:30" */
export function formatDateTimeToCard(date: string, time: string): string {
  const [year, month, day] = date.split('-');
  const weekday = new Date(Number(year), Number(month) - 1, Number(day)).getDay();
  return `${weekdays[weekday]} ${day} de ${monthNames[Number(month) - 1]} • ${time}`;
}
