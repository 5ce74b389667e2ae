import { Button } from '~/app/components/button';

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
      text={isWaiting ? `${text} em ${secondsLeft} segundos` : text}
      disabled={disabled || isWaiting}
      onTap={onTap}
    />
  );
}
