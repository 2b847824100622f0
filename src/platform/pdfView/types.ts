import type { StyleProp, ViewStyle } from 'react-native';

export type PdfViewProps = {
  /** Loaded once, without the session and past every cache. */
  url: string;
  /** From 0 to 1, as far as the sender says how long the file is. */
  onProgress?: (part: number) => void;
  onLoad?: () => void;
  onError?: (error: Error) => void;
  style?: StyleProp<ViewStyle>;
};
