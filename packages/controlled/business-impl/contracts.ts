import { CustomerError, dayOf, type Followed, isPastDay, type Listener, type Photo } from '@zq-bc/ports';

export class CameraUnavailableException extends CustomerError {
  override name = 'CameraUnavailableException';

  constructor() {
    super('Camera indisponível');
  }
}

export class PermissionUnsatisfiedException extends CustomerError {
  override name = 'PermissionUnsatisfiedException';

  constructor() {
    super('Permissão negada pelo usuário');
  }
}

/** The stored prescriptions are being changed already. */
export class ConcurrentException extends Error {
  override name = 'ConcurrentException';
}

export interface PatientData {
  name: string;
  /** Day, month and year, with slashes between them. */
  birthdate: string;
  /** "F" or "M". */
  sex: string;
}

export class Patient implements PatientData {
  constructor(
    public name = '',
    public birthdate = '',
    public sex = '',
  ) {}

  isNameValid = (): boolean => this.name.trim() !== '';
  isBirthdateValid = (): boolean => isPastDay(dayOf(this.birthdate));
  isSexValid = (): boolean => ['F', 'M'].includes(this.sex.trim());
}

/** What is wrong with the patient's data, field by field. */
export class PatientDataErrorState {
  constructor(
    readonly nameErrorMessage = '',
    readonly birthdateErrorMessage = '',
    readonly sexErrorMessage = '',
  ) {}

  isAllEmpty = (): boolean =>
    [this.nameErrorMessage, this.birthdateErrorMessage, this.sexErrorMessage].every(text => !text.trim());
  hasSexErrorMessage = (): boolean => this.sexErrorMessage.trim() !== '';
}

const LARGEST_FILE = 5 * 1024 * 1024;

/** The pharmacy takes no larger files. */
export const isTooLarge = ({ size }: Pick<Photo, 'size'>): boolean => size > LARGEST_FILE;

/** A prescription as the phone keeps it. */
export interface PrescriptionData {
  patient: PatientData;
  file: Photo;
  /** The medicines that were in the cart; older versions didn't say. */
  products?: readonly number[];
}

/** What lists show of one. Its id holds until the list changes. */
export interface Prescription {
  id: string;
  filename: string;
  patientName: string;
}

/** The current customer's prescriptions. */
export interface PrescriptionsRepository {
  getPrescriptionsByUser(): Promise<PrescriptionData[]>;
  getAll(): Promise<Prescription[]>;
  /** This and the next fail with `ConcurrentException` while another change is being written. */
  register(patient: PatientData, file: Photo): Promise<Prescription>;
  delete(id: string): Promise<void>;
  deletePrescriptionsByUser(): Promise<void>;
}

/** What the cart's medicines ask for. */
export interface PrescriptionStrategy {
  isAllPatientDataRequired(): boolean;
  isPrescriptionRequired(): boolean;
  /** A medicine has come into the cart for which none of these was attached. */
  isPrescriptionMissing(prescriptions: readonly PrescriptionData[]): boolean;
}

export interface PrescriptionMessagesRepository {
  get(key: string): string;
}

export interface PrescriptionListObserver {
  onLoaded?(prescriptions: Prescription[]): void;
  onDeleted?(id: string, prescriptions: Prescription[], message: string): void;
  onError?(message: string): void;
}

export interface PrescriptionsState {
  prescriptions: readonly Prescription[];
  /** A medicine in the cart has none. */
  isMissing: boolean;
}

export interface PrescriptionsController extends Followed<PrescriptionsState> {
  subscribe(observer: PrescriptionListObserver | Listener<PrescriptionsState>): () => void;
  unsubscribe(): void;
  getAllPrescriptions(): Promise<void>;
  deletePrescription(id: string): Promise<void>;
  addPrescription(): void;
}

export interface RegistrationObserver {
  onRegistered?(): void;
  onError?(message: string): void;
  onPatientDataError?(state: PatientDataErrorState): void;
  /** An empty name: no file is attached any more. */
  onPrescriptionAttached?(filename: string, file?: Photo): void;
}

export interface RegistrationState {
  /** Empty without a file. */
  filename: string;
  errors?: PatientDataErrorState;
}

export interface PatientSexSectionController {
  onSexChanged(sex: string): void;
}

export interface PatientDataController {
  onNameChanged(name: string): void;
  onBirthdateChanged(birthdate: string): void;
}

export interface PrescriptionFileController {
  attachPrescriptionFromCamera(): Promise<void>;
  attachPrescriptionFromFilesystem(): Promise<void>;
  deletePrescriptionFile(): void;
}

export interface PrescriptionRegistrationController
  extends Followed<RegistrationState>,
    PatientDataController,
    PatientSexSectionController,
    PrescriptionFileController {
  /** Forgets what an earlier visit has left. */
  begin(): void;
  subscribe(observer: RegistrationObserver | Listener<RegistrationState>): () => void;
  unsubscribe(): void;
  /** Never fails: the observer is told what came of it. */
  register(): Promise<void>;
}

declare module '@zq-bc/ports' {
  interface Routes {
    PrescriptionRegistrationScreen: undefined;
    PatientRegistrationDataSectionComponentUsageScreen: undefined;
  }

  interface Registrations {
    PrescriptionRegistrationRepository: PrescriptionsRepository;
    PrescriptionsRepository: PrescriptionsRepository;
    PrescriptionsRepositoryAPI: PrescriptionsRepository;
    PrescriptionStrategy: PrescriptionStrategy;
    PrescriptionMessagesRepository: PrescriptionMessagesRepository;
    PatientDataController: PatientDataController;
    PatientSexSectionController: PatientSexSectionController;
    PrescriptionFileController: PrescriptionFileController;
    PrescriptionAttachmentController: PrescriptionFileController;
    PrescriptionRegistrationController: PrescriptionRegistrationController;
    PrescriptionsController: PrescriptionsController;
  }
}
