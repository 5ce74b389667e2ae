import { type DIContainerImpl, LatestOnly, messageFor, NotFoundError } from '@zq-bc/ports';
import type { HomeAdherenceController } from '../../contracts';
import type {
  AdherenceNotification,
  CaregiverList,
  Caregivers,
  HomeAdherenceState,
  Medication,
  MedicationTreatment,
  PatientsState,
  Treatment,
} from '../model';
import { AbstractController } from './AbstractController';

const noTreatments = { active_medications: 0, is_first_medication: false, treatments: [] };
const noPatients: PatientsState = { loading: false, errorMessage: '', patients: null };

/** The programme's home. Its parts load on their own, and a failure of one leaves the others as they are. */
export class HomeAdherenceControllerImpl
  extends AbstractController<HomeAdherenceState>
  implements HomeAdherenceController
{
  /** For the tab that the customer has opened last. */
  private readonly tab = new LatestOnly();
  private readonly patients = new LatestOnly();

  constructor(container: DIContainerImpl) {
    super(container, {
      loading: true,
      treatment: noTreatments,
      errorMessage: '',
      statePatients: { ...noPatients, loading: true },
    });
  }

  async getUsername(): Promise<string> {
    try {
      if (!(await this.container.inject('UserRepository').isUserLoggedIn())) return 'Usuário não encontrado';
      const [first = ''] = (await this.getUser()).name.toLocaleLowerCase('pt-BR').split(' ');
      return first.charAt(0).toLocaleUpperCase('pt-BR') + first.slice(1);
    } catch {
      return 'Usuário';
    }
  }

  async isOptOut(): Promise<boolean> {
    return true;
  }

  shouldShowOptOut(): Promise<boolean> {
    return this.isOptOut();
  }

  async loadTratmentList(): Promise<void> {
    const isLast = this.tab.begin();
    this.setState({ loading: true, errorMessage: '' });
    const end = (state: Partial<HomeAdherenceState>) =>
      isLast() && this.setState({ loading: false, ...state });
    const ring = this.container.inject('DosesToRing').ask();
    try {
      const { cpf } = await this.getUser();
      const answer = await this.container.inject('TreatmentRepository').getNextTreatments(cpf);
      void ring(answer.doses);
      end({ treatment: answer });
    } catch (error) {
      if (error instanceof NotFoundError) {
        void ring([]);
        end({ treatment: noTreatments });
      } else {
        void ring();
        end({ errorMessage: messageFor(error, 'Tratamento não encontrado, tente novamente mais tarde') });
      }
    }
  }

  async scheduleNotifications(notifications: AdherenceNotification[]): Promise<void> {
    const phone = this.container.inject('Notifications');
    const data = { boundedContext: 'adherence/home-adherence', displayName: 'Adesão' };
    for (const { title, body: description, timestamp } of notifications) {
      await phone.createNotification({ title, description, timestamp, data });
    }
  }

  async loadCaregivers(): Promise<Caregivers | undefined> {
    const isLast = this.tab.begin();
    this.setState({ loading: true, errorMessage: '' });
    const end = (errorMessage = '') => isLast() && this.setState({ loading: false, errorMessage });
    try {
      const { cpf } = await this.getUser();
      const caregivers = await this.container.inject('CaregiverRepository').getCaregivers(cpf);
      end();
      return caregivers;
    } catch (error) {
      const isMissing = error instanceof NotFoundError;
      end(isMissing ? '' : messageFor(error));
      return isMissing ? { count_caregivers: 0, caregivers: [] } : undefined;
    }
  }

  async loadPatientsList(): Promise<void> {
    const isLast = this.patients.begin();
    const { patients: earlier } = this.getState().statePatients;
    this.setState({ statePatients: { ...noPatients, patients: earlier, loading: true } });
    const end = (state: Partial<PatientsState>) =>
      isLast() && this.setState({ statePatients: { ...noPatients, ...state } });
    try {
      const { cpf } = await this.getUser();
      const patients = await this.container.inject('PatientRepository').listPatientsNextRepurchases(cpf);
      end({ patients });
    } catch (error) {
      end({ errorMessage: error instanceof NotFoundError ? '' : messageFor(error) });
    }
  }

  goToRegisterTreatment(): void {
    this.open('adherence/treatment-register');
  }

  goToReminderRegister(treatmentId: string, medication: Medication): void {
    this.open('adherence/register-reminder', { medication, treatmentId });
  }

  goToPharmaceuticalSupport(): void {
    this.open('adherence/home-pharmaceutical-support');
  }

  goToContacts(): void {
    this.open('adherence/home-contacts');
  }

  goToOneClick(): void {
    this.open('adherence/oneclick-zolt');
  }

  goToOptOut(): void {
    this.open('adherence/optout');
  }

  goToAddMedication(treatmentId: string): void {
    this.open('adherence/medication-register', { treatmentId });
  }

  goToOtpScreen(): void {
    this.open('adherence/otp-support', { canShowNavigateGoBack: true });
  }

  goToAllTreatments(): void {
    this.open('adherence/treatment-list-adherence');
  }

  goToAllPatients(): void {
    this.open('adherence/patient-list-adherence');
  }

  goToCaregiverDetail(caregiver: CaregiverList): void {
    this.open('adherence/caregiver-details-adherence', { caregiver });
  }

  goToAddCaregiver(): void {
    this.open('adherence/caregiver-register-adherence', { selectedMedications: [], step: 1 });
  }

  goToAllCaregivers(): void {
    this.open('adherence/caregiver-list-adherence');
  }

  goToTreatmentDetail(treatment: Treatment, medication: MedicationTreatment): void {
    this.open('adherence/treatment-detail', { medication, treatment, fetchTreatment: true });
  }
}
