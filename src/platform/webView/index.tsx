import { forwardRef, useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import { originOf, type WebViewHandle, type WebViewProps } from './types';

export type { WebViewHandle, WebViewProps } from './types';

export const WebView = forwardRef<WebViewHandle, WebViewProps>(function WebView(props, ref) {
  const { url, origin = originOf(url), injectedScript, onMessage, onLoad, onError } = props;
  const view = useRef<NativeWebView>(null);
  useImperativeHandle(ref, () => ({
    postMessage: (message) => view.current?.postMessage(message),
    inject: (script) => view.current?.injectJavaScript(script),
    reload: () => view.current?.reload(),
  }));
  return (
    <NativeWebView
      ref={view}
      source={{ uri: url }}
      style={props.style}
      injectedJavaScript={injectedScript}
      originWhitelist={['https://*', 'http://localhost*']}
      // A frame inside the page is the page's own affair.
      onShouldStartLoadWithRequest={({ url: next, isTopFrame }) =>
        isTopFrame === false || (props.shouldOpen?.(next) ?? true)
      }
      onMessage={({ nativeEvent }) => {
        if (originOf(nativeEvent.url) === origin) onMessage?.(nativeEvent.data, nativeEvent.url);
      }}
      onLoad={onLoad}
      onError={onError}
      onHttpError={onError}
    />
  );
});
