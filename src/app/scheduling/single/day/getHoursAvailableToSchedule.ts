import { clock } from '@zq-bc/ports';
import type { QueryData } from '~/app/core/graphql';

export type SingleDay = NonNullable<
  QueryData<'list-available-schedules-v2'>['listAvailableSchedulesV2']
>[number];
export type HourEntry = NonNullable<SingleDay['timeSchedule']>[number];

/** The hours of a day. Those that are over are no longer free, whatever the back end says. */
export function getHoursAvailableToSchedule(
  days: readonly SingleDay[] | undefined,
  day: string,
  now = clock.now(),
): HourEntry[] {
  const hours = days?.find(({ date }) => date === day)?.timeSchedule ?? [];
  return hours.map(entry => ({
    ...entry,
    // Without an offset this is the phone's own time.
    available: entry.available && new Date(`${day}T${entry.hour}`) > now,
  }));
}
