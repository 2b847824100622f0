import { Camera } from 'expo-camera';

/** Tells whether the app may use the camera. */
export const askForCamera = async (): Promise<boolean> =>
  (await Camera.requestCameraPermissionsAsync()).granted;
