/*
 * Gathers a patient's data and a photo, checks them against what the cart asks for, and stores
 * them as a prescription. The form's changes and the attached file collect in two fields until
 * `register` validates and saves them. Results and errors reach the observer through `tell`. Work
 * that waits on the camera, the gallery or the store compares the `patient` object before and
 * after, to learn whether `begin` has started another visit meanwhile.
 */
import {
  type Camera,
  CameraException,
  captureException,
  type Gallery,
  type Navigator,
  ObservedController,
  type Photo,
  type PhotoPermission,
} from '@zq-bc/ports';
import type { UserRepository } from '@zq-bc-account/business-impl/contracts';
import {
  CameraUnavailableException,
  isTooLarge,
  Patient,
  PatientDataErrorState,
  PermissionUnsatisfiedException,
  type PrescriptionMessagesRepository,
  type PrescriptionRegistrationController,
  type PrescriptionStrategy,
  type PrescriptionsRepository,
  type RegistrationObserver,
  type RegistrationState,
} from '../../contracts';

/** Orders tell a file's kind by the ending of its name; cameras don't always give one. */
const nameFile = ({ filename }: Photo): string =>
  /\.(jpe?g|png|heic|webp|gif)$/i.test(filename) ? filename : `${filename || 'Receita'}.jpg`;

function cameraMessage(error: unknown): string {
  if (error instanceof CameraUnavailableException) return 'CAMERA_UNAVAILABLE';
  return error instanceof PermissionUnsatisfiedException
    ? 'CAMERA_PERMISSION_UNSATISFIED'
    : 'CAMERA_UNKNOWN_ERROR';
}

/**
 * A `CameraException` while picking is told as no file having been chosen.
 */
const galleryMessage = (error: unknown): string =>
  error instanceof CameraException ? 'GALLERY_WITHOUT_FILE_SELECTED' : 'GALLERY_UNKNOWN_ERROR';

/** One prescription on its way: the patient, the photo, and whether they suffice. */
export class PrescriptionRegistrationControllerImpl
  extends ObservedController<RegistrationState, RegistrationObserver>
  implements PrescriptionRegistrationController
{
  /**
   * Also the mark of the current visit: `begin` must put a new object here, not empty the old one,
   * or late results couldn't be told apart.
   */
  private patient = new Patient();
  private file?: Photo;

  constructor(
    private readonly camera: Camera,
    private readonly cameraPermission: PhotoPermission,
    private readonly gallery: Gallery,
    private readonly galleryPermission: PhotoPermission,
    private readonly repository: PrescriptionsRepository,
    private readonly strategy: PrescriptionStrategy,
    private readonly users: UserRepository,
    private readonly messages: PrescriptionMessagesRepository,
    private readonly navigator: Navigator,
  ) {
    super({ filename: '' });
  }

  begin(): void {
    this.patient = new Patient();
    this.file = undefined;
  }

  onNameChanged(name: string): void {
    this.patient.name = name;
  }

  onBirthdateChanged(birthdate: string): void {
    this.patient.birthdate = birthdate;
  }

  onSexChanged(sex: string): void {
    this.patient.sex = sex;
  }

  async attachPrescriptionFromCamera(): Promise<void> {
    // Without permission the camera isn't opened; the observer just gets the message.
    if (!(await this.isAllowed(this.cameraPermission))) this.fail('CAMERA_PERMISSION_UNSATISFIED');
    else await this.attach(() => this.camera.takePhoto(), cameraMessage);
  }

  async attachPrescriptionFromFilesystem(): Promise<void> {
    if (!(await this.isAllowed(this.galleryPermission))) this.fail('FILESYSTEM_PERMISSION_UNSATISFIED');
    else await this.attach(() => this.gallery.pickPhoto(), galleryMessage);
  }

  deletePrescriptionFile(): void {
    this.file = undefined;
    this.tell({ filename: '' }, observer => observer.onPrescriptionAttached?.(''));
  }

  async register(): Promise<void> {
    // The patient's data come before the file, so a form that lacks both shows the field errors
    // first.
    const errors = this.validate();
    if (!errors.isAllEmpty()) {
      this.tell({ errors }, observer => observer.onPatientDataError?.(errors));
      return;
    }
    if (!this.file) {
      this.fail('GALLERY_WITHOUT_FILE_SELECTED');
      return;
    }
    // Both are taken before the first `await`, so they belong to the visit that asked for the
    // registration.
    const { patient } = this;
    const isAwaited = this.watchAskers();
    try {
      await this.repository.register(await this.completePatient(), this.file);
    } catch (error) {
      // A `ConcurrentException` from the repository ends here too. The patient and the file stay,
      // so the customer can try again.
      captureException(error);
      if (isAwaited()) this.fail('REGISTRATION_UNKNOWN_ERROR');
      return;
    }
    // Who has left the screen meanwhile may be at the next prescription.
    if (this.patient !== patient) return;
    // Comes before the question whether anyone still waits, so a stored prescription isn't left in
    // the fields to be sent again.
    this.begin();
    if (!isAwaited()) return;
    this.tell({ errors: undefined }, observer => observer.onRegistered?.());
    this.navigator.removeFromStack(['PrescriptionRegistrationScreen']);
  }

  /**
   * Sex is checked in every case, name and birthdate only with a controlled medicine in the cart.
   * With only prescription-only ones, an empty name and the sex "F" pass.
   */
  private validate(): PatientDataErrorState {
    const { patient } = this;
    const isAllRequired = this.strategy.isAllPatientDataRequired();
    const messageUnless = (isValid: boolean, key: string) => (isValid ? '' : this.messages.get(key));
    return new PatientDataErrorState(
      messageUnless(!isAllRequired || patient.isNameValid(), 'PATIENT_NAME_INVALID'),
      messageUnless(!isAllRequired || patient.isBirthdateValid(), 'PATIENT_BIRTHDATE_INVALID'),
      messageUnless(patient.isSexValid(), 'PATIENT_SEX_INVALID'),
    );
  }

  /** Where the patient's name isn't asked for, the prescription is taken for the customer's own. */
  private async completePatient(): Promise<Patient> {
    const { name, birthdate, sex } = this.patient;
    if (name.trim()) return this.patient;
    const user = await this.users.getCurrentUser();
    // The first ten characters of "1990-05-17T00:00:00" give "17/05/1990", the order that
    // `PatientData` wants. Without a stored birthdate `day` is undefined and the typed one stays.
    const [year, month, day] = user.birthdate?.slice(0, 10).split('-') ?? [];
    return new Patient(user.name, day ? `${day}/${month}/${year}` : birthdate, sex);
  }

  /**
   * Asks the customer only if permission isn't there yet, then checks again, as the outcome of the
   * request itself isn't used. An error counts as a refusal.
   */
  private async isAllowed(permission: PhotoPermission): Promise<boolean> {
    try {
      if (await permission.hasPermission()) return true;
      await permission.getPermission();
      return await permission.hasPermission();
    } catch {
      return false;
    }
  }

  private async attach(take: () => Promise<Photo>, messageOf: (error: unknown) => string): Promise<void> {
    const { patient } = this;
    try {
      const photo = await take();
      // A photo that arrives after `begin` belongs to an earlier visit and is dropped.
      if (this.patient !== patient) return;
      // Exactly 5 * 1024 * 1024 bytes still pass. A refused photo leaves an earlier attached file
      // in place.
      if (isTooLarge(photo)) {
        this.fail('IMAGE_TOO_LARGE');
        return;
      }
      // "scan" becomes "scan.jpg", while "foto.PNG" stays. The copy below leaves the object that
      // the camera or gallery gave unchanged.
      const filename = nameFile(photo);
      const file = { ...photo, filename };
      this.file = file;
      this.tell({ filename }, observer => observer.onPrescriptionAttached?.(filename, file));
    } catch (error) {
      this.fail(messageOf(error));
    }
  }

  /**
   * Takes a message key, not a text. Field errors of an earlier attempt are cleared, so they don't
   * stand beside the new message.
   */
  private fail(message: string): void {
    this.tell({ errors: undefined }, observer => observer.onError?.(this.messages.get(message)));
  }
}
