/*
 * Shows a text in two parts in a bottom sheet, with a button that closes it. The parent holds the
 * visibility, so onClose must change isVisible for the sheet to go.
 */
import { Button } from '~/app/components/button';
import { VSeparator } from '~/app/components/layout';
import { ModalBottomComponent } from '~/app/components/modal';
import { BodyBold, ModalTitle } from '~/app/components/typography';

interface ExplanationModalProps {
  /** A title and an explanation, parted by ";". */
  text: string;
  isVisible: boolean;
  onClose: () => void;
}

/** Explains an accelerator to the customer. */
export function ExplanationModal({ text, isVisible, onClose }: ExplanationModalProps) {
  // "A;B;C" shows A and B and drops C; a text without ";" is all title, and no description is
  // drawn.
  const [title, description] = text.split(';');
  return (
    <ModalBottomComponent isVisible={isVisible} onClose={onClose}>
      <ModalTitle>{title}</ModalTitle>
      <VSeparator />
      {description ? <BodyBold center>{description}</BodyBold> : null}
      <VSeparator height={24} />
      <Button.Primary expanded text="Entendi" onTap={onClose} />
    </ModalBottomComponent>
  );
}
