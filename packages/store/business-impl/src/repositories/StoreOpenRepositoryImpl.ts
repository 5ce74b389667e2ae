import { clock } from '@zq-bc/ports';
import type { Schedule, StoreOpenRepository } from '../../contracts';

type Day = 'sunday' | 'mondayFriday' | 'saturday';

/** A time of day on the date that lies `days` after `date`. An hour of 24 is the next midnight. */
function timeOn(date: Date, days: number, time: string): Date {
  const [hours = Number.NaN, minutes = Number.NaN] = time.split(':').map(Number);
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + days, hours, minutes);
}

export class StoreOpenRepositoryImpl implements StoreOpenRepository {
  isStoreOpen(fullTime: boolean | null, schedule: Schedule): boolean {
    if (fullTime) return true;
    // Yesterday's hours may run past midnight.
    return this.isOpenSince(0, schedule) || this.isOpenSince(-1, schedule);
  }

  /** Both ends count. An end that isn't after the start falls on the next day; from midnight to midnight is all day. */
  private isOpenSince(day: 0 | -1, schedule: Schedule): boolean {
    const now = clock.now();
    const weekday = (now.getDay() + day + 7) % 7;
    const name: Day = weekday === 0 ? 'sunday' : weekday === 6 ? 'saturday' : 'mondayFriday';
    const [from, to] = [schedule?.[`${name}Start`], schedule?.[`${name}End`]];
    if (!from || !to) return false;

    const start = timeOn(now, day, from);
    const end = timeOn(now, day, to);
    const isAllDay = start.getTime() === end.getTime() && start.getHours() + start.getMinutes() === 0;
    const close = end < start || isAllDay ? timeOn(now, day + 1, to) : end;
    return start <= now && now <= close;
  }
}
