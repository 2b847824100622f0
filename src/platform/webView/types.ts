import type { StyleProp, ViewStyle } from 'react-native';

export type WebViewHandle = {
  /** Gives the page a text message (in a browser only to a page of `origin`). */
  postMessage: (message: string) => void;
  /** Runs in the page. Browsers hand it over like `injectedScript`. */
  inject: (script: string) => void;
  reload: () => void;
};

export type WebViewProps = {
  url: string;
  /** Only messages from pages of this origin are delivered; by default that of `url`. */
  origin?: string;
  /** Runs in the page after each load. Browsers hand it over as a message of type "inject". */
  injectedScript?: string;
  onMessage?: (message: string, pageUrl: string) => void;
  onLoad?: () => void;
  onError?: () => void;
  /** Asked before the page moves elsewhere; false keeps it. A browser's frame cannot ask. */
  shouldOpen?: (url: string) => boolean;
  style?: StyleProp<ViewStyle>;
  title?: string;
};

export const originOf = (url: string): string => {
  try {
    return new URL(url).origin;
  } catch {
    return '';
  }
};
