import { Linking, Platform } from 'react-native';
import { systemAlert } from '~/platform/systemAlert';
import { Localized } from '../texts';

/** Opens the app's page of the phone's settings; a browser has none. */
export function openAppSettings(onOpened?: () => void): void {
  void Linking.openSettings?.();
  onOpened?.();
}

/** Asks the customer to change a permission in the phone's settings. */
export function showSettingsAlert(
  text: string,
  confirmText: string,
  onCancel?: () => void,
  onOpened?: () => void,
): void {
  const [title, message] = Platform.OS === 'ios' ? [text, ''] : ['', text];
  systemAlert(title, message, [
    { text: Localized.strings.general.cancel, onPress: onCancel },
    { text: confirmText, onPress: () => openAppSettings(onOpened) },
  ]);
}
