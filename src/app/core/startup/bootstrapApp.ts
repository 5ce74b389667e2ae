import { Platform } from 'react-native';
// Runs at once: it delivers what an earlier start has scheduled.
import '~/platform/localNotifications';
import { setCollectionEnabled } from '~/platform/analytics';
import { onReturnToApp } from '~/platform/appState';
import { setMessagesDisplaySuppressed } from '~/platform/inAppMessages';
import { requestPermission } from '~/platform/localNotifications';
import { restartInNewTimeZone } from '~/platform/timeZone';
import { askForTrackingConsent } from '~/platform/trackingConsent';

async function updateAnalyticsCollection(): Promise<void> {
  if (Platform.OS === 'android') setCollectionEnabled(true);
  if (Platform.OS !== 'ios') return;
  const answer = await askForTrackingConsent();
  if (answer) setCollectionEnabled(answer === 'granted');
}

/** What begins with the app's code and goes on for as long as the app lives. */
export function bootstrapApp(): void {
  setMessagesDisplaySuppressed(false);
  if (Platform.OS === 'android') void requestPermission();
  onReturnToApp(updateAnalyticsCollection);
  restartInNewTimeZone();
}
