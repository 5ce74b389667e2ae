import { Button } from '~/app/components/button';
import { Localized } from '~/app/core/texts';

interface ResendButtonProps {
  text: string;
  secondsLeft: number;
  disabled?: boolean;
  onTap: () => void;
}

/** Sends something again, once some time has passed. */
export function ResendButton({ text, secondsLeft, disabled, onTap }: ResendButtonProps) {
  const isWaiting = secondsLeft > 0;
  return (
    <Button.AccountConfirmationOutline
      onlyText
      expanded
      text={isWaiting ? Localized.strings.accountConfirmation.resendIn(text, secondsLeft) : text}
      disabled={disabled || isWaiting}
      onTap={onTap}
    />
  );
}
