import { DOUBLE_TAP } from '@zq-bc/design-system';
import { Alert } from 'react-native';

export interface AlertButton {
  text: string;
  /** How iOS draws the button. */
  style?: 'cancel' | 'destructive';
  onPress?: () => void;
}

export function systemAlert(title: string, message: string, buttons: AlertButton[]): void {
  const start = performance.now();
  const ask = () => systemAlert(title, message, buttons);
  // Android lets the second tap of a double tap answer what nobody has read.
  const answer = (onPress?: () => void) => () =>
    performance.now() - start < DOUBLE_TAP ? ask() : onPress?.();
  Alert.alert(
    title,
    message,
    buttons.map(button => ({ ...button, onPress: answer(button.onPress) })),
  );
}
