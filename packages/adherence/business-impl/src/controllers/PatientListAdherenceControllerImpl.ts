import { type DIContainerImpl, LatestOnly, messageFor, NotFoundError } from '@zq-bc/ports';
import type { PatientListAdherenceController } from '../../contracts';
import type { Patient, PatientListState } from '../model';
import { AbstractController } from './AbstractController';

const nobody = { total_member_supported: 0, supported_repurchases_info: [] };

/** All whom the customer supports, with what is to be bought next. */
export class PatientListAdherenceControllerImpl
  extends AbstractController<PatientListState>
  implements PatientListAdherenceController
{
  private readonly question = new LatestOnly();

  constructor(container: DIContainerImpl) {
    super(container, { loading: 'initial', patients: nobody, errorMessage: '' });
  }

  async loadPatientList(): Promise<void> {
    const isLast = this.question.begin();
    const end = (state: Partial<PatientListState>) => isLast() && this.show({ loading: 'loaded', ...state });
    this.show({ loading: 'loading' });
    try {
      const { cpf } = await this.getUser();
      end({ patients: await this.container.inject('PatientRepository').listPatientsNextRepurchases(cpf) });
    } catch (error) {
      const isMissing = error instanceof NotFoundError;
      end({
        errorMessage: isMissing
          ? ''
          : messageFor(error, 'Paciente não encontrado, tente novamente mais tarde'),
      });
    }
  }

  goToPatientDetail(patient: Patient): void {
    this.open('adherence/patient-details-adherence', { patient });
  }
}
