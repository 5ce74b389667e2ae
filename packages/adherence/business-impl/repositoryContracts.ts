/*
 * Sets out, as types alone, what can be asked of the programme's data: enrolment, treatments,
 * reminders and caregivers. Nothing here exists at run time, so the compiler alone holds an
 * implementation to these shapes. Every method returns a promise, and one that resolves to void
 * can tell of a failure only by rejecting. Some methods take the whole User and others just the
 * cpf, so the two aren't interchangeable.
 */
import type { User } from '@zq-bc-account/business-impl/contracts';
import type { ReminderOptions } from './controllerContracts';
import type {
  CaregiverInvite,
  CaregiverLinkInput,
  CaregiverList,
  CaregiverMember,
  Caregivers,
  Medication,
  MedicationReason,
  MedicationRegisterDTO,
  NextDoses,
  Reminder,
  RepurchaseInfo,
  Timetable,
  Treatment,
  TreatmentDetails,
  TreatmentsPage,
} from './src/model';

export interface OptinRepository {
  register(user: User): Promise<void>;
  /**
   * A missing status may come as null or as undefined, so callers have to allow for both.
   */
  getAdherenceUserStatus(user: User): Promise<string | null | undefined>;
  /** Whether the programme covers the customer's city. */
  isUserEligible(user: User): Promise<boolean>;
  isUserRegistered(user: User): Promise<boolean>;
}

export interface TreatmentRepository {
  search(query: string, user: User): Promise<MedicationRegisterDTO[]>;
  getReasons(offset: number): Promise<MedicationReason[]>;
  getTreatments(cpf: string): Promise<Treatment[]>;
  getTreatmentsPaginated(cpf: string, offset?: number, limit?: number): Promise<TreatmentsPage>;
  getNextTreatments(cpf: string): Promise<NextDoses>;
  getReasonsByQuery(query: string, page?: number): Promise<{ items: MedicationReason[]; hasMore: boolean }>;
  getLastPurchases(user: User): Promise<MedicationRegisterDTO[]>;
  /**
   * Without a reasonId the medicine is saved with no reason given.
   */
  save(user: User, medication: MedicationRegisterDTO, reasonId?: string): Promise<Medication>;
  remove(medicationId: string, user: User): Promise<void>;
  getTreatment(medicationId: string, cpf: string): Promise<TreatmentDetails>;
  removeReminder(scheduleId: string, user: User): Promise<void>;
  removeRepurchase(medicationId: string, user: User): Promise<void>;
  /**
   * The reason comes before the medicine. Both are plain strings, so swapped arguments still
   * compile.
   */
  update(reasonId: string, medicationId: string, user: User): Promise<void>;
  /** Saves a reminder that was gathered step by step, and gives its id. */
  saveReminder(
    treatmentId: string,
    medication: Medication,
    timetable: Timetable,
    typeOfInterval: string,
    user: User,
  ): Promise<string>;
}

export interface ReminderRepository extends ReminderOptions {
  /** Gives the reminder's id. */
  create(
    treatmentId: string | undefined,
    medicationId: string,
    reminder: Reminder,
    user: User,
  ): Promise<string>;
  /**
   * Takes no medicationId, unlike create, so the reminder itself has to tell which one is changed.
   */
  update(treatmentId: string | undefined, reminder: Reminder, user: User): Promise<void>;
}

export interface CaregiverRepository {
  listAll(cpf: string): Promise<{ caregivers: CaregiverList[] }>;
  listCaregiverMembers(cpf: string): Promise<{ caregivers: CaregiverMember[] }>;
  getCaregivers(cpf: string): Promise<Caregivers>;
  create(data: { cpf: string; name: string } & CaregiverInvite): Promise<void>;
  update(
    data: { cpf: string; name: string; member_caregiver_id: number | string } & CaregiverInvite,
  ): Promise<void>;
  createMultipleRepurchase(data: { cpf: string; repurchases_info: RepurchaseInfo[] }): Promise<void>;
  /**
   * This and the two removals below take the same input, so only the method's name tells which
   * side acts.
   */
  resendCaregiverToken(link: CaregiverLinkInput): Promise<void>;
  memberRemoveCaregiver(link: CaregiverLinkInput): Promise<void>;
  caregiverRemoveMember(link: CaregiverLinkInput): Promise<void>;
}
