import type { TopBarOptions } from '~/app/core/page';
import type {
  MultiScheduleRequest,
  ScheduleDayToSchedule,
  ScheduleEntryParams,
  ScheduleSlot,
  ScheduleStore,
  SchedulingResult,
} from '../state/records';

/** What each step of a booking for several people adds to what it was opened with. */
export interface ChosenService extends ScheduleEntryParams {
  topBar?: TopBarOptions;
  service: string;
  /** Its name in the form that analytics take */
  serviceName: string;
  maxMulti: number;
}

export interface ChosenNumber extends ChosenService {
  numberOfSchedule: number;
}

export interface ChosenDay extends ChosenNumber {
  dateSelected: ScheduleDayToSchedule;
}

export interface ChosenHours extends ChosenDay {
  storeId: string;
  /** To show at the end */
  store?: ScheduleStore;
  slots: readonly ScheduleSlot[];
}

export type ScheduledPerson = Exclude<MultiScheduleRequest['schedules'], readonly unknown[]>;
export type ResponsiblePerson = MultiScheduleRequest['infoPersonResponsible'];

export interface EnteredPeople extends ChosenHours {
  schedules: ScheduledPerson[];
  infoPersonResponsible: ResponsiblePerson;
}

export interface AnsweredBooking extends EnteredPeople {
  saveScheduling?: SchedulingResult;
}
