import type { ChangeTreatmentReasonController, TreatmentMotiveController } from '../../contracts';
import type { Medication, MedicationRegisterDTO } from '../model';
import { ReasonSearchController } from './ReasonSearchController';

/** Ends a new treatment's registration with what the medicine is taken for. */
export class TreatmentMotiveControllerImpl
  extends ReasonSearchController
  implements TreatmentMotiveController
{
  async createTreatment(reasonId: string | undefined, medication?: MedicationRegisterDTO): Promise<void> {
    await this.save(medication, async (chosen, user) => ({
      medication: await this.container.inject('TreatmentRepository').save(user, chosen, reasonId),
    }));
  }

  goToReminderRegister(treatmentId: string | undefined, medication: Medication): void {
    const steps = [
      'adherence/oneclick-zolt',
      'adherence/treatment-register',
      'adherence/treatment-register-motive',
    ] as const;
    const navigator = this.container.inject('Navigator');
    navigator.endFlow(navigator.topKey(), steps, 'adherence/register-reminder', { medication, treatmentId });
  }
}

/** Changes what a medicine is taken for. */
export class ChangeTreatmentReasonControllerImpl
  extends ReasonSearchController
  implements ChangeTreatmentReasonController
{
  async updateTreatmentReason(reasonId: string, medicationId?: string): Promise<void> {
    await this.save(medicationId, async (id, user) => {
      await this.container.inject('TreatmentRepository').update(reasonId, id, user);
      return { showSuccessMessage: true };
    });
  }
}
