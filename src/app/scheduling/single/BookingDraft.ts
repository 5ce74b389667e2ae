import { CustomerContainer } from '~/app/core/customerState';
import type { ResponsiblePerson } from '../multi/MultiBookingParams';
import type { SchedulePerson } from '../multi/people/ScheduleUserFormParams';

export interface TypedPerson {
  name: string;
  cpf: string;
  email: string;
  phone: string;
}

interface BookingDraftState {
  forMe?: TypedPerson;
  forOther?: TypedPerson;
  /** Of a booking for several people that was sent: who was to come when, and who stands for it */
  people?: readonly SchedulePerson[];
  responsible?: ResponsiblePerson;
  /** How often the booking was refused. Each time the hours have changed. */
  refusals: number;
}

const keyOf = (forMe: boolean) => (forMe ? 'forMe' : 'forOther');

/** What outlives the pages of a booking, so that nobody types it again after choosing another hour. */
export class BookingDraft extends CustomerContainer<BookingDraftState> {
  state: BookingDraftState = { refusals: 0 };

  personFor(forMe: boolean): TypedPerson | undefined {
    return this.state[keyOf(forMe)];
  }

  keepPerson(forMe: boolean, person: TypedPerson): void {
    this.setState({ [keyOf(forMe)]: person });
  }

  keepPeople(people: readonly SchedulePerson[], responsible: ResponsiblePerson): void {
    this.setState({ people, responsible });
  }

  handleRefusal(): void {
    this.setState(({ refusals }) => ({ refusals: refusals + 1 }));
  }

  /** Another booking begins. */
  clear(): void {
    this.resetState();
  }
}
