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
