import type { ReactNode } from 'react';
import { ModalComponent } from '../modal';

interface ModalDiscountRulesProps {
  isVisible: boolean;
  onClose: () => void;
  children?: ReactNode;
  accessibilityLabel?: string;
  /** Slides the card in in place of fading it in. */
  bottom?: boolean;
  /** Leaves the phone's back key as the only way out that the frame itself has. */
  hideCloseButton?: boolean;
}

/** A card over the page, with the rules of a discount. */
export const ModalDiscountRules = (props: ModalDiscountRulesProps) => (
  <ModalComponent dontCloseOnTapOutside {...props} />
);
