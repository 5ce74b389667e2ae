import type { PhotoPermission } from '@zq-bc/ports';
import { getMediaLibraryPermissionsAsync, requestMediaLibraryPermissionsAsync } from 'expo-image-picker';

/** The picker asks for the permission that the phone's version knows: images, or all files on older ones. */
export class GalleryPermissionImpl implements PhotoPermission {
  async hasPermission(): Promise<boolean> {
    return (await getMediaLibraryPermissionsAsync()).granted;
  }

  async getPermission(): Promise<void> {
    await requestMediaLibraryPermissionsAsync();
  }
}
