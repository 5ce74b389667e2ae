import type { ChosenHours, ResponsiblePerson, ScheduledPerson } from '../MultiBookingParams';

/** Who comes at one of the hours. */
export interface SchedulePerson extends ResponsiblePerson {
  /** Stands for the whole booking. */
  responsible: boolean;
  /** Filled in from the customer's own data; never sent */
  useUserLogginData: boolean;
  hour: string;
  mainHour: string;
}

interface PeopleParams {
  onAddUser: (users: readonly SchedulePerson[]) => void;
  users: readonly SchedulePerson[];
}

/** The data of the person for one hour */
interface PersonFormParams extends PeopleParams {
  hour: string;
  mainHour: string;
  numberSchedule: number;
  responsibleForm?: false;
}

/** The data of somebody else who stands for the booking */
interface ResponsibleFormParams extends PeopleParams, ChosenHours {
  schedules: ScheduledPerson[];
  responsibleForm: true;
  serviceTitle?: string;
}

export type ScheduleUserFormParams = PersonFormParams | ResponsibleFormParams;
