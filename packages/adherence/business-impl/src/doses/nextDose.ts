import { clock } from '@zq-bc/ports';
import dayjs from 'dayjs';
import portuguese from 'dayjs/locale/pt-br';
import relativeTime from 'dayjs/plugin/relativeTime';
import { addDays, type CalendarDay, daysBetween, readClock, toCalendarDay, weekDayOf } from './calendarDay';

dayjs.extend(relativeTime);

/** The days of the week as the back end names them. */
const weekDays = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'];
/** As `Interval.setAllDays` writes them. */
const shortNames = ['dom', 'seg', 'ter', 'qua', 'qui', 'sex', 'sab'];

/** When a medicine is taken. */
export interface DosePlan<Dose> {
  /** "RECURRENT": every day; "ALTERNATED": every so many days; "CUSTOM": on days of the week */
  type: string;
  startDate: CalendarDay;
  endDate?: CalendarDay | null;
  daysInterval?: number | null;
  /** None sets no limit. */
  weekDays: readonly string[];
  times: readonly { time: string; dose: Dose }[];
}

export function isDoseDay(plan: DosePlan<unknown>, day: CalendarDay): boolean {
  const { type, startDate, endDate, daysInterval } = plan;
  if (day < startDate || (endDate && day > endDate)) return false;
  if (type === 'CUSTOM') {
    const names = [weekDays, shortNames].map(list => list[weekDayOf(day)]);
    return plan.weekDays.length === 0 || plan.weekDays.some(name => names.includes(name));
  }
  return type !== 'ALTERNATED' || daysBetween(startDate, day) % (daysInterval || 1) === 0;
}

export interface NextDose<Dose> {
  at: Date;
  time: string;
  dose: Dose;
}

/** A day's doses that are still to come, the earliest first. What is due this very minute has come already. */
export function findNextDoses<Dose>(plan: DosePlan<Dose>, day: CalendarDay, now: Date): NextDose<Dose>[] {
  const doses = isDoseDay(plan, day) ? plan.times : [];
  return doses
    .flatMap(dose => {
      const at = readClock(`${day} ${dose.time}`);
      return at && at > now ? { ...dose, at } : [];
    })
    .sort((one, other) => one.at.getTime() - other.at.getTime());
}

/** Whether a dose is planned for this very minute. */
export const isDoseAt = (plan: DosePlan<unknown>, at: Date): boolean =>
  findNextDoses(plan, toCalendarDay(at), new Date(0)).some(dose => dose.at.getTime() === at.getTime());

/** The dose that comes next, if there is one left. */
export function findNextDose<Dose>(plan: DosePlan<Dose>, now = clock.now()): NextDose<Dose> | undefined {
  const today = toCalendarDay(now);
  const hasBegun = plan.startDate <= today;
  const first = hasBegun ? today : plan.startDate;
  const longestWait = Math.max(weekDays.length, plan.daysInterval ?? 0);
  for (let wait = 0; wait <= longestWait; wait += 1) {
    const [next] = findNextDoses(plan, addDays(first, wait), now);
    if (next) return next;
  }
  return undefined;
}

/** The day of the next dose. While its times aren't known, any hour will do. */
export function findNextDay(plan: DosePlan<unknown>): CalendarDay | undefined {
  const times = plan.times.length > 0 ? plan.times : [{ time: '23:59', dose: undefined }];
  const next = findNextDose({ ...plan, times });
  return next && toCalendarDay(next.at);
}

/** How long it is until then: "2 horas". */
export const waitText = (until: Date, now = clock.now()): string =>
  dayjs(until).locale(portuguese).from(now, true);
