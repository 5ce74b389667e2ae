import { CameraException, type Photo } from '@zq-bc/ports';
import type { ImagePickerResult } from 'expo-image-picker';

/** The photo that the customer took or chose. Fails when they gave up. */
export function toPhoto({ assets }: ImagePickerResult): Photo {
  const [asset] = assets ?? [];
  if (!asset?.base64) throw new CameraException();
  return { base64: asset.base64, filename: asset.fileName ?? '', size: asset.fileSize ?? 0 };
}
