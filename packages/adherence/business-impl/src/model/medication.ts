import { clock } from '@zq-bc/ports';
import { toCalendarDay } from '../doses/calendarDay';
import type { Dose } from '../doses/DosesToRing';
import { type DosePlan, findNextDose, type NextDose } from '../doses/nextDose';
import type { Reminder, Schedule } from './reminder';

/** A medicine that the customer follows in the programme. */
export interface Medication {
  /** Which medicine of this customer it is. */
  id: string;
  name: string;
  dosage: string;
  code: string;
  activeIngredientIds: string[];
}

/** When a medicine is taken, for those who work out its doses. */
export function toPlan(reminder: Reminder, now = clock.now()): DosePlan<Schedule> {
  const { startDate, endDate, frequency, frequencyType: type, weekDays, schedules } = reminder;
  return {
    type,
    startDate: toCalendarDay(startDate ?? now),
    endDate: endDate && toCalendarDay(endDate),
    daysInterval: Number(frequency) || null,
    weekDays,
    times: schedules.map(schedule => ({ time: schedule.time, dose: schedule })),
  };
}

/** A medicine with the reminder of its doses. */
export class MedicationTreatment implements Medication {
  constructor(
    readonly id: string,
    readonly name: string,
    readonly dosage: string,
    readonly code: string,
    readonly activeIngredientIds: string[],
    readonly reminder?: Reminder,
  ) {}

  /** The dose that comes next, with its moment. */
  findNextDose(now = clock.now()): NextDose<Schedule> | undefined {
    return this.reminder && findNextDose(toPlan(this.reminder, now), now);
  }

  findNextSchedule(now?: Date): Schedule | undefined {
    return this.findNextDose(now)?.dose;
  }
}

/** A condition or reason with the medicines that are taken for it. "Outros" takes in the rest. */
export interface Treatment<Medications = MedicationTreatment[]> {
  id: string;
  name: string;
  medications: Medications;
}

/** One medicine with what it is taken for. */
export type TreatmentDetails = Treatment<MedicationTreatment>;

/** What a medicine may be taken for. */
export interface MedicationReason {
  id: string;
  name: string;
}

/** A medicine to choose from, of the last purchases or found by a search. */
export interface MedicationRegisterDTO extends Medication {
  activeIngredient: string;
  brand: string;
  /** Whether the programme takes it. */
  adherence?: boolean;
}

export interface Metadata {
  limit: number;
  offset: number;
  totalCount: number;
  pages: number;
}

export interface TreatmentsPage {
  treatments: Treatment[];
  total_member_medication: number;
  metadata: Metadata;
}

/** A notice that rings on the phone, at a moment in milliseconds. */
export interface AdherenceNotification {
  title: string;
  body: string;
  timestamp: number;
}

/** What is to be taken next, by what it is taken for. */
export interface NextTreatments {
  active_medications: number;
  is_first_medication: boolean;
  treatments: Treatment[];
}

/** The next treatments with all doses to come, and the notices that the phone shows for them. */
export interface NextDoses extends NextTreatments {
  notifications: AdherenceNotification[];
  doses: Dose[];
}
