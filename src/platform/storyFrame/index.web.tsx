import { forwardRef, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { INLINE_PAGE } from '../webView/inlinePage';
import type { StoryFrameHandle, StoryFrameProps } from './types';
import { WORDING } from './wording';

export type { StoryFrameHandle, StoryFrameProps } from './types';

/**
 * A page that the backend wrote for the person to share. Its frame has an origin of its own, so the
 * app cannot look into it: a capture gets its picture from `takeFramePicture` (`framePicture.ts`).
 */
export const StoryFrame = forwardRef<StoryFrameHandle, StoryFrameProps>(function StoryFrame(
  { html, title, style },
  ref,
) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [loads, setLoads] = useState(0);
  const post = (message: object) => frame.current?.contentWindow?.postMessage(message, '*');
  useImperativeHandle(ref, () => ({
    speak: (as) => post({ type: 'inject', script: WORDING[as] }),
  }));
  const onLoad = () => {
    // The empty page takes in the story, and then loads again.
    if (loads === 0) post({ type: 'write', html });
    setLoads(loads + 1);
  };
  return (
    <iframe
      ref={frame}
      src={INLINE_PAGE}
      sandbox="allow-scripts"
      title={title}
      tabIndex={-1}
      style={{
        ...(StyleSheet.flatten(style) as object),
        border: 0,
        width: '100%',
        height: '100%',
        opacity: loads > 1 ? 1 : 0,
      }}
      onLoad={onLoad}
    />
  );
});
