import type { Schedule, Treatment } from '../data/treatments.ts';
import { type CalendarDay, dayAfter, daysBetween, toClock } from './calendar.ts';

/** How many doses the app is told, and how far ahead. */
const MOST = 60;
const DAYS = 30;

const weekDays = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'];

function isDoseDay(schedule: Schedule, day: CalendarDay): boolean {
  const { type, startDate, endDate, daysInterval } = schedule;
  if (day < startDate || (endDate && day > endDate)) return false;
  if (type === 'CUSTOM') {
    return schedule.weekDays.includes(weekDays[new Date(day).getUTCDay()] ?? '');
  }
  return type !== 'ALTERNATED' || daysBetween(startDate, day) % (daysInterval || 1) === 0;
}

/** The customer's next doses from now on, the earliest first. */
export function findNextDoses(treatments: Treatment[], moment = Date.now()) {
  const now = toClock(moment);
  const days = Array.from({ length: DAYS }, (_, index) => dayAfter(now.slice(0, 10), index));
  return days
    .flatMap(day =>
      treatments.flatMap(treatment => {
        const { schedule } = treatment;
        if (!schedule || !isDoseDay(schedule, day)) return [];
        return schedule.times.map(time => ({ at: `${day} ${time.time}`, treatment, schedule, time }));
      }),
    )
    .filter(({ at }) => at >= now)
    .sort((one, other) => one.at.localeCompare(other.at))
    .slice(0, MOST);
}
