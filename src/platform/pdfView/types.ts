import type { StyleProp, ViewStyle } from 'react-native';

export type PdfViewProps = {
  /** Loaded once, without the session. */
  url: string;
  /** The file holds nothing private and may stay on the device for the next time. */
  canBeKept?: boolean;
  /** From 0 to 1, as far as the sender says how long the file is. */
  onProgress?: (part: number) => void;
  onLoad?: () => void;
  onError?: (error: Error) => void;
  style?: StyleProp<ViewStyle>;
};
