import { forwardRef, useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import { originOf, type WebViewHandle, type WebViewProps } from './types';

export type { WebViewHandle, WebViewProps } from './types';

export const WebView = forwardRef<WebViewHandle, WebViewProps>(function WebView(props, ref) {
  const { url, origin = originOf(url), injectedScript, onMessage, onLoad, onError } = props;
  const view = useRef<NativeWebView>(null);
  useImperativeHandle(ref, () => ({
    postMessage: (message) => view.current?.postMessage(message),
    reload: () => view.current?.reload(),
  }));
  return (
    <NativeWebView
      ref={view}
      source={{ uri: url }}
      style={props.style}
      injectedJavaScript={injectedScript}
      originWhitelist={['https://*', 'http://localhost*']}
      onShouldStartLoadWithRequest={(request) => props.shouldOpen?.(request.url) ?? true}
      onMessage={({ nativeEvent }) => {
        if (originOf(nativeEvent.url) === origin) onMessage?.(nativeEvent.data, nativeEvent.url);
      }}
      onLoad={onLoad}
      onError={onError}
      onHttpError={onError}
    />
  );
});
