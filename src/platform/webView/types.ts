import type { StyleProp, ViewStyle } from 'react-native';

export type WebViewHandle = {
  /** Gives the page a text message (in a browser only to a page of `origin`). */
  postMessage: (message: string) => void;
  /** Runs in the page, if it is one of `origin`. Browsers hand it over like `injectedScript`. */
  inject: (script: string) => void;
  /** To the page before, within the view. Nothing happens on the first one. */
  goBack: () => void;
};

/** A view with another `key` loads its page anew. */
export type WebViewProps = {
  url: string;
  /** Shown in the place of the page at `url`, which then only says where it belongs. */
  html?: string;
  /** The only pages that are heard and get scripts and entries; by default those beside `url`. */
  origin?: string;
  /** What pages of `origin` find in their local storage, written after each load. */
  entries?: Record<string, string>;
  /** Nothing that pages store outlives the view. */
  isPrivate?: boolean;
  /** Runs in the page after each load. Browsers hand it over as a message of type "inject". */
  injectedScript?: string;
  onMessage?: (message: string, pageUrl: string) => void;
  /**
   * The address of the page, when it starts or finishes loading and when only its fragment changes.
   * In a browser the pages of `origin` report it, see `backend/site/webApp/bridge.ts`; with this
   * handler, 30 seconds without a sign of the page count as a failed load.
   */
  onAddress?: (address: string) => void;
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
