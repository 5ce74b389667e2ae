import {
  CameraType,
  getCameraPermissionsAsync,
  getMediaLibraryPermissionsAsync,
  type ImagePickerAsset,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from 'expo-image-picker';
import { awaitPicture } from './awaitedPicture';
import { removeCopy } from './pictureFiles';

export type PhotoSource = 'camera' | 'library';

export interface PhotoFile {
  /** The file's content without a data prefix. */
  base64: string;
  fileName: string;
  type: string;
  /** In bytes. */
  size: number;
}

const options: ImagePickerOptions = {
  mediaTypes: ['images'],
  cameraType: CameraType.back,
  base64: true,
  quality: 0.4,
};

/** Without asking the customer. */
export const mayUsePhotos = async (source: PhotoSource): Promise<boolean> =>
  (await (source === 'camera' ? getCameraPermissionsAsync() : getMediaLibraryPermissionsAsync())).granted;

export const askForPhotos = async (source: PhotoSource): Promise<boolean> =>
  (await (source === 'camera' ? requestCameraPermissionsAsync() : requestMediaLibraryPermissionsAsync()))
    .granted;

export const sizeOfBase64 = (base64: string): number =>
  (base64.length * 3) / 4 - (/=*$/.exec(base64)?.[0].length ?? 0);

/** An iPhone names the original ("IMG_1.HEIC"), though what it gives is always JPEG. */
export function toPhotoFile({ base64, fileName, mimeType }: ImagePickerAsset): PhotoFile {
  if (!base64) throw new Error('The photo has no content');
  const isJpeg = base64.startsWith('/9j/') || !mimeType;
  const type = isJpeg ? 'image/jpeg' : mimeType;
  const name = fileName?.replace(/\.\w+$/, '') || 'Receita';
  const ending = isJpeg ? 'jpg' : type.replace(/^image\//, '');
  return { base64, fileName: `${name}.${ending}`, type, size: sizeOfBase64(base64) };
}

/** The photo as it is sent. Nothing of it stays on the phone. */
export function takePhotoFile(photo: ImagePickerAsset): PhotoFile {
  removeCopy(photo.uri);
  return toPhotoFile(photo);
}

/** A photo that the customer takes or chooses; nothing when they give up. Fails when the phone can't. */
export async function getPhotoFile(source: PhotoSource): Promise<PhotoFile | undefined> {
  const launch = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  const [photo] = (await awaitPicture(() => launch(options))).assets ?? [];
  return photo && takePhotoFile(photo);
}
