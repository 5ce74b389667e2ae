import { startActivityAsync } from 'expo-intent-launcher';
import { Linking, Platform } from 'react-native';

const addresses: Partial<Record<typeof Platform.OS, string>> = { ios: 'message:', web: 'mailto:' };

/** Opens the inbox of the phone's mail app. Android lets the customer choose where there are several. */
export async function openMailInbox(): Promise<void> {
  const address = addresses[Platform.OS];
  const opening = address
    ? Linking.openURL(address)
    : startActivityAsync('android.intent.action.MAIN', { category: 'android.intent.category.APP_EMAIL' });
  await opening.catch(() => {});
}
