import { Alert } from 'react-native';

export interface AlertButton {
  text: string;
  /** How iOS draws the button. */
  style?: 'cancel' | 'destructive';
  onPress?: () => void;
}

export function systemAlert(title: string, message: string, buttons: AlertButton[]): void {
  Alert.alert(title, message, buttons);
}
