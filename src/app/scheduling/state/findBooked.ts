import dayjs from 'dayjs';
import { type Ask, type MutationData, type QueryData, query } from '~/app/core/graphql';

/** What tells a booking from others, since a lost answer brings no id. */
interface WantedBooking {
  serviceId: string | number;
  storeId: string | number;
  date: string;
  people: readonly { name: string; hour: string }[];
}

type Answer = MutationData<'save-scheduling'>;

const accepted: Answer = { saveScheduling: { success: true, message: null } };

const futureBookings = () => ({ futureSchedules: true, timezoneOffset: dayjs().utcOffset() });

/** Whether each of these people has their hour among the customer's bookings. */
function isAmong(
  { listUserSchedules: { scheduledServices } }: QueryData<'list-user-schedules'>,
  { serviceId, storeId, date, people }: WantedBooking,
): boolean {
  const there = scheduledServices.filter(
    ({ service, subsidiary, scheduleDate }) =>
      service?.id === String(serviceId) && subsidiary?.id === String(storeId) && scheduleDate === date,
  );
  return people.every(({ name, hour }) =>
    there.some(
      ({ scheduleCustomerName, scheduleHour, scheduleHourMulti }) =>
        scheduleCustomerName === name && (scheduleHourMulti ?? scheduleHour) === hour,
    ),
  );
}

/** Finds out whether a booking was made whose answer got lost. */
export const findBooked =
  (wanted: WantedBooking) =>
  async (ask: Ask): Promise<Answer | undefined> =>
    isAmong(await ask('list-user-schedules', futureBookings()), wanted) ? accepted : undefined;

/**
 * Phones and browsers send by themselves once more what got no answer. Then the second one is refused, since the first
 * has taken the hours.
 */
export async function checkRefusal(answer: Answer, wanted: WantedBooking): Promise<Answer> {
  if (answer.saveScheduling?.success !== false) return answer;
  const bookings = await query('list-user-schedules', futureBookings(), { fetchPolicy: 'no-cache' });
  return bookings && isAmong(bookings, wanted) ? accepted : answer;
}
