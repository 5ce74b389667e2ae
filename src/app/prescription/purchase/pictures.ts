import type { PhotoAnswer } from '~/platform/photoPicker';
import { readBase64, resizePicture } from '~/platform/pictureFiles';

const MEGABYTE = 1_048_576;

/** The picture, smaller when its file is larger than so many megabytes; nothing without a size. */
export async function resizeImageTo(
  image: PhotoAnswer | undefined,
  limit: number,
): Promise<{ path: string } | undefined> {
  if (!image?.uri || !image.fileSize) return undefined;
  const ratio = limit / (image.fileSize / MEGABYTE);
  if (ratio > 1 || !image.width || !image.height) return { path: image.uri };
  const [width, height] = [image.width, image.height].map(side => Math.max(1, Math.round(side * ratio)));
  return { path: await resizePicture(image.uri, width as number, height as number) };
}

export const filePathToBase64 = async (path: string): Promise<string> =>
  `data:image/jpeg;base64,${await readBase64(path)}`;
