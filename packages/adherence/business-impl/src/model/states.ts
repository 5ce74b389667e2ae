import type {
  Medication,
  MedicationReason,
  MedicationRegisterDTO,
  NextTreatments,
  TreatmentDetails,
  TreatmentsPage,
} from './medication';
import type { AcceptedInvite, CaregiverList, CaregiverMember, PatientsNextRepurchases } from './people';

/**
 * What there is to say to the customer. An error message means that something failed; where there is simply nothing to
 * show, it is empty.
 */
interface Messages {
  errorMessage: string;
}

interface AllMessages extends Messages {
  successMessage: string;
}

export interface PatientsState extends Messages {
  loading: boolean;
  patients: PatientsNextRepurchases | null;
}

export interface HomeAdherenceState extends Messages {
  loading: boolean;
  treatment: NextTreatments;
  statePatients: PatientsState;
}

/** The choice of the medicine that a new treatment begins with. */
export interface TreatmentState extends AllMessages {
  loading: boolean;
  title: string;
  results: MedicationRegisterDTO[];
}

/** The choice of a medicine for a treatment that there is already. */
export interface RegisterMedicationState extends TreatmentState {
  /** The one that was added. */
  medication: Medication | null;
}

/** "full": the first page of a search; "loading-more": a further one; "saving": the choice */
type ReasonsLoading = 'idle' | 'full' | 'loading-more' | 'saving';

interface ReasonsState extends AllMessages {
  loading: ReasonsLoading;
  results: MedicationReason[];
  hasNextPage: boolean;
}

export interface TreatmentReasonState extends ReasonsState {
  /** The one that was added. */
  medication: Medication | null;
}

export interface ChangeTreatmentReasonState extends ReasonsState {
  showSuccessMessage: boolean;
}

/** "initial" until somebody asks. */
export interface TreatmentListState extends Messages {
  loading: 'initial' | 'loading' | 'loading-more' | 'loading-refresh' | 'loaded';
  /** All that has been loaded so far, with the data of its last page. */
  treatments: TreatmentsPage;
}

/** Whom the customer supports, as a list of its own. */
export interface PatientListState extends Messages {
  loading: 'initial' | 'loading' | 'loaded';
  patients: PatientsNextRepurchases;
}

/** "loading": something is being removed; "loaded": it was */
export interface TreatmentDetailState extends AllMessages {
  loading: 'idle' | 'loading-treatment' | 'loaded-treatment' | 'loading' | 'loaded';
  treatment: TreatmentDetails | null;
}

export interface ReminderState extends Messages {
  loading: boolean;
  /** Whether it was saved. */
  success: boolean;
}

export interface CaregiverState extends Messages {
  loading: 'idle' | 'loading' | 'success' | 'success-resend' | 'success-remove';
  /** Whom the customer has invited. */
  caregivers: CaregiverList[];
  /** Whom the customer supports. */
  members: CaregiverMember[];
}

export interface OtpState extends Messages {
  loading: boolean;
  result: AcceptedInvite | null;
}

export interface OptOutState extends AllMessages {
  loading: boolean;
}

export interface RegulationState extends Messages {
  loading: boolean;
  results: { content: string } | null;
}
