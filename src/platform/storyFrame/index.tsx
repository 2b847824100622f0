import { forwardRef, useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import type { StoryFrameHandle, StoryFrameProps } from './types';
import { WORDING } from './wording';

export type { StoryFrameHandle, StoryFrameProps } from './types';

/** A story is one page, which leads nowhere else. */
const isOwnPage = (url: string) => /^(about:|data:)/.test(url);

/**
 * A page that the backend wrote for the person to share. On a phone a capture of the views around it
 * holds the page too; in a browser `takeFramePicture` (`framePicture.ts`) asks the frame for it.
 */
export const StoryFrame = forwardRef<StoryFrameHandle, StoryFrameProps>(function StoryFrame(
  { html, style },
  ref,
) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    speak: (as) => view.current?.injectJavaScript(WORDING[as]),
  }));
  return (
    <WebView
      ref={view}
      source={{ html }}
      style={style}
      // What is not listed here would be opened outside of the app.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => isTopFrame === false || isOwnPage(url)}
      cacheEnabled
      bounces={false}
      scrollEnabled={false}
      scalesPageToFit={false}
      setBuiltInZoomControls={false}
      automaticallyAdjustContentInsets
      directionalLockEnabled
    />
  );
});
