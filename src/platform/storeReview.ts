import { isAvailableAsync, requestReview } from 'expo-store-review';

/** Asks for a review in the app's store, as often as the phone allows; a browser has no store. */
export async function askForReview(): Promise<void> {
  if (await isAvailableAsync()) await requestReview();
}
