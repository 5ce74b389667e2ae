import type { ScheduleSlot } from '../../state/records';

/** Takes an hour back, or adds it. A full list gives up the hour that was picked last. */
export function addToSlot(
  picked: readonly ScheduleSlot[],
  slot: ScheduleSlot,
  numberOfSchedule: number,
): readonly ScheduleSlot[] {
  const others = picked.filter(({ hour }) => hour !== slot.hour);
  if (others.length < picked.length) return others;
  return [...picked.slice(0, numberOfSchedule - 1), slot];
}
