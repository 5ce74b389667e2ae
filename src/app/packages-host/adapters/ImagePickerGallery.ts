import type { Gallery, Photo } from '@zq-bc/ports';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { awaitPicture } from '~/platform/awaitedPicture';
import { toPhoto } from './toPhoto';

export class ImagePickerGallery implements Gallery {
  async pickPhoto(): Promise<Photo> {
    return toPhoto(
      await awaitPicture(() =>
        launchImageLibraryAsync({ mediaTypes: ['images'], base64: true, quality: 0.4 }),
      ),
    );
  }
}
