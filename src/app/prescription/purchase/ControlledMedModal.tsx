interface ControlledMedModalProps {
  isVisible: boolean;
  sku: number;
  addToCart: (sku: number) => void;
  dismissModal: () => void;
}

/** Leads through the purchase of a controlled medicine. Until that is built the app sells none. */
export const ControlledMedModal = (_props: ControlledMedModalProps) => null;
