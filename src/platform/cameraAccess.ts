import { Camera } from 'expo-camera';

/** What Android shows a customer who has refused before. */
export interface CameraReason {
  title: string;
  message: string;
  buttonPositive: string;
  buttonNegative: string;
}

/** Asks for the camera where it hasn't been granted yet, and tells whether it may be used. */
export const requestCameraAccess = async (_reason: CameraReason): Promise<boolean> =>
  (await Camera.requestCameraPermissionsAsync()).granted;
