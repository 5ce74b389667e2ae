import { backendNow } from '@zq-bc/ports';

/** Where a search by text begins while nobody knows where the customer is. */
export const CAPITAL = { latitude: -15.7939, longitude: -47.8828 };

type Day = 'mondayFriday' | 'saturday' | 'sunday';

/** Times of day, such as "08:00" */
type Hours = Partial<Record<`${Day}${'Start' | 'End'}`, string | null>>;

const nameOf = (weekday: number): Day =>
  weekday === 0 ? 'sunday' : weekday === 6 ? 'saturday' : 'mondayFriday';

/** A time of day on the date that lies `days` after `date`. An hour of 24 is the next midnight. */
function timeOn(date: Date, days: number, time: string): Date {
  const [hours = Number.NaN, minutes = Number.NaN] = time.split(':').map(Number);
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + days, hours, minutes);
}

const withBothEnds = (opening: Date, now: Date, closing: Date) => opening <= now && now <= closing;

/**
 * Whether a store is open. An end before the start falls on the next day; from midnight to midnight is all day.
 * `isBetween` says how far the moments of opening and closing count.
 */
export function isOpenNow(
  fullTime: boolean | null | undefined,
  schedule: Hours | null | undefined,
  isBetween = withBothEnds,
): boolean {
  const now = new Date(backendNow());
  const isOpenSince = (day: 0 | -1) => {
    const name = nameOf((now.getDay() + day + 7) % 7);
    const [from, to] = [schedule?.[`${name}Start`], schedule?.[`${name}End`]];
    if (!from || !to) return false;
    const opening = timeOn(now, day, from);
    const closing = timeOn(now, day, to);
    const isAllDay = Number(opening) === Number(closing) && opening.getHours() + opening.getMinutes() === 0;
    if (isAllDay) return day === 0;
    return isBetween(opening, now, closing < opening ? timeOn(now, day + 1, to) : closing);
  };
  // Yesterday's hours may run past midnight.
  return fullTime === true || isOpenSince(0) || isOpenSince(-1);
}
