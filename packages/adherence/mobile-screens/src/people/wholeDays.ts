import { clock } from '@zq-bc/ports';
import type { CalendarDay } from '@zq-bc-adherence/business-impl/contracts';
import { daysBetween, readClock, toCalendarDay } from '@zq-bc-adherence/business-impl/rules';

const DAY = 86_400_000;

/** Whole days until a day begins here: tomorrow is less than one away. Days that are over count below zero. */
export function daysUntil(day: CalendarDay): number {
  const start = readClock(`${day} 00:00`)?.getTime() ?? Date.now();
  return Math.trunc((start - Date.now()) / DAY);
}

/** For how long something has been so, in days of the calendar. */
export function sinceText(moment: string): string {
  const days = daysBetween(toCalendarDay(new Date(moment)), clock.today());
  if (days < 1) return 'desde hoje';
  return days === 1 ? 'há 1 dia' : `há ${days} dias`;
}
