/*
 * Judges from the cart's present medicines which patient data are needed and whether a
 * prescription is lacking.
 */
import type { CartMedicationRepository } from '@zq-bc/ports';
import type { PrescriptionData, PrescriptionStrategy } from '../contracts';

export class PrescriptionStrategyImpl implements PrescriptionStrategy {
  constructor(private readonly cart: CartMedicationRepository) {}

  isAllPatientDataRequired(): boolean {
    return this.cart.getMedications().some(medication => medication.isControlled());
  }

  isPrescriptionRequired(): boolean {
    return this.isPrescriptionMissing([]);
  }

  /**
   * With cart skus 1 and 2, a prescription for `[1]` leaves 2 uncovered, so the answer is true. An
   * entry without `products` covers nothing.
   */
  isPrescriptionMissing(prescriptions: readonly PrescriptionData[]): boolean {
    return this.cart
      .getMedications()
      .filter(medication => medication.isControlled() || medication.isPrescriptionOnly())
      .some(({ sku }) => !prescriptions.some(({ products }) => products?.includes(sku)));
  }
}
