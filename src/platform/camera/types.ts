import type { StyleProp, ViewStyle } from 'react-native';

/**
 * "refused": the person doesn't let the app use the camera; "missing": the device gives none. The
 * preview is black then.
 */
export type CameraState = 'starting' | 'ready' | 'refused' | 'missing';

export type CameraHandle = {
  /** The address of a picture of what the camera sees, as good as it can. */
  takePicture: () => Promise<string>;
};

export type CameraPreviewProps = {
  /** Told of each change after "starting". */
  onState: (state: CameraState) => void;
  style?: StyleProp<ViewStyle>;
};
