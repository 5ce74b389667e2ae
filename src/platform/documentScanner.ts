import { Directory, Paths } from 'expo-file-system';
import DocumentScanner, { ResponseType } from 'react-native-document-scanner-plugin';
import { awaitPicture } from './awaitedPicture';
import { recordError } from './crashReporting';
import { SCANNER_FOLDER } from './files';
import { getPhotoFile } from './photoFiles';

export interface ScannedPage {
  /** The page's picture, a JPEG. */
  base64: string;
  /** iPhones let the customer scan one page after the other. */
  hasMore: boolean;
}

function removeLeftovers(): void {
  try {
    const folder = new Directory(Paths.cache, SCANNER_FOLDER);
    if (folder.exists) folder.delete();
  } catch (error) {
    recordError(error as Error);
  }
}

async function scan(quality: number): Promise<string[]> {
  const { scannedImages } = await awaitPicture(() =>
    DocumentScanner.scanDocument({
      responseType: ResponseType.Base64,
      maxNumDocuments: 1,
      croppedImageQuality: quality,
    }),
  );
  removeLeftovers();
  return scannedImages ?? [];
}

/** For phones without a scanner, or with too little memory for it. */
async function takePhoto(): Promise<string[]> {
  const photo = await getPhotoFile('camera');
  return photo ? [photo.base64] : [];
}

/** Has the customer photograph and crop one page. Gives nothing when they gave up. */
export async function scanDocument(quality: number): Promise<ScannedPage | undefined> {
  const [first, ...others] = await scan(quality).catch((error: Error) => {
    recordError(error);
    return takePhoto();
  });
  // Android breaks the text into lines.
  return first ? { base64: first.replace(/\s/g, ''), hasMore: others.length > 0 } : undefined;
}
