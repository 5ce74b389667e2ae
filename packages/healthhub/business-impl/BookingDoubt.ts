import { CustomerError, formatDateTimeToCard, InDoubtError } from '@zq-bc/ports';
import { type Booking, isBooked, type WantedBooking } from './rules';

const isSame = (one: WantedBooking, other: WantedBooking) => JSON.stringify(one) === JSON.stringify(other);

/** Whether both are the same service for the same person, whenever and wherever that is. */
const isAnotherTry = (one: WantedBooking, other: WantedBooking) =>
  String(one.serviceId) === String(other.serviceId) &&
  one.people.some(({ name }) => other.people.some(person => person.name === name));

function tellMade({ date, people }: WantedBooking): string {
  const hours = people.map(({ hour }) => hour).join(', ');
  return `O agendamento anterior foi feito: ${formatDateTimeToCard(date, hours)}. Se prefere outro horário, cancele esse antes.`;
}

/**
 * Remembers a booking when nobody could say whether it was made. The next one waits for the answer, or another hour would
 * book the same once more.
 */
export class BookingDoubt {
  private wanted?: WantedBooking;

  constructor(private readonly readBookings: () => Promise<readonly Booking[]>) {}

  keep(wanted: WantedBooking): void {
    this.wanted = wanted;
  }

  forget(): void {
    this.wanted = undefined;
  }

  /** Whether it was made; nothing when there is none. Fails while nobody can be asked. */
  async settle(): Promise<boolean | undefined> {
    const { wanted } = this;
    if (!wanted) return undefined;
    const bookings = await this.readBookings().catch(cause => {
      throw new InDoubtError({ cause });
    });
    if (this.wanted === wanted) this.forget();
    return isBooked(wanted, bookings);
  }

  /** For the next booking: whether this very one was made already. Fails when it would book the same once more. */
  async isMade(next: WantedBooking): Promise<boolean> {
    const { wanted } = this;
    if (!wanted || !(await this.settle())) return false;
    if (isSame(wanted, next)) return true;
    if (isAnotherTry(wanted, next)) throw new CustomerError(tellMade(wanted));
    return false;
  }
}
