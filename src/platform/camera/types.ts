import type { StyleProp, ViewStyle } from 'react-native';

/** The person doesn't let the app use it, or the device gives none. */
export type CameraTrouble = 'refused' | 'missing';

export type CameraHandle = {
  /** The address of the picture that the camera sees, as good as it can. */
  takePicture: () => Promise<string>;
};

export type CameraPreviewProps = {
  /** From then on the preview stays black. */
  onTrouble: (trouble: CameraTrouble) => void;
  style?: StyleProp<ViewStyle>;
};
