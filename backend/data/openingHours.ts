import type { StoreSchedule } from '../schema.generated.ts';
import { chance } from './chance.ts';

const times = (weekdays: string, saturday: string, sunday: string): StoreSchedule => {
  const [mondayFridayStart, mondayFridayEnd] = weekdays.split('-');
  const [saturdayStart, saturdayEnd] = saturday.split('-');
  const [sundayStart = null, sundayEnd = null] = sunday.split('-').filter(Boolean);
  return { mondayFridayStart, mondayFridayEnd, saturdayStart, saturdayEnd, sundayStart, sundayEnd };
};

export const dayAndNight = times('00:00:00-23:59:00', '00:00:00-23:59:00', '00:00:00-23:59:00');

/** From the most usual to the rarest; a store may also have none at all. */
const kinds: [upTo: number, schedule: StoreSchedule | null][] = [
  [0.4, times('07:00:00-22:00:00', '08:00:00-21:00:00', '09:00:00-18:00:00')],
  [0.58, times('08:00:00-20:00:00', '08:00:00-14:00:00', '')],
  [0.74, times('07:00:00-00:00:00', '07:00:00-00:00:00', '08:00:00-22:00:00')],
  [0.82, times('08:00-22:00', '08:00-22:00', '08:00-22:00')],
  [0.88, times('18:00:00-02:00:00', '18:00:00-04:00:00', '18:00:00-00:00:00')],
  [0.93, times('07:00:00-22:00:00', '00:00:00-23:59:00', '00:00:00-23:59:00')],
  [0.97, times('00:00:00-00:00:00', '00:00:00-00:00:00', '00:00:00-00:00:00')],
  [1, null],
];

export function scheduleOf(storeId: number): StoreSchedule | null {
  const luck = chance(storeId, 'hours');
  return kinds.find(([upTo]) => luck < upTo)?.[1] ?? null;
}

/** Month and day of the national holidays that fall on the same day every year */
const holidays = ['01-01', '04-21', '05-01', '09-07', '10-12', '11-02', '11-15', '11-20', '12-25'];

/**
 * Whether a day written "YYYY-MM-DD" is one of them. Stores keep their usual hours then: what a schedule says of one working
 * day holds for all of them.
 */
export const isHoliday = (date: string): boolean => holidays.includes(date.slice(5));

export interface Moment {
  /** From 0 for Sunday */
  weekday: number;
  /** Since midnight */
  minutes: number;
}

const minutesOf = (time: string) => {
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  return hours * 60 + minutes;
};

/** A day's hours in minutes since its midnight. They may end on the next day. */
function hoursOn(weekday: number, schedule: StoreSchedule): [start: number, end: number] | undefined {
  const day = weekday === 0 ? 'sunday' : weekday === 6 ? 'saturday' : 'mondayFriday';
  const [from, to] = [schedule[`${day}Start`], schedule[`${day}End`]];
  if (!from || !to) return undefined;
  const [start, end] = [minutesOf(from), minutesOf(to)];
  return [start, end < start || end === 0 ? end + 1440 : end];
}

export function isOpenAt({ weekday, minutes }: Moment, schedule: StoreSchedule): boolean {
  const today = hoursOn(weekday, schedule);
  const yesterday = hoursOn((weekday + 6) % 7, schedule);
  return (
    (today !== undefined && today[0] <= minutes && minutes < today[1]) ||
    (yesterday !== undefined && minutes + 1440 < yesterday[1])
  );
}

export function isOpenAllDay({ weekday }: Moment, schedule: StoreSchedule): boolean {
  const [start, end] = hoursOn(weekday, schedule) ?? [0, 0];
  return end - start >= 1439;
}
