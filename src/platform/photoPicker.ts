import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { awaitPicture } from './awaitedPicture';
import { systemAlert } from './systemAlert';

interface PhotoPickerTexts {
  title: string;
  fromCamera: string;
  fromLibrary: string;
  cancel: string;
  permissionDenied: { title: string; text: string };
}

/** The chosen photo as an image source, or why there is none. */
export interface PhotoAnswer {
  uri?: string;
  width?: number;
  height?: number;
  fileName?: string | null;
  /** In bytes. */
  fileSize?: number;
  didCancel?: boolean;
  error?: string;
}

function answerOf({ assets }: ImagePickerResult): PhotoAnswer {
  const [photo] = assets ?? [];
  if (!photo) return { didCancel: true };
  const { uri, width, height, fileName, fileSize } = photo;
  return { uri, width, height, fileName, fileSize };
}

async function fromCamera({ permissionDenied }: PhotoPickerTexts): Promise<PhotoAnswer> {
  if (!(await requestCameraPermissionsAsync()).granted) {
    systemAlert(permissionDenied.title, permissionDenied.text, [{ text: 'Ok' }]);
    return { didCancel: true };
  }
  return answerOf(await awaitPicture(() => launchCameraAsync({ mediaTypes: ['images'] })));
}

/** An iPhone's photos come as JPEG, which is what they are sent as. */
const libraryOptions: ImagePickerOptions = {
  mediaTypes: ['images'],
  preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
};

const fromLibrary = async () => answerOf(await awaitPicture(() => launchImageLibraryAsync(libraryOptions)));

/** Lets the customer take a photo or choose one. */
export function pickPhoto(texts: PhotoPickerTexts): Promise<PhotoAnswer> {
  return new Promise(resolve => {
    const take = (source: () => Promise<PhotoAnswer>) => () =>
      resolve(source().catch((error: unknown) => ({ error: String(error) })));
    systemAlert(texts.title, '', [
      { text: texts.fromCamera, onPress: take(() => fromCamera(texts)) },
      { text: texts.fromLibrary, onPress: take(fromLibrary) },
      { text: texts.cancel, onPress: () => resolve({ didCancel: true }) },
    ]);
  });
}
