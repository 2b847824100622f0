import { forwardRef, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { originOf, type WebViewHandle, type WebViewProps } from './types';

export type { WebViewHandle, WebViewProps } from './types';

export const WebView = forwardRef<WebViewHandle, WebViewProps>(function WebView(props, ref) {
  const { url, origin = originOf(url), injectedScript, onMessage, onLoad, onError } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const post = (message: unknown) => frame.current?.contentWindow?.postMessage(message, origin);
  const inject = (script: string) => post({ type: 'inject', script });
  useImperativeHandle(ref, () => ({
    postMessage: post,
    inject,
    reload: () => {
      if (frame.current) frame.current.src = url;
    },
  }));
  useEffect(() => {
    const receive = (event: MessageEvent) => {
      if (event.source !== frame.current?.contentWindow || event.origin !== origin) return;
      if (typeof event.data === 'string') onMessage?.(event.data, url);
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, [origin, onMessage, url]);
  return (
    <iframe
      ref={frame}
      src={url}
      title={props.title ?? 'Page'}
      style={{ border: 0, flex: 1, width: '100%', ...(StyleSheet.flatten(props.style) as object) }}
      onLoad={() => {
        if (injectedScript) inject(injectedScript);
        onLoad?.();
      }}
      onError={onError}
    />
  );
});
