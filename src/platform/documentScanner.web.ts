import { launchCameraAsync } from 'expo-image-picker';
import type { ScannedPage } from './documentScanner';

/** A browser finds no edges: the customer chooses an image as it is. */
export async function scanDocument(quality: number): Promise<ScannedPage | undefined> {
  const { assets } = await launchCameraAsync({ base64: true, quality: quality / 100 });
  const base64 = assets?.[0]?.base64;
  return base64 ? { base64, hasMore: false } : undefined;
}
