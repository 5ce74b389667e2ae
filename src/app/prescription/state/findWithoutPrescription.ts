import { Container } from '~/app/core/container';
import { isControlledMedicine } from '../controlledMedicine';
import { ControlledProvider, isFor } from './ControlledProvider';
import { UploadPrescriptionProvider } from './UploadPrescriptionProvider';

interface Product {
  sku: number;
  codTarja?: string | number | null;
}

/** The controlled medicines among a cart's products for which there is no prescription yet. */
export function findWithoutPrescription<Medicine extends Product>(products: readonly Medicine[]): Medicine[] {
  const { savedPrescriptions } = Container.get(UploadPrescriptionProvider).state;
  const { uploadedPrescriptions } = Container.get(ControlledProvider).state;
  return products.filter(
    product =>
      isControlledMedicine(product) &&
      !savedPrescriptions.includes(product.sku) &&
      !uploadedPrescriptions.some(isFor([product])),
  );
}
