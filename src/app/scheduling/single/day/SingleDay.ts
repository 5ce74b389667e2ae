import type { QueryData } from '~/app/core/graphql';

export type SingleDay = NonNullable<
  QueryData<'list-available-schedules-v2'>['listAvailableSchedulesV2']
>[number];
export type HourEntry = NonNullable<SingleDay['timeSchedule']>[number];
