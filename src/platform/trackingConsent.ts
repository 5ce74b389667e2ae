import { getTrackingPermissionsAsync, requestTrackingPermissionsAsync } from 'expo-tracking-transparency';

/** Asks the customer whether the app may track, if that is still open; otherwise gives nothing. */
export async function askForTrackingConsent(): Promise<'granted' | 'denied' | undefined> {
  const { status } = await getTrackingPermissionsAsync();
  if (status !== 'undetermined') return undefined;
  const answer = await requestTrackingPermissionsAsync();
  return answer.granted ? 'granted' : 'denied';
}
