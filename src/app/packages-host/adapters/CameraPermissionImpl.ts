import type { PhotoPermission } from '@zq-bc/ports';
import { getCameraPermissionsAsync, requestCameraPermissionsAsync } from 'expo-image-picker';

export class CameraPermissionImpl implements PhotoPermission {
  async hasPermission(): Promise<boolean> {
    return (await getCameraPermissionsAsync()).granted;
  }

  async getPermission(): Promise<void> {
    await requestCameraPermissionsAsync();
  }
}
