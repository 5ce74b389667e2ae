import { launchCameraAsync } from 'expo-image-picker';

/** A browser finds no edges: the customer chooses an image as it is. */
export async function scanDocument(quality: number): Promise<string | undefined> {
  const { assets } = await launchCameraAsync({ base64: true, quality: quality / 100 });
  return assets?.[0]?.base64 ?? undefined;
}
