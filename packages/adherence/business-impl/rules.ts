import { clock, SeenRecord } from '@zq-bc/ports';
import type { CalendarDay } from './src/doses/calendarDay';
import { toText } from './src/doses/isSamePlan';
import type { ReminderRecord } from './src/repositories/toScheduleInfo';

export { addRenewals } from './src/doses/addRenewals';
export { addDays, daysBetween, readClock, toCalendarDay } from './src/doses/calendarDay';
export { doseTexts, noDoseLeft, planDoses, toDoses } from './src/doses/DosesToRing';
export { isSamePlan } from './src/doses/isSamePlan';
export { findNextDay, findNextDose, isDoseAt, isDoseDay, waitText } from './src/doses/nextDose';
export { spreadTimes } from './src/doses/spreadTimes';
export { type ReminderRecord, toRecord } from './src/repositories/toScheduleInfo';

/** On which days a medicine is taken, as a reminder's form holds it. What isn't chosen yet is empty. */
export interface DayChoice {
  /** "RECURRENT", "ALTERNATED" or "CUSTOM" */
  pattern: string;
  daysInterval: string;
  weekDays: string[];
  /** Whether the treatment has an end. */
  hasEnd?: boolean;
  start: CalendarDay;
  end: CalendarDay;
  /** When to buy the medicine again, for who wants to be reminded of it. */
  rebuy?: { date: CalendarDay; frequency: string };
}

export const endsBeforeStart = ({ hasEnd, start, end }: DayChoice): boolean =>
  Boolean(hasEnd && end && end < start);

/** Whether the form says on which days, for how long, and when to buy again. */
export function areDaysReady(choice: DayChoice): boolean {
  const { pattern, daysInterval, weekDays, hasEnd, end, rebuy } = choice;
  if (!pattern || hasEnd === undefined || endsBeforeStart(choice)) return false;
  if (pattern === 'ALTERNATED' && !daysInterval) return false;
  if (pattern === 'CUSTOM' && weekDays.length === 0) return false;
  if (hasEnd && !end) return false;
  return !rebuy || Boolean(rebuy.date && rebuy.frequency);
}

/**
 * What holds of the choice: nothing that belongs to another pattern or duration. A start that the customer doesn't see puts
 * nothing off, nor does it lie before a new reminder.
 */
export function settleDays(choice: DayChoice, today: CalendarDay, isNew: boolean): DayChoice {
  const { pattern, daysInterval, weekDays, hasEnd, start, end } = choice;
  const isHidden = !hasEnd && (isNew || start > today);
  return {
    ...choice,
    daysInterval: pattern === 'ALTERNATED' ? daysInterval : '',
    weekDays: pattern === 'CUSTOM' ? weekDays : [],
    start: isHidden || !start ? today : start,
    end: hasEnd ? end : '',
  };
}

const dayOf = (text?: string | null): CalendarDay => text?.slice(0, 'YYYY-MM-DD'.length) ?? '';

/** Its doses, and when to buy the medicine again. What the form hides, or leaves out, makes no difference. */
function partsOf(record: ReminderRecord): [doses: string, rebuy: string] {
  const end = dayOf(record.end_date);
  const choice = {
    pattern: record.type,
    daysInterval: String(record.days_interval ?? ''),
    weekDays: [...(record.schedule_week_days_info ?? [])].sort(),
    hasEnd: end !== '',
    start: dayOf(record.start_date),
    end,
  };
  const days = JSON.stringify(settleDays(choice, clock.today(), false));
  const rebuyDay = dayOf(record.repurchase_date);
  return [
    `${toText(record)} ${Boolean(record.is_fixed_time)} ${days}`,
    rebuyDay && `${rebuyDay} ${record.repurchase_frequency_type ?? ''}`,
  ];
}

/** What the customer knows of a reminder whose form is open: half of it here and half of it there would make a wrong dose. */
export type SeenReminder = SeenRecord<ReminderRecord>;
export const seeReminder = (opened: ReminderRecord): SeenReminder => new SeenRecord(opened, partsOf);
