import {
  captureException,
  type DIContainerImpl,
  InDoubtError,
  LatestOnly,
  NoConnectionError,
  UnauthorizedError,
} from '@zq-bc/ports';
import type { User } from '@zq-bc-account/business-impl/contracts';
import type { TreatmentDetailController } from '../../contracts';
import type { Dose } from '../doses/DosesToRing';
import type { MedicationTreatment, Treatment, TreatmentDetailState } from '../model';
import { AbstractTreatmentController } from './AbstractController';

function describe(error: unknown, otherwise: string): string {
  captureException(error);
  if (error instanceof UnauthorizedError) return 'Sessão expirada';
  return error instanceof NoConnectionError || error instanceof InDoubtError ? error.message : otherwise;
}

/** One medicine with its reminders. */
export class TreatmentDetailControllerImpl
  extends AbstractTreatmentController<TreatmentDetailState>
  implements TreatmentDetailController
{
  private readonly question = new LatestOnly();
  private selectedTreatment: Pick<Treatment, 'id'> | null = null;
  /** Gone already when its repurchase reminder could not be removed, and the customer tries again. */
  private removedSchedule?: string;

  constructor(container: DIContainerImpl) {
    super(container, { loading: 'idle', treatment: null, errorMessage: '', successMessage: '' });
  }

  setSelectedTreatment(treatment: Pick<Treatment, 'id'> | null): void {
    this.selectedTreatment = treatment;
  }

  async getTreatment(medicationId: string): Promise<void> {
    const isLast = this.question.begin();
    this.show({ loading: 'loading-treatment' });
    const end = (state: Partial<TreatmentDetailState>) => {
      if (isLast()) this.show(state);
    };
    try {
      const { cpf } = await this.getUser();
      const treatment = await this.container.inject('TreatmentRepository').getTreatment(medicationId, cpf);
      end({ loading: 'loaded-treatment', treatment });
    } catch (error) {
      end({ errorMessage: describe(error, 'Erro ao carregar tratamento') });
    }
  }

  removeTreatment(medicationId: string): Promise<void> {
    return this.remove('Tratamento removido com sucesso', 'Erro ao remover tratamento', async user => {
      await this.container.inject('TreatmentRepository').remove(medicationId, user);
      await this.silence(({ medication }) => medication === medicationId);
    });
  }

  removeReminder(scheduleId?: string | null, medicationId?: string): Promise<void> {
    return this.remove('Lembrete removido com sucesso', 'Erro ao remover lembrete', async user => {
      const treatments = this.container.inject('TreatmentRepository');
      if (scheduleId && scheduleId !== this.removedSchedule) {
        await treatments.removeReminder(scheduleId, user);
        this.removedSchedule = scheduleId;
        await this.silence(({ reminder }) => reminder === scheduleId);
      }
      if (medicationId) await treatments.removeRepurchase(medicationId, user);
    });
  }

  private async remove(
    successMessage: string,
    failure: string,
    run: (user: User) => Promise<void>,
  ): Promise<void> {
    const { loading, treatment } = this.getState();
    if (loading === 'loading') return;
    const isAwaited = this.watchAskers();
    const screen = this.container.inject('Navigator').topKey();
    this.show({ loading: 'loading', treatment });
    try {
      await run(await this.getUser());
      if (!isAwaited()) return;
      this.show({ loading: 'loaded', successMessage });
      this.returnHome(screen);
    } catch (error) {
      void this.container.inject('DosesToRing').renew();
      const errorMessage = describe(error, failure);
      if (isAwaited()) this.show({ errorMessage, treatment });
    }
  }

  private silence(isGone: (dose: Dose) => boolean): Promise<void> {
    return this.container.inject('DosesToRing').change(isGone);
  }

  goToChangeTreatmentReason(medicationId: string): void {
    this.open('adherence/change-treatment-reason', { medicationId });
  }

  goToEditReminder(medication: MedicationTreatment): void {
    // The reason may have been changed since the screen was opened.
    const { id } = this.getState().treatment ?? this.selectedTreatment ?? {};
    this.open('adherence/edit-reminder', { medication, treatmentId: id });
  }

  goToHomeAdherence(): void {
    this.returnHome();
  }
}
