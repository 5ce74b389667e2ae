import { isBooked, type WantedBooking } from '@zq-bc-healthhub/business-impl/contracts';
import dayjs from 'dayjs';
import { type Ask, type MutationData, type QueryData, queryLoosely } from '~/app/core/graphql';

type Answer = MutationData<'save-scheduling'>;

const accepted: Answer = { saveScheduling: { success: true, message: null } };

const futureBookings = () => ({ futureSchedules: true, timezoneOffset: dayjs().utcOffset() });

const isAmong = ({ listUserSchedules }: QueryData<'list-user-schedules'>, wanted: WantedBooking) =>
  isBooked(wanted, listUserSchedules.scheduledServices);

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
  const bookings = await queryLoosely('list-user-schedules', futureBookings(), { fetchPolicy: 'no-cache' });
  return bookings && isAmong(bookings, wanted) ? accepted : answer;
}
