import type { Followed } from '@zq-bc/ports';
import type { User } from '@zq-bc-account/business-impl/contracts';
import type { AdherenceEvents } from './src/analytics/adherenceEvents';
import type {
  AcceptedInvite,
  AdherenceNotification,
  AdherenceTermsResponse,
  CaregiverChange,
  CaregiverInvite,
  CaregiverLinkInput,
  CaregiverList,
  CaregiverMember,
  CaregiverState,
  Caregivers,
  ChangeTreatmentReasonState,
  Contact,
  HomeAdherenceState,
  Medication,
  MedicationReason,
  MedicationRegisterDTO,
  MedicationTreatment,
  NextTreatments,
  OnboardingInformation,
  OptOutState,
  OtpState,
  Patient,
  PatientsNextRepurchases,
  PharmaceuticalSupport,
  RegisterMedicationState,
  RegulationState,
  Reminder,
  ReminderOption,
  ReminderState,
  RepurchaseFrequency,
  RepurchaseInfo,
  Schedule,
  SelectedMedication,
  Timetable,
  Treatment,
  TreatmentDetailState,
  TreatmentDetails,
  TreatmentListState,
  TreatmentReasonState,
  TreatmentState,
  TreatmentsPage,
} from './src/model';

export type { AdherenceEvents } from './src/analytics/adherenceEvents';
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
export * from './src/model';

/** Has a state to follow, with `useControllerState`, or by a single observer. */
interface Told<State> extends Followed<State> {
  subscribeState(observer: (state: State) => void): void;
  unsubscribeState(): void;
}

/** The ways into the programme. */
export interface AdherenceController {
  /** Opens the programme; `from` names the place that the customer comes from. */
  navigate(from: string): Promise<void>;
  /** The same, by way of the introduction for a customer who hasn't joined. A link ("deeplink") may name its screen. */
  start(from: string, route?: AdherenceLink): Promise<void>;
}

/** The screens that need nothing to be opened with. */
export type AdherenceLink =
  | 'adherence/home-adherence'
  | 'adherence/treatment-list-adherence'
  | 'adherence/patient-list-adherence'
  | 'adherence/caregiver-list-adherence'
  | 'adherence/treatment-register'
  | 'adherence/otp-support';

export interface HomeAdherenceController extends Told<HomeAdherenceState> {
  getUsername(): Promise<string>;
  shouldShowOptOut(): Promise<boolean>;
  /** Loads what is to be taken next, and has the phone ring at the doses. */
  loadTratmentList(): Promise<void>;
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
interface ReminderOptions {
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
  /** `repurchaseToRemove`: the medicine whose repurchase reminder was switched off. */
  save(
    treatmentId: string | undefined,
    medicationId: string,
    reminder: Reminder,
    repurchaseToRemove?: string | null,
  ): Promise<void>;
  goToHome(): void;
}

export interface EditReminderController extends Told<ReminderState>, ReminderOptions {
  onSave(
    treatmentId: string | undefined,
    reminder: Reminder,
    repurchaseToRemove?: string | null,
  ): Promise<void>;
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

export interface OptinRepository {
  register(user: User): Promise<void>;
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
  getNextTreatments(cpf: string): Promise<NextTreatments & { notifications: AdherenceNotification[] }>;
  getReasonsByQuery(query: string, page?: number): Promise<{ items: MedicationReason[]; hasMore: boolean }>;
  getLastPurchases(user: User): Promise<MedicationRegisterDTO[]>;
  save(user: User, medication: MedicationRegisterDTO, reasonId?: string): Promise<Medication>;
  saveReminder(
    treatmentId: string,
    medication: Medication,
    timetable: Timetable,
    typeOfInterval: string,
    user: User,
  ): Promise<void>;
  remove(medicationId: string, user: User): Promise<void>;
  getTreatment(medicationId: string, cpf: string): Promise<TreatmentDetails>;
  removeReminder(scheduleId: string, user: User): Promise<void>;
  removeRepurchase(medicationId: string, user: User): Promise<void>;
  update(reasonId: string, medicationId: string, user: User): Promise<void>;
}

export interface ReminderRepository extends ReminderOptions {
  create(
    treatmentId: string | undefined,
    medicationId: string,
    reminder: Reminder,
    user: User,
  ): Promise<void>;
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
  resendCaregiverToken(link: CaregiverLinkInput): Promise<void>;
  memberRemoveCaregiver(link: CaregiverLinkInput): Promise<void>;
  caregiverRemoveMember(link: CaregiverLinkInput): Promise<void>;
}

declare module '@zq-bc/ports' {
  interface Routes {
    'adherence/home-contacts': undefined;
    /** `canNavigateToOtp`: the customer has come to enter an invitation's code. */
    'adherence/onboarding-information': { canNavigateToOtp?: boolean };
    'adherence/home-adherence': { canShowCaregiverTab?: boolean };
    'adherence/optout': undefined;
    'adherence/home-pharmaceutical-support': undefined;
    'adherence/treatment-register': undefined;
    'adherence/medication-register': { treatmentId: string };
    'adherence/treatment-register-motive': { medication: MedicationRegisterDTO };
    /** A link brings no medicine; the screen leads to one. */
    'adherence/register-reminder': { medication?: Medication; treatmentId?: string };
    /** The second step of what "ReminderController" gathers. */
    'adherence/reminder-register-details': { treatmentId: string; typeOfInterval: string };
    /** `fetchTreatment`: the medicine comes from the home, which knows only its next dose. */
    'adherence/treatment-detail': {
      medication: MedicationTreatment;
      treatment: Treatment;
      fetchTreatment?: boolean;
    };
    'adherence/change-treatment-reason': { medicationId: string };
    'adherence/edit-reminder': { medication: MedicationTreatment; treatmentId?: string };
    'adherence/otp-support': { canShowNavigateGoBack?: boolean };
    'adherence/oneclick-zolt': undefined;
    'adherence/adherence-terms': undefined;
    'adherence/treatment-list-adherence': undefined;
    'adherence/patient-list-adherence': undefined;
    'adherence/caregiver-edit-adherence': {
      caregiver: CaregiverList;
      selectedMedications?: SelectedMedication[];
      step?: number;
    };
    'adherence/caregiver-details-adherence': { caregiver: CaregiverList };
    'adherence/caregiver-register-adherence': { selectedMedications: SelectedMedication[]; step: number };
    /** Sets the missing days; with `caregiver` on the way to change an invitation, else to a new one. */
    'adherence/schedule-rebuy-register-adherence': {
      selectedMedications: SelectedMedication[];
      caregiver?: CaregiverList;
    };
    'adherence/caregiver-list-adherence': undefined;
    'adherence/patient-details-adherence': { patient: Patient };
    /** Sends somebody who was invited on to where they enter the code. */
    'adherence/caregiver-adherence-redirect': undefined;
  }

  interface Registrations {
    AdherenceContactRepository: ContactController;
    AdherenceController: AdherenceController;
    AnalyticsAdherenceController: AnalyticsAdherenceController;
    CaregiverAdherenceController: CaregiverAdherenceController;
    CaregiverRepository: CaregiverRepository;
    ChangeTreatmentReasonController: ChangeTreatmentReasonController;
    ContactController: ContactController;
    EditReminderController: EditReminderController;
    HomeAdherenceController: HomeAdherenceController;
    MultipleRepurchaseAdherenceController: Pick<CaregiverAdherenceController, 'createMultipleRepurchase'>;
    OnboardingInformationController: OnboardingInformationController;
    OnboardingInformationRepository: { getInformations(): OnboardingInformation[] };
    OptOutController: OptOutController;
    OptOutRepository: { optOut(user: User): Promise<void> };
    OptinController: OptinController;
    OptinRepository: OptinRepository;
    OtpController: OtpController;
    OtpRepository: {
      verifyToken(phone: string, token: string, cpf: string, name: string): Promise<AcceptedInvite>;
    };
    PatientRepository: { listPatientsNextRepurchases(cpf: string): Promise<PatientsNextRepurchases> };
    PharmaceuticalSupportController: PharmaceuticalSupportController;
    PharmaceuticalSupportRepository: { getSupport(): Promise<PharmaceuticalSupport> };
    RegisterMedicationController: RegisterMedicationController;
    RegisterReminderController: RegisterReminderController;
    RegisterTreatmentController: RegisterTreatmentController;
    RegulationController: RegulationController;
    RegulationRepository: { getRegulation(): Promise<AdherenceTermsResponse> };
    ReminderController: ReminderController;
    ReminderRepository: ReminderRepository;
    ResendCaregiverTokenController: Pick<CaregiverAdherenceController, 'resendCaregiverToken'>;
    TreatmentDetailController: TreatmentDetailController;
    TreatmentListAdherenceController: TreatmentListAdherenceController;
    TreatmentMotiveController: TreatmentMotiveController;
    TreatmentRepository: TreatmentRepository;
  }
}
