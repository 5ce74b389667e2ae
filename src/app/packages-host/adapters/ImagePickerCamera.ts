import { type Camera, CameraException, type Photo } from '@zq-bc/ports';
import { CameraType, launchCameraAsync } from 'expo-image-picker';
import { Platform } from 'react-native';
import { awaitPicture } from '~/platform/awaitedPicture';
import { toPhoto } from './toPhoto';

export class ImagePickerCamera implements Camera {
  async takePhoto(): Promise<Photo> {
    const result = await awaitPicture(() =>
      launchCameraAsync({
        mediaTypes: ['images'],
        cameraType: CameraType.back,
        base64: true,
        quality: Platform.OS === 'ios' ? 0.1 : 0.4,
      }),
    ).catch(() => {
      throw new CameraException();
    });
    return toPhoto(result);
  }
}
