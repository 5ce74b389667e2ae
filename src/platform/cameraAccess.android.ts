import { PermissionsAndroid } from 'react-native';
import type { CameraReason } from './cameraAccess';

export async function requestCameraAccess(reason: CameraReason): Promise<boolean> {
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA, reason);
  return answer === PermissionsAndroid.RESULTS.GRANTED;
}
