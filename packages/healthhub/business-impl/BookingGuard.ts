import { CustomerError, formatDateTimeToCard, InDoubtError } from '@zq-bc/ports';
import { type Booking, isBooked, isSameName, type WantedBooking } from './rules';

/** A refusal says why in its message. */
interface BookingResult {
  success: boolean;
  message: string | null;
}

/** Sends a booking. `isMade` finds out whether it was made when its answer got lost. */
type SendBooking = (isMade: () => Promise<boolean>) => Promise<BookingResult | null | undefined>;

const accepted: BookingResult = { success: true, message: null };
const refused: BookingResult = { success: false, message: null };

const isSame = (one: WantedBooking, other: WantedBooking) => JSON.stringify(one) === JSON.stringify(other);

/** Whether both are the same service for the same person, whenever and wherever that is. */
const isAnotherTry = (one: WantedBooking, other: WantedBooking) =>
  String(one.serviceId) === String(other.serviceId) &&
  one.people.some(({ name }) => other.people.some(person => isSameName(person.name, name)));

/** The booking before, of which nobody could say so, was made. Another one would book the same once more. */
export class AlreadyBookedError extends CustomerError {
  override name = 'AlreadyBookedError';

  constructor({ date, people }: WantedBooking) {
    const moment = formatDateTimeToCard(date, people.map(({ hour }) => hour).join(', '));
    super(`Seu agendamento já estava feito: ${moment}. Se prefere outro horário, cancele esse antes.`);
  }
}

const isInDoubt = (failure: unknown) =>
  [failure, (failure as Error).cause].some(cause => cause instanceof InDoubtError);

/** What the page of the booking says as long as it isn't known whether it was made, and when it wasn't */
export const bookingNotices = {
  inDoubt:
    'A conexão caiu antes da resposta, e ainda não sabemos se o agendamento foi feito. Toque em Continuar para conferir: nada é agendado duas vezes.',
  notMade: 'O agendamento não foi feito. Toque em Continuar para tentar de novo.',
  hourGone: 'O horário escolhido não está mais livre. Escolha outro.',
};

/** Keeps a customer's booking on the phone from before it is sent until it is known what became of it. */
interface BookingMemory {
  read(): Promise<WantedBooking | null | undefined>;
  /** `null` when there is nothing left to remember */
  keep(booking: WantedBooking | null): Promise<unknown>;
}

/** Sees to it that what a customer books is booked once, however many answers get lost. */
export class BookingGuard {
  /** Nobody could say whether this one was made. The next one waits until that is known. */
  private inDoubt?: WantedBooking;
  /** What the customer last asked for. That is what they are told of. */
  private wanted?: WantedBooking;

  constructor(
    private readonly readBookings: () => Promise<readonly Booking[]>,
    private readonly memory: BookingMemory,
  ) {}

  /**
   * Fails when the booking could not be sent, while nobody can say what became of it or of the one before, and when that
   * one turns out to be made.
   */
  async book(wanted: WantedBooking, send: SendBooking): Promise<BookingResult> {
    this.wanted = wanted;
    // The app may have been closed before the last one's answer was there.
    this.inDoubt ??= (await this.memory.read()) ?? undefined;
    if (await this.settle()) return accepted;
    await this.keep(wanted);
    const answer = await send(async () => isBooked(wanted, await this.readBookings())).catch(
      async failure => {
        if (isInDoubt(failure)) this.inDoubt = wanted;
        else await this.keep(null);
        throw failure;
      },
    );
    if (answer?.success) {
      await this.keep(null);
      return answer;
    }
    // Phones and browsers send by themselves once more what got no answer. Then the second one is refused, since the
    // first has taken the hours.
    this.inDoubt = wanted;
    // biome-ignore lint/plugin: then the refusal is told, and the next booking asks again
    const isMade = await this.settle().catch(() => false);
    return isMade ? accepted : (answer ?? refused);
  }

  /**
   * Whether the booking that was last asked for was made, when one is in doubt. Fails while nobody can be asked, and when
   * the one in doubt was made and is another try of the same.
   */
  async settle(): Promise<boolean | undefined> {
    const { inDoubt, wanted } = this;
    if (!inDoubt || !wanted) return undefined;
    const bookings = await this.readBookings().catch(cause => {
      throw new InDoubtError({ cause });
    });
    if (this.inDoubt === inDoubt) {
      this.inDoubt = undefined;
      await this.keep(null);
    }
    if (!isBooked(inDoubt, bookings)) return false;
    if (isSame(inDoubt, wanted)) return true;
    if (isAnotherTry(inDoubt, wanted)) throw new AlreadyBookedError(inDoubt);
    return false;
  }

  private async keep(booking: WantedBooking | null): Promise<void> {
    try {
      await this.memory.keep(booking);
    } catch {
      // A phone whose memory is full books all the same.
    }
  }

  /** Another customer is here; what the phone remembers has gone with the last one. */
  forget(): void {
    this.inDoubt = undefined;
    this.wanted = undefined;
  }
}
