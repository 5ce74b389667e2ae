import { type DIContainerImpl, LatestOnly, messageFor, NotFoundError } from '@zq-bc/ports';
import type { TreatmentListAdherenceController } from '../../contracts';
import type {
  Medication,
  MedicationTreatment,
  Treatment,
  TreatmentListState,
  TreatmentsPage,
} from '../model';
import { AbstractController } from './AbstractController';

const emptyPage: TreatmentsPage = {
  treatments: [],
  total_member_medication: 0,
  metadata: { limit: 0, offset: 0, totalCount: 0, pages: 0 },
};

/** All treatments, page by page. */
export class TreatmentListAdherenceControllerImpl
  extends AbstractController<TreatmentListState>
  implements TreatmentListAdherenceController
{
  private readonly question = new LatestOnly();

  constructor(container: DIContainerImpl) {
    super(container, { loading: 'initial', treatments: emptyPage, errorMessage: '' });
  }

  loadTratmentList(): Promise<void> {
    return this.load('loading', 0, emptyPage);
  }

  loadRefreshList(): Promise<void> {
    return this.load('loading-refresh', 0, emptyPage);
  }

  async loadTratmentListMore(offset: number): Promise<void> {
    const { loading, treatments } = this.getState();
    if (loading === 'loaded') await this.load('loading-more', offset, treatments);
  }

  /** A page takes the place of all from its offset on, so that none comes twice. */
  private async load(
    loading: TreatmentListState['loading'],
    offset: number,
    whenFailed: TreatmentsPage,
  ): Promise<void> {
    const isLast = this.question.begin();
    const earlier = this.getState().treatments;
    const end = (treatments: TreatmentsPage, errorMessage = '') => {
      if (isLast()) this.show({ loading: 'loaded', treatments, errorMessage });
    };
    this.show({ loading, treatments: loading === 'loading' ? emptyPage : earlier });
    try {
      const { cpf } = await this.getUser();
      const page = await this.container.inject('TreatmentRepository').getTreatmentsPaginated(cpf, offset);
      const treatments = [...earlier.treatments.slice(0, offset), ...page.treatments];
      end({ ...page, treatments });
    } catch (error) {
      const isMissing = error instanceof NotFoundError;
      end(
        whenFailed,
        isMissing ? '' : messageFor(error, 'Tratamento não encontrado, tente novamente mais tarde'),
      );
    }
  }

  goToTreatmentDetail(treatment: Treatment, medication: MedicationTreatment): void {
    this.open('adherence/treatment-detail', { medication, treatment });
  }

  goToAddMedication(treatmentId: string): void {
    this.open('adherence/medication-register', { treatmentId });
  }

  goToReminderRegister(treatmentId: string, medication: Medication): void {
    this.open('adherence/register-reminder', { medication, treatmentId });
  }
}
