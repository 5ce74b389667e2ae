import { spreadTimes } from '@zq-bc-adherence/business-impl/rules';
import type { DoseRow } from '../state/scheduleInfo';

/** "08:05" from "8:5", as the wheels put a time together */
export const toClock = (time: string): string => spreadTimes(time, 1).join();

/** The doses of a day that begin at a time and come so many hours apart. Without doses known before, each is one. */
export const dayOfDoses = (
  start: string,
  intervalOfHours: number,
  doses: readonly (string | undefined)[] = [],
): DoseRow[] =>
  spreadTimes(start, Math.round(24 / intervalOfHours)).map((time, index) => ({
    time,
    dose: doses[index] || '1',
  }));
