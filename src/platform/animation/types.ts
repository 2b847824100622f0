import type { StyleProp, ViewStyle } from 'react-native';

export type AnimationProps = {
  /** A parsed animation file, or the address of one. */
  source: object | string;
  autoPlay?: boolean;
  loop?: boolean;
  speed?: number;
  /** First and last frame of the part to play. */
  frames?: [number, number];
  onFinish?: () => void;
  style?: StyleProp<ViewStyle>;
};
