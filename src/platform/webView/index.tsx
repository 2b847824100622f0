/*
 * Shows a web page or inline HTML in a native view and controls what passes between it and the
 * app. Scripts and storage entries are wrapped to take effect only on pages of `origin`, and
 * messages from other pages are dropped. Moves of the page go through `mayOpen`. A failure comes
 * from the view's own errors or, if both `onAddress` and `onError` are given, from the silence
 * timer.
 */
import { forwardRef, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import { useEffectEvent } from '../effectEvent';
import { openLink } from '../links';
import { onlyOnPagesOf, storeEntries } from './scripts';
import { originOf, type WebViewHandle, type WebViewProps } from './types';
import { useSilence } from './useSilence';

export type { WebViewHandle, WebViewProps } from './types';

const EMPTY_STORAGE = 'window.localStorage.clear(); window.sessionStorage.clear();';

/** Everything else, such as "mailto:" and the app's own links, is the system's affair. */
const isPage = (next: string, url: string) =>
  /^(https:|about:|data:|blob:|http:\/\/localhost[:/])/.test(next) ||
  originOf(next) === originOf(url);

export const WebView = forwardRef<WebViewHandle, WebViewProps>(function WebView(props, ref) {
  const { url, html, origin = originOf(url), entries = {}, isPrivate, injectedScript = '' } = props;
  const { onMessage, onAddress, onLoad, onError } = props;
  const view = useRef<NativeWebView>(null);
  const silence = useSilence(onAddress && onError);
  const inject = (script: string) => view.current?.injectJavaScript(onlyOnPagesOf(origin, script));
  useImperativeHandle(ref, () => ({
    postMessage: (message) => view.current?.postMessage(message),
    inject,
    goBack: () => view.current?.goBack(),
  }));
  // Android's private mode leaves the local storage as it is.
  const emptyStorage = useEffectEvent(() => () => void (isPrivate && inject(EMPTY_STORAGE)));
  // A layout effect is cleaned up while `view.current` is still set. The cleanup of a plain effect
  // would come after the ref is cleared, and `inject` would then do nothing.
  useLayoutEffect(() => emptyStorage(), []);

  /** Android names an inline page by no address of its own. */
  const isHeard = (address: string) =>
    originOf(address) === origin || (html !== undefined && address === 'about:blank');
  // False keeps the view where it is. An https address is left to `shouldOpen` and allowed without
  // one; "mailto:" goes to `openLink` and is refused here, as is a plain http address of another
  // origin than `url`.
  const mayOpen = (next: string) => {
    if (isPage(next, url)) return props.shouldOpen?.(next) ?? true;
    openLink(next).catch(() => undefined);
    return false;
  };
  // Ends the watch first, so that the timer does not tell of the same failure a second time.
  const fail = () => {
    silence.end();
    onError?.();
  };
  return (
    <NativeWebView
      ref={view}
      source={html === undefined ? { uri: url } : { html, baseUrl: url }}
      style={props.style}
      injectedJavaScript={onlyOnPagesOf(origin, storeEntries(entries) + injectedScript)}
      incognito={isPrivate}
      scalesPageToFit={false}
      bounces={false}
      originWhitelist={['*']}
      // A frame inside the page is the page's own affair.
      onShouldStartLoadWithRequest={({ url: next, isTopFrame }) =>
        isTopFrame === false || mayOpen(next)
      }
      onMessage={({ nativeEvent }) => {
        if (isHeard(nativeEvent.url)) onMessage?.(nativeEvent.data, nativeEvent.url);
      }}
      onNavigationStateChange={({ url: address }) => onAddress?.(address)}
      onLoadProgress={silence.note}
      onLoadEnd={silence.end}
      onLoad={onLoad}
      onError={fail}
      onHttpError={fail}
    />
  );
});
