import { clock } from '@zq-bc/ports';
import type { Store } from '../Store';

export type Schedule = Store['schedule'] | undefined;

type FullTime = boolean | null | undefined;
type Time = string | null | undefined;

const DAY = 24 * 60;

/** "0730" for today, from that day's value. */
export function getHourForCurrentDay(fullTime: FullTime, sunday: Time, saturday: Time, weekday: Time) {
  if (fullTime) return undefined;
  const day = clock.now().getDay();
  const value = day === 0 ? sunday : day === 6 ? saturday : weekday;
  return value?.slice(0, 5).replace(':', '') || undefined;
}

const withColon = (hour?: string) => (hour ? `${hour.slice(0, 2)}:${hour.slice(2)}` : false);

/** "07:30", or false when there is none today. */
export const getOpeningHourForCurrentDay = (fullTime: FullTime, schedule: Schedule) =>
  withColon(
    getHourForCurrentDay(
      fullTime,
      schedule?.sundayStart,
      schedule?.saturdayStart,
      schedule?.mondayFridayStart,
    ),
  );

export const getClosingHourForCurrentDay = (fullTime: FullTime, schedule: Schedule) =>
  withColon(
    getHourForCurrentDay(fullTime, schedule?.sundayEnd, schedule?.saturdayEnd, schedule?.mondayFridayEnd),
  );

function minutesOf(time: Time): number {
  const [, hours, minutes] = /^(\d{1,2}):(\d{2})/.exec(time ?? '') ?? [];
  return Number(hours) * 60 + Number(minutes);
}

/** A day's hours in minutes since its midnight; those that run past midnight end on the next day. */
function hoursOn(weekday: number, schedule: Schedule): [start: number, end: number] {
  const day = weekday === 0 ? 'sunday' : weekday === 6 ? 'saturday' : 'mondayFriday';
  const start = minutesOf(schedule?.[`${day}Start`]);
  const end = minutesOf(schedule?.[`${day}End`]);
  return [start, end < start ? end + DAY : end];
}

/** Whether the store is open now. It opens a minute after its hour and closes on the hour. */
export function isStoreOpen(fullTime: FullTime, schedule: Schedule): boolean {
  if (fullTime) return true;
  const now = clock.now();
  const minutes = now.getHours() * 60 + now.getMinutes();
  const [start, end] = hoursOn(now.getDay(), schedule);
  const [, endOfYesterday] = hoursOn((now.getDay() + 6) % 7, schedule);
  const isOpenAllDay = start === 0 && end === 0;
  return isOpenAllDay || (start < minutes && minutes < end) || minutes + DAY < endOfYesterday;
}
