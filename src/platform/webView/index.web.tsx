/*
 * Shows a page in an iframe and deals with it through posted messages. Inline HTML takes two
 * loads: `INLINE_PAGE` comes first and is sent the text, and after the second load the entries and
 * the script follow. In the other direction a string goes to `onMessage`, while objects carry an
 * address or one of the app's own links. Any message accepted from the frame ends the silence
 * timer.
 */
import { forwardRef, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { openLink } from '../links';
import { INLINE_PAGE } from './inlinePage';
import { originOf, type WebViewHandle, type WebViewProps } from './types';
import { useSilence } from './useSilence';

export type { WebViewHandle, WebViewProps } from './types';

/**
 * The fields are unknown because another window fills them in; they are checked before use.
 */
type PageMessage = { type?: unknown; address?: unknown };

export const WebView = forwardRef<WebViewHandle, WebViewProps>(function WebView(props, ref) {
  const { html, url, entries, isPrivate, injectedScript, onMessage, onAddress } = props;
  const page = html === undefined ? url : INLINE_PAGE;
  const { origin = originOf(page) } = props;
  // With the app's own origin, a page that somebody else wrote could read the session.
  const isConfined = html !== undefined && originOf(page) === window.location.origin;
  const frame = useRef<HTMLIFrameElement>(null);
  // True from the start for a page with its own address. For inline HTML it turns true at the
  // first load, which sends the text and skips `props.onLoad`.
  const isWritten = useRef(html === undefined);
  const silence = useSilence(onAddress && props.onError);
  // A frame sandboxed without 'allow-same-origin' has an opaque origin that no target address
  // matches, so only '*' reaches it.
  const post = (message: unknown) =>
    frame.current?.contentWindow?.postMessage(message, isConfined ? '*' : origin);
  const inject = (script: string) => post({ type: 'inject', script });
  useImperativeHandle(ref, () => ({
    postMessage: post,
    inject,
    goBack: () => post({ type: 'back' }),
  }));
  useEffect(() => {
    const receive = ({ source, origin: sender, data }: MessageEvent) => {
      // Other frames and windows can post to this window too, so the sender must be this very
      // frame.
      if (source !== frame.current?.contentWindow) return;
      // An opaque origin arrives as the text 'null'.
      if (sender !== (isConfined ? 'null' : origin)) return;
      silence.end();
      if (typeof data === 'string') return onMessage?.(data, url);
      const { type, address } = (data ?? {}) as PageMessage;
      if (typeof address !== 'string') return;
      if (type === 'address' && originOf(address) === origin) onAddress?.(address);
      // A frame cannot follow the app's own links.
      if (type === 'link' && address.startsWith('velmor://'))
        openLink(address).catch(() => undefined);
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, [isConfined, origin, onMessage, onAddress, url, silence.end]);

  const onLoad = () => {
    if (!isWritten.current) {
      isWritten.current = true;
      // Once it is written, the frame loads again.
      return post({ type: 'write', html });
    }
    // Entries are posted before the script, so that they arrive first.
    if (entries) post({ type: 'store', entries, isPrivate });
    if (injectedScript) inject(injectedScript);
    props.onLoad?.();
  };
  return (
    <iframe
      ref={frame}
      src={page}
      sandbox={isConfined ? 'allow-scripts allow-forms allow-popups' : undefined}
      title={props.title ?? 'Page'}
      style={{ border: 0, flex: 1, width: '100%', ...(StyleSheet.flatten(props.style) as object) }}
      onLoad={onLoad}
    />
  );
});
