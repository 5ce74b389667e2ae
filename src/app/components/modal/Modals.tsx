import type { ReactNode } from 'react';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { ModalFrame } from './ModalFrame';

interface ModalProps {
  isVisible?: boolean;
  /** Called by the close button, the system's back request and a tap outside the card. */
  onClose?: () => void;
  children?: ReactNode;
}

interface ModalComponentProps extends ModalProps {
  hideCloseButton?: boolean;
  /** Slides the card in from the bottom instead of fading it in. */
  bottom?: boolean;
  dontCloseOnTapOutside?: boolean;
  accessibilityLabel?: string;
}

/** A card in the middle of the screen. */
export function ModalComponent({ bottom, ...props }: ModalComponentProps) {
  return (
    <ModalFrame
      {...props}
      slides={bottom}
      closeTestID={addTestId(Localized.strings.automationTestId.closeModal)}
    />
  );
}

/** A card at the bottom of the screen. */
export function ModalBottomComponent({
  isHideCloseButton,
  ...props
}: ModalProps & { isHideCloseButton?: boolean }) {
  return <ModalFrame {...props} isAtBottom slides hideCloseButton={isHideCloseButton} />;
}
