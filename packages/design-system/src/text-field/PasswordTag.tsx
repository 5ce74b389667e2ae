import { InternalUseButton } from '../button/InternalUseButton';

interface PasswordTagProps {
  hidden: boolean;
  disabled: boolean;
  onPress: () => void;
}

/** Shows or hides a password. */
export const PasswordTag = ({ hidden, disabled, onPress }: PasswordTagProps) => (
  <InternalUseButton
    styleType="ghost"
    size="extra-small"
    label={hidden ? 'Mostrar' : 'Ocultar'}
    disabled={disabled}
    onPress={onPress}
  />
);
