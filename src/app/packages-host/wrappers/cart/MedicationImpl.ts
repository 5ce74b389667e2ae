import type { Medication, PackageCartProduct } from '@zq-bc/ports';

/** The stripe on a medicine's box says how freely it may be sold. */
export class MedicationImpl implements Medication {
  constructor(private readonly product: PackageCartProduct) {}

  get sku(): number {
    return Number(this.product.sku ?? this.product.skuString);
  }

  isControlled(): boolean {
    return Number(this.product.codTarja) === 3;
  }

  isPrescriptionOnly(): boolean {
    return Number(this.product.codTarja) === 4;
  }
}
