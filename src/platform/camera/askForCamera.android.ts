import { PermissionsAndroid } from 'react-native';

/** Android lets the app say why when it asks again. */
export const askForCamera = async (): Promise<boolean> => {
  const { PERMISSIONS, RESULTS } = PermissionsAndroid;
  const answer = await PermissionsAndroid.request(PERMISSIONS.CAMERA, {
    title: 'Permission to use camera',
    message: 'We need your permission to use your camera',
    buttonPositive: 'Ok',
    buttonNegative: 'Cancel',
  });
  return answer === RESULTS.GRANTED;
};
