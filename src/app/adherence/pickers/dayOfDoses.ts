import type { DoseRow } from '../state/scheduleInfo';

const pad = (part: number) => String(part).padStart(2, '0');

/** "08:05" from "8:5", as the wheels put a time together */
export function toClock(time: string): string {
  const [hour = 0, minute = 0] = time.split(':').map(Number);
  return `${pad(hour)}:${pad(minute)}`;
}

/** The doses of a day that begin at a time and come so many hours apart. Without doses known before, each is one. */
export function dayOfDoses(
  start: string,
  intervalOfHours: number,
  doses: readonly (string | undefined)[] = [],
): DoseRow[] {
  const [hour = 0, minute = 0] = start.split(':').map(Number);
  return Array.from({ length: Math.floor(24 / intervalOfHours) }, (_, index) => ({
    time: `${pad((hour + index * intervalOfHours) % 24)}:${pad(minute)}`,
    dose: doses[index] || '1',
  }));
}
