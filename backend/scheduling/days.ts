import { chance } from '../data/chance.ts';
import { isHoliday } from '../data/openingHours.ts';
import type { DayToSchedule } from '../schema.generated.ts';

export const MOST_DAYS = 15;

const DAY = 86_400_000;
const weekdays = [
  'domingo',
  'segunda-feira',
  'terça-feira',
  'quarta-feira',
  'quinta-feira',
  'sexta-feira',
  'sábado',
];
const weekdaysEN = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

const storesClock = new Intl.DateTimeFormat('sv-SE', {
  timeZone: 'America/Sao_Paulo',
  dateStyle: 'short',
  timeStyle: 'short',
});

/** What the clocks in São Paulo show: "2027-01-04 14:30" */
export const nowInStores = (): string => storesClock.format(Date.now());

/** A day so many days after another one, or before it; both are written "YYYY-MM-DD". */
export const addDays = (date: string, days: number): string =>
  new Date(Date.parse(`${date}T12:00:00Z`) + days * DAY).toISOString().slice(0, 10);

export const today = (): string => nowInStores().slice(0, 10);

const weekdayOf = (date: string) => new Date(`${date}T12:00:00Z`).getUTCDay();

/** On Sundays and holidays nobody is there for it. */
const isWorkday = (date: string) => weekdayOf(date) > 0 && !isHoliday(date);

export interface Slot {
  hour: string;
  /** The full hour that it belongs to */
  mainHour: string;
}

const slots: Slot[] = Array.from({ length: 10 }, (_, index) => {
  const hour = String(index + 8).padStart(2, '0');
  return ['00', '20', '40'].map(minutes => ({ hour: `${hour}:${minutes}`, mainHour: `${hour}:00` }));
}).flat();

/** Saturdays end at noon. */
export const slotsOn = (date: string): Slot[] =>
  isWorkday(date) ? slots.filter(({ hour }) => weekdayOf(date) < 6 || hour < '12') : [];

/** Somebody else always takes it first; see README.md. */
export const CONTESTED = '10:20';

/** Whether somebody had booked it before the server started */
export const isTakenFromTheStart = (storeId: string, date: string, hour: string): boolean =>
  hour !== CONTESTED && chance(storeId, date, hour) < 0.3;

/** Until when today can be booked: "17:00" on most days */
const latestTime = () => slotsOn(today()).at(-1)?.mainHour ?? '00:00';

export function latestHour() {
  const [hour = 0, minute = 0] = latestTime().split(':').map(Number);
  return { hour, minute };
}

/** From today, or from tomorrow when it is too late for today */
export function daysAhead(): string[] {
  const [date = '', time = ''] = nowInStores().split(' ');
  const isTooLate = time > latestTime();
  return Array.from({ length: MOST_DAYS }, (_, index) => addDays(date, index)).slice(isTooLate ? 1 : 0);
}

export const daysToSchedule = (): DayToSchedule[] =>
  daysAhead()
    .filter(isWorkday)
    .map(date => {
      const [year, month, day] = date.split('-');
      const weekday = weekdayOf(date);
      return {
        date,
        dateFormat: `${day}/${month}/${year} (${weekdays[weekday]})`,
        dateFormatEN: `${month}/${day}/${year} (${weekdaysEN[weekday]})`,
      };
    });
