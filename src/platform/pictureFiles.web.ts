import { manipulateAsync, SaveFormat } from 'expo-image-manipulator';

export async function resizePicture(uri: string, width: number, height: number): Promise<string> {
  const resized = await manipulateAsync(uri, [{ resize: { width, height } }], {
    compress: 1,
    format: SaveFormat.JPEG,
  });
  return resized.uri;
}

export async function readBase64(path: string): Promise<string> {
  const blob = await (await fetch(path)).blob();
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).replace(/^[^,]*,/, ''));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });
}

/** A browser writes none. */
export function removeCopy(_uri: string): void {}
