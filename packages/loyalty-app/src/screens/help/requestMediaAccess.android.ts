import { PermissionsAndroid } from 'react-native';

const { RECORD_AUDIO, CAMERA } = PermissionsAndroid.PERMISSIONS;

/** Without an answer the page goes on all the same, and meets the missing permission itself. */
export function requestMediaAccess(): void {
  PermissionsAndroid.requestMultiple([RECORD_AUDIO, CAMERA]).catch(() => {});
}
