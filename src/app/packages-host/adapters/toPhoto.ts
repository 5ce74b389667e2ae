import { CameraException, type Photo } from '@zq-bc/ports';
import type { ImagePickerResult } from 'expo-image-picker';
import { takePhotoFile } from '~/platform/photoFiles';

/** The photo that the customer took or chose. Fails when they gave up. */
export function toPhoto({ assets }: ImagePickerResult): Photo {
  const [asset] = assets ?? [];
  if (!asset?.base64) throw new CameraException();
  const { base64, fileName: filename, size } = takePhotoFile(asset);
  return { base64, filename, size };
}
