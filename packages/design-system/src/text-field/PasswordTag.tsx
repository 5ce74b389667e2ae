import { InternalUseButton } from '../button/InternalUseButton';

interface PasswordTagProps {
  /** The field's name */
  of?: string;
  hidden: boolean;
  disabled: boolean;
  onPress: () => void;
}

/** Shows or hides a password. */
export function PasswordTag({ of, hidden, ...button }: PasswordTagProps) {
  const label = hidden ? 'Mostrar' : 'Ocultar';
  return (
    <InternalUseButton
      styleType="ghost"
      size="extra-small"
      label={label}
      accessibilityLabel={of ? `${label}: ${of}` : label}
      {...button}
    />
  );
}
