import type { Followed } from '@zq-bc/ports';
import type { SeenReminder } from './rules';
import type { AdherenceEvents } from './src/analytics/adherenceEvents';
import type {
  AdherenceNotification,
  CaregiverChange,
  CaregiverInvite,
  CaregiverLinkInput,
  CaregiverList,
  CaregiverState,
  Caregivers,
  ChangeTreatmentReasonState,
  Contact,
  HomeAdherenceState,
  Medication,
  MedicationRegisterDTO,
  MedicationTreatment,
  OnboardingInformation,
  OptOutState,
  OtpState,
  Patient,
  PatientListState,
  RegisterMedicationState,
  RegulationState,
  Reminder,
  ReminderOption,
  ReminderState,
  RepurchaseFrequency,
  RepurchaseInfo,
  Schedule,
  Treatment,
  TreatmentDetailState,
  TreatmentListState,
  TreatmentReasonState,
  TreatmentState,
} from './src/model';

/** Has a state to follow, with `useControllerState`, or by a single observer. */
interface Told<State> extends Followed<State> {
  subscribeState(observer: (state: State) => void): void;
  unsubscribeState(): void;
}

/** The ways into the programme. */
export interface AdherenceController {
  /** Opens the programme; `from` names the place that the customer comes from. */
  navigate(from: string): Promise<void>;
  /**
   * The same, by way of the introduction for a customer who hasn't joined, unless nobody waits for it by then. A link
   * ("deeplink") may name its screen.
   */
  start(from: string, route?: AdherenceLink, isAwaited?: () => boolean): Promise<void>;
}

/** The screens that need nothing to be opened with. */
export type AdherenceLink =
  | 'adherence/home-adherence'
  | 'adherence/home-contacts'
  | 'adherence/home-pharmaceutical-support'
  | 'adherence/oneclick-zolt'
  | 'adherence/optout'
  | 'adherence/register-reminder'
  | 'adherence/treatment-list-adherence'
  | 'adherence/patient-list-adherence'
  | 'adherence/caregiver-list-adherence'
  | 'adherence/treatment-register'
  | 'adherence/otp-support';

export interface HomeAdherenceController extends Told<HomeAdherenceState> {
  getUsername(): Promise<string>;
  isOptOut(): Promise<boolean>;
  shouldShowOptOut(): Promise<boolean>;
  /** Loads what is to be taken next, and has the phone ring at the doses. */
  loadTratmentList(): Promise<void>;
  /** Has the phone show these beside the doses that it rings for by itself. */
  scheduleNotifications(notifications: AdherenceNotification[]): Promise<void>;
  loadPatientsList(): Promise<void>;
  /** Nothing when it failed, which the state tells. */
  loadCaregivers(): Promise<Caregivers | undefined>;
  goToRegisterTreatment(): void;
  goToReminderRegister(treatmentId: string, medication: Medication): void;
  goToPharmaceuticalSupport(): void;
  goToContacts(): void;
  goToOneClick(): void;
  goToOptOut(): void;
  goToAddMedication(treatmentId: string): void;
  goToOtpScreen(): void;
  goToAllTreatments(): void;
  goToAllPatients(): void;
  goToCaregiverDetail(caregiver: CaregiverList): void;
  goToAddCaregiver(): void;
  goToAllCaregivers(): void;
  /** For a medicine as the home shows it. */
  goToTreatmentDetail(treatment: Treatment, medication: MedicationTreatment): void;
}

export interface OnboardingInformationController {
  getItems(): OnboardingInformation[];
  goToHomeAdhrence(): void;
  goToOtpAdherence(): void;
}

export interface OptinController {
  /**
   * Has the customer join, and opens the programme; with `canNavigateToOtp` where they enter an invitation's code. Fails
   * with a message for them.
   */
  registerOptin(canNavigateToOtp?: boolean): Promise<void>;
  goToHomeAdhrence(): void;
}

export interface OptOutController extends Told<OptOutState> {
  /** Has the customer leave the programme, and opens the app's home. */
  optOut(): Promise<void>;
  goBack(): void;
}

export interface RegulationController extends Told<RegulationState> {
  /** "CALMIQUOR" or "CALMITOV". */
  getFlagName(): string;
  getRegulation(): Promise<void>;
  goBack(): void;
}

export interface ContactController {
  getPhone(): Promise<Contact>;
  getEmail(): Promise<Contact>;
}

export interface PharmaceuticalSupportController {
  /** The number of the support line. */
  getSupport(): Promise<string>;
}

/** Finds medicines, in the last purchases or by a search of two letters or more. */
interface MedicationSearch {
  onLoadLastPurchases(): Promise<void>;
  onSearch(query: string): Promise<void>;
  /** Goes back to the last purchases. */
  onCancelSearch(): Promise<void>;
}

export interface RegisterTreatmentController extends Told<TreatmentState>, MedicationSearch {
  onMedicationSelected(medication: MedicationRegisterDTO): void;
}

export interface RegisterMedicationController extends Told<RegisterMedicationState>, MedicationSearch {
  onMedicationSelected(treatmentId: string, medication?: MedicationRegisterDTO): Promise<void>;
  goToHome(): void;
  goToReminderRegister(treatmentId: string, medication: Medication): void;
}

/** Finds what a medicine is taken for, page by page. */
interface ReasonSearch {
  loadInitialList(): Promise<void>;
  /** The page after the last one that came. */
  loadMore(): Promise<void>;
  /** Nothing happens for fewer than two letters, unless it is forced. */
  search(query: string, force?: boolean): Promise<void>;
  goBack(): void;
  goToHome(): void;
}

export interface TreatmentMotiveController extends Told<TreatmentReasonState>, ReasonSearch {
  /** Without a reason the medicine goes to the others. */
  createTreatment(reasonId: string | undefined, medication?: MedicationRegisterDTO): Promise<void>;
  goToReminderRegister(treatmentId: string | undefined, medication: Medication): void;
}

export interface ChangeTreatmentReasonController extends Told<ChangeTreatmentReasonState>, ReasonSearch {
  updateTreatmentReason(reasonId: string, medicationId?: string): Promise<void>;
}

export interface TreatmentListAdherenceController extends Told<TreatmentListState> {
  loadTratmentList(): Promise<void>;
  /** The page that begins at `offset`. When it fails, the state has all as it was, and the message. */
  loadTratmentListMore(offset: number): Promise<void>;
  loadRefreshList(): Promise<void>;
  goToTreatmentDetail(treatment: Treatment, medication: MedicationTreatment): void;
  goToAddMedication(treatmentId: string): void;
  goToReminderRegister(treatmentId: string, medication: Medication): void;
}

export interface TreatmentDetailController extends Told<TreatmentDetailState> {
  /** The one that `goToEditReminder` belongs to. */
  setSelectedTreatment(treatment: Pick<Treatment, 'id' | 'name'> | null): void;
  getTreatment(medicationId: string): Promise<void>;
  /** This and the next open the home when it is done. */
  removeTreatment(medicationId: string): Promise<void>;
  /** With the medicine's id its repurchase reminder goes too, which may be all that there is. */
  removeReminder(scheduleId?: string | null, medicationId?: string): Promise<void>;
  goToChangeTreatmentReason(medicationId: string): void;
  goToEditReminder(medication: MedicationTreatment): void;
  goToHomeAdherence(): void;
}

/** What the reminders' forms offer. */
export interface ReminderOptions {
  getRunOutReminderOptions(): ReminderOption<RepurchaseFrequency>[];
  getWeekDayFrequencyOptions(): ReminderOption[];
  /** By the number of doses a day. */
  getFixedIntervalOptions(): ReminderOption[];
}

/** Gathers a reminder step by step. */
export interface ReminderController extends Told<ReminderState>, ReminderOptions {
  getInitialSchedule(): Schedule;
  setSelectedMedication(medication: Medication | null): void;
  /** What a reminder is being gathered for. */
  getSelectedMedication(): Medication | null;
  setTreatmentId(id: string | null): void;
  setScheduleType(type: string): void;
  getScheduleType(): string;
  setSchedules(schedules: Schedule[]): void;
  getSchedules(): Schedule[];
  setAllDays(): void;
  setDaysInterval(days: number): void;
  setWeekDays(days: string[]): void;
  setIniDate(date: Date | null): void;
  setEndDate(date: Date | null): void;
  setContinuous(): void;
  setRunOutReminder(enabled: boolean): void;
  setRunOutReminderDate(date: Date | null): void;
  setRunOutReminderFrequency(frequency: string | null): void;
  /** Saves it. "fix-interval" means that the doses are spread evenly. */
  onRegister(typeOfInterval: string): Promise<void>;
  goToHome(): void;
}

export interface RegisterReminderController extends Told<ReminderState>, ReminderOptions {
  /**
   * `repurchaseToRemove`: the medicine whose repurchase reminder was switched off. The phone rings for `medication`. Where its
   * reminders are no longer as they were `seen`, it saves nothing, and gives the medicine as it is now.
   */
  save(
    treatmentId: string | undefined,
    medicationId: string,
    reminder: Reminder,
    repurchaseToRemove?: string | null,
    medication?: Medication,
    seen?: SeenReminder,
  ): Promise<MedicationTreatment | undefined>;
  goToHome(): void;
}

export interface EditReminderController extends Told<ReminderState>, ReminderOptions {
  /** As `save` above does. */
  onSave(
    treatmentId: string | undefined,
    reminder: Reminder,
    repurchaseToRemove?: string | null,
    medication?: Medication,
    seen?: SeenReminder,
  ): Promise<MedicationTreatment | undefined>;
  goBack(): void;
  goToHome(): void;
}

/** Those who look after the customer's medicines, and those whom the customer looks after. Each tells whether it is done. */
export interface CaregiverAdherenceController extends Told<CaregiverState> {
  listAll(): Promise<boolean>;
  listCaregiverMembers(): Promise<boolean>;
  save(invite: CaregiverInvite): Promise<boolean>;
  update(change: CaregiverChange): Promise<boolean>;
  createMultipleRepurchase(repurchases: RepurchaseInfo[]): Promise<boolean>;
  resendCaregiverToken(link: CaregiverLinkInput): Promise<boolean>;
  /** The customer ends it. */
  memberRemoveCaregiver(link: CaregiverLinkInput): Promise<boolean>;
  /** The caregiver ends it. */
  caregiverRemoveMember(link: CaregiverLinkInput): Promise<boolean>;
}

export interface PatientListAdherenceController extends Told<PatientListState> {
  loadPatientList(): Promise<void>;
  goToPatientDetail(patient: Patient): void;
}

export interface OtpController extends Told<OtpState> {
  /** The code came to this phone. */
  verifyToken(phone: string, token: string): Promise<void>;
  goBack(): void;
  goToHome(): void;
}

export interface AnalyticsAdherenceController {
  /** What sends the event; it takes the step, the tab, or whether a caregiver's invitation is still open. */
  getEvent<Group extends keyof AdherenceEvents>(
    group: Group,
    key: AdherenceEvents[Group],
  ): (detail?: string | number | boolean) => Promise<void>;
}
