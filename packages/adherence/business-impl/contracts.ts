export { addRenewals } from './src/doses/addRenewals';
export {
  addDays,
  type CalendarDay,
  daysBetween,
  readClock,
  toCalendarDay,
  todayInBrazil,
} from './src/doses/calendarDay';
export {
  type DosePlan,
  findNextDose,
  isDoseDay,
  type NextDose,
  waitText,
  weekDays,
} from './src/doses/nextDose';

export interface AdherenceController {
  /** Opens the programme; `from` names the place that the customer comes from. */
  navigate(from: string): void;
  /** The same, by way of the invitation for a customer who hasn't joined. */
  start(from: string): void;
}

declare module '@zq-bc/ports' {
  interface Routes {
    'adherence/home-adherence': undefined;
  }

  interface Registrations {
    AdherenceController: AdherenceController;
  }
}
