import { Linking, Platform } from 'react-native';

/** Opens the phone's mail app. Only iOS knows an address for the inbox; elsewhere the phone lets the customer choose an app. */
export async function openMailInbox(): Promise<void> {
  await Linking.openURL(Platform.OS === 'ios' ? 'message:' : 'mailto:').catch(() => {});
}
