import { StateContainer } from '../core/StateContainer';

interface UploadPrescriptionProps {
  skuProduct: number;
}

/** Asks for a product's prescription. Until prescriptions are built the app sells nothing that needs it. */
export const CardUPloadPrescription = (_props: UploadPrescriptionProps) => null;

interface ControlledMedModalProps {
  isVisible: boolean;
  sku: number;
  addToCart: (sku: number) => void;
  dismissModal: () => void;
}

/** Leads through the purchase of a controlled medicine. */
export const ControlledMedModal = (_props: ControlledMedModalProps) => null;

/** Remembers which products' prescriptions were sent. Until prescriptions are built there are none. */
export class UploadPrescriptionProvider extends StateContainer<{ savedPrescriptions: readonly number[] }> {
  state = { savedPrescriptions: [] };

  async saveUploadedPrescriptionSku(_sku: number | string, _value: number): Promise<void> {}
  removeUploadedPrescriptionSku(_sku: number | string): void {}
}
