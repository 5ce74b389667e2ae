import type { RegisterTreatmentController } from '../../contracts';
import type { MedicationRegisterDTO } from '../model';
import { MedicationSearchController } from './MedicationSearchController';

/** Begins a new treatment with the choice of its medicine. */
export class RegisterTreatmentControllerImpl
  extends MedicationSearchController
  implements RegisterTreatmentController
{
  onMedicationSelected(medication: MedicationRegisterDTO): void {
    this.open('adherence/treatment-register-motive', { medication });
  }
}
