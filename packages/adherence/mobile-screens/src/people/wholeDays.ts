import { type CalendarDay, readClock } from '@zq-bc-adherence/business-impl/contracts';

const DAY = 86_400_000;

/** Whole days until a day begins here: tomorrow is less than one away. Days that are over count below zero. */
export function daysUntil(day: CalendarDay): number {
  const start = readClock(`${day} 00:00`)?.getTime() ?? Date.now();
  return Math.trunc((start - Date.now()) / DAY);
}

/** Whole days that have passed since a moment. */
export const daysSince = (moment: string): number =>
  Math.max(0, Math.trunc((Date.now() - Date.parse(moment)) / DAY));
