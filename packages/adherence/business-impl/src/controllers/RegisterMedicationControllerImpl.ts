import { messageFor } from '@zq-bc/ports';
import type { RegisterMedicationController } from '../../contracts';
import type { Medication, MedicationRegisterDTO, RegisterMedicationState } from '../model';
import { MedicationSearchController } from './MedicationSearchController';

/** Adds a medicine to a treatment that there is already. */
export class RegisterMedicationControllerImpl
  extends MedicationSearchController
  implements RegisterMedicationController
{
  async onMedicationSelected(treatmentId: string, medication?: MedicationRegisterDTO): Promise<void> {
    if (!medication || this.isSaving) return;
    this.isSaving = true;
    const isAwaited = this.watchAskers();
    const end = (state: Partial<RegisterMedicationState>) => {
      if (isAwaited()) this.show({ loading: false, ...state });
    };
    const shown = this.getShown();
    this.question.forget();
    this.setState({ loading: true });
    try {
      if (!(await this.guard())) return end(shown);
      const user = await this.getUser();
      const saved = await this.container.inject('TreatmentRepository').save(user, medication, treatmentId);
      const successMessage = 'Medicamento adicionado com sucesso';
      end({ medication: saved, successMessage });
    } catch (error) {
      end({ ...shown, errorMessage: messageFor(error) });
    } finally {
      this.isSaving = false;
    }
  }

  goToHome(): void {
    this.returnHome();
  }

  goToReminderRegister(treatmentId: string, medication: Medication): void {
    const navigator = this.container.inject('Navigator');
    navigator.endFlow(navigator.topKey(), ['adherence/medication-register'], 'adherence/register-reminder', {
      medication,
      treatmentId,
    });
  }
}
