import { clock } from '@zq-bc/ports';
import { isOpenNow } from '@zq-bc-store/business-impl/contracts';
import type { Store } from '../Store';

export type Schedule = Store['schedule'] | undefined;

type FullTime = boolean | null | undefined;
type Time = string | null | undefined;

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

/** In whole minutes: that of its hour has to pass before a store opens, and it closes on the hour. */
function isWithin(opening: Date, now: Date, closing: Date): boolean {
  const minute = new Date(now).setSeconds(0, 0);
  return Number(opening) < minute && minute < Number(closing);
}

/** Whether the store is open now. */
export const isStoreOpen = (fullTime: FullTime, schedule: Schedule): boolean =>
  isOpenNow(fullTime, schedule, isWithin);
