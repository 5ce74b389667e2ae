import type { CartMedicationRepository, CartRepository, Medication } from '@zq-bc/ports';
import { MedicationImpl } from './MedicationImpl';

export class CartMedicationRepositoryImpl implements CartMedicationRepository {
  constructor(private readonly carts: CartRepository) {}

  getMedications(): Medication[] {
    const products = this.carts.getCart()?.cart.cart.products ?? [];
    return products.map(product => new MedicationImpl(product));
  }
}
