import { InDoubtError } from '@zq-bc/ports';
import { BookingDoubt, isBooked, type WantedBooking } from '@zq-bc-healthhub/business-impl/contracts';
import dayjs from 'dayjs';
import { type Ask, type Hooks, type MutationData, query, RequestFailure, rethrow } from '~/app/core/graphql';

type Answer = MutationData<'save-scheduling'>;

export interface BookingHooks {
  onSuccess: (answer: Answer) => unknown;
  onError: NonNullable<Hooks<unknown>['onError']>;
}

/** Sends the booking; gives nothing when that failed. */
type Send = (options: {
  onError: BookingHooks['onError'];
  whenLost: (ask: Ask) => Promise<Answer | undefined>;
}) => Promise<Answer | undefined>;

const accepted: Answer = { saveScheduling: { success: true, message: null } };
const refuse = (message: string): Answer => ({ saveScheduling: { success: false, message } });

const futureBookings = () => ({ futureSchedules: true, timezoneOffset: dayjs().utcOffset() });

async function readBookings() {
  const answer = await query('list-user-schedules', futureBookings(), {
    fetchPolicy: 'no-cache',
    isQuiet: true,
  });
  return answer.error ? rethrow(answer.error) : answer.data.listUserSchedules.scheduledServices;
}

export const createBookingDoubt = () => new BookingDoubt(readBookings);

/** Books what is wanted, however often its answer gets lost. */
export async function bookOnce(
  doubt: BookingDoubt,
  wanted: WantedBooking,
  send: Send,
  { onSuccess, onError }: BookingHooks,
): Promise<void> {
  const earlier = await doubt.isMade(wanted).catch((cause: Error) => cause);
  if (earlier instanceof InDoubtError) {
    await onError(new RequestFailure(earlier));
    return;
  }
  if (earlier) {
    await onSuccess(earlier === true ? accepted : refuse(earlier.message));
    return;
  }
  const answer = await send({
    onError(failure) {
      if (failure.isInDoubt) doubt.keep(wanted);
      return onError(failure);
    },
    async whenLost(ask) {
      const { listUserSchedules } = await ask('list-user-schedules', futureBookings());
      return isBooked(wanted, listUserSchedules.scheduledServices) ? accepted : undefined;
    },
  });
  if (answer) await onSuccess(await checkRefusal(answer, wanted, doubt));
}

/**
 * Phones and browsers send by themselves once more what got no answer. Then the second one is refused, since the first
 * has taken the hours.
 */
async function checkRefusal(answer: Answer, wanted: WantedBooking, doubt: BookingDoubt): Promise<Answer> {
  if (answer.saveScheduling?.success !== false) return answer;
  doubt.keep(wanted);
  const isMade = await doubt.settle().catch(() => false);
  return isMade ? accepted : answer;
}
