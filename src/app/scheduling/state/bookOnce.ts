import {
  AlreadyBookedError,
  BookingGuard,
  timezoneOffset,
  type WantedBooking,
} from '@zq-bc-healthhub/business-impl/contracts';
import { Container } from '~/app/core/container';
import { dataOf, type MutationData, query, RequestFailure } from '~/app/core/graphql';
import { LocalDataSource } from '~/app/core/storage';

type Answer = MutationData<'save-scheduling'>;

export interface BookingHooks {
  onSuccess: (answer: Answer) => unknown;
  onError: (error: RequestFailure | AlreadyBookedError) => unknown;
}

/** What the booking's mutation is sent with: its page tells of a failure. */
interface SendOptions {
  isQuiet: true;
  whenLost: () => Promise<Answer | undefined>;
}

async function readBookings() {
  const futureBookings = { futureSchedules: true, timezoneOffset: timezoneOffset() };
  const answer = await query('list-user-schedules', futureBookings, {
    fetchPolicy: 'no-cache',
    isQuiet: true,
  });
  return dataOf(answer).listUserSchedules.scheduledServices;
}

export function createBookingGuard(): BookingGuard {
  const storage = Container.get(LocalDataSource);
  return new BookingGuard(readBookings, {
    read: () => storage.get('booking-inDoubt'),
    keep: booking => storage.set('booking-inDoubt', booking),
  });
}

/** Books what is wanted, and tells one of the hooks how it ended. */
export async function bookOnce(
  guard: BookingGuard,
  wanted: WantedBooking,
  send: (options: SendOptions) => Promise<Answer>,
  { onSuccess, onError }: BookingHooks,
): Promise<void> {
  const made: Answer = { saveScheduling: { success: true, message: null } };
  const booked = guard.book(wanted, async isMade => {
    const whenLost = async () => ((await isMade()) ? made : undefined);
    return (await send({ isQuiet: true, whenLost })).saveScheduling;
  });
  const answer = await booked.catch(cause =>
    cause instanceof RequestFailure || cause instanceof AlreadyBookedError
      ? cause
      : new RequestFailure(cause),
  );
  await (answer instanceof Error ? onError(answer) : onSuccess({ saveScheduling: answer }));
}
