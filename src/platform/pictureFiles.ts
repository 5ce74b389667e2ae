import { File } from 'expo-file-system';
import { manipulateAsync, SaveFormat } from 'expo-image-manipulator';

/** Writes the picture anew in this size, as JPEG, and gives the new file's address. */
export async function resizePicture(uri: string, width: number, height: number): Promise<string> {
  const resized = await manipulateAsync(uri, [{ resize: { width, height } }], {
    compress: 1,
    format: SaveFormat.JPEG,
  });
  return resized.uri;
}

/** A file's content in Base64. */
export const readBase64 = (path: string): Promise<string> => new File(path).base64();

/** Takes away what the phone wrote for the app alone, which else stays for weeks; the customer's own photo stays. */
export function removeCopy(uri: string): void {
  try {
    new File(uri).delete();
  } catch {
    // It has gone already.
  }
}
