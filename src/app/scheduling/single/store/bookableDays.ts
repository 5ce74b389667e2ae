import { clock } from '@zq-bc/ports';
import dayjs from 'dayjs';
import type { QueryData } from '~/app/core/graphql';

type BookingWindow = QueryData<'get-max-days-to-schedule'>['getMaxDaysToSchedule'];

const DAY = 'YYYY-MM-DD';

/** The days that can be booked, as texts. Today is one of them until the end of the latest minute. */
export function bookableDays({ maxDaysToSchedule, latestHour }: BookingWindow, now = clock.now()): string[] {
  const time = dayjs(now);
  const isTooLate = time.hour() * 60 + time.minute() > latestHour.hour * 60 + latestHour.minute;
  return Array.from({ length: maxDaysToSchedule }, (_, days) => time.add(days, 'day').format(DAY)).slice(
    isTooLate ? 1 : 0,
  );
}
