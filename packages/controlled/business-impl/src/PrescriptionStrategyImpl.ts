import type { CartMedicationRepository } from '@zq-bc/ports';
import type { PrescriptionStrategy } from '../contracts';

export class PrescriptionStrategyImpl implements PrescriptionStrategy {
  constructor(private readonly cart: CartMedicationRepository) {}

  isAllPatientDataRequired(): boolean {
    return this.cart.getMedications().some(medication => medication.isControlled());
  }

  isPrescriptionRequired(): boolean {
    return this.cart
      .getMedications()
      .some(medication => medication.isControlled() || medication.isPrescriptionOnly());
  }
}
