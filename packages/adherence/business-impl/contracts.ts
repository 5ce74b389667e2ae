import type { User } from '@zq-bc-account/business-impl/contracts';
import type {
  AdherenceController,
  AnalyticsAdherenceController,
  CaregiverAdherenceController,
  ChangeTreatmentReasonController,
  ContactController,
  EditReminderController,
  HomeAdherenceController,
  OnboardingInformationController,
  OptinController,
  OptOutController,
  OtpController,
  PatientListAdherenceController,
  PharmaceuticalSupportController,
  RegisterMedicationController,
  RegisterReminderController,
  RegisterTreatmentController,
  RegulationController,
  ReminderController,
  TreatmentDetailController,
  TreatmentListAdherenceController,
  TreatmentMotiveController,
} from './controllerContracts';
import type {
  CaregiverRepository,
  OptinRepository,
  ReminderRepository,
  TreatmentRepository,
} from './repositoryContracts';
import type { DosesToRing } from './src/doses/DosesToRing';
import type {
  AcceptedInvite,
  AdherenceNotification,
  AdherenceTermsResponse,
  CaregiverList,
  Medication,
  MedicationRegisterDTO,
  MedicationTreatment,
  OnboardingInformation,
  Patient,
  PatientsNextRepurchases,
  PharmaceuticalSupport,
  SelectedMedication,
  Treatment,
} from './src/model';

export * from './controllerContracts';
export * from './repositoryContracts';
export type { AdherenceEvents } from './src/analytics/adherenceEvents';
export type { CalendarDay } from './src/doses/calendarDay';
export type { Dose, DoseReminder, DosesToRing } from './src/doses/DosesToRing';
export type { DosePlan, NextDose } from './src/doses/nextDose';
export * from './src/model';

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
    /** The app's, which also its own pages use. */
    DosesToRing: DosesToRing;
    EditReminderController: EditReminderController;
    HomeAdherenceController: HomeAdherenceController;
    MultipleRepurchaseAdherenceController: Pick<CaregiverAdherenceController, 'createMultipleRepurchase'>;
    NotificationRepository: { getNotifications(cpf: string): Promise<AdherenceNotification[]> };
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
    PatientListAdherenceController: PatientListAdherenceController;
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
