import { forwardRef, useImperativeHandle, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { capture } from '@/platform/capture';
import { StoryFrame, type StoryFrameHandle } from '@/platform/storyFrame';

export type StoryPageHandle = StoryFrameHandle & {
  /** The address of a picture of the page. */
  takePicture: () => Promise<string>;
};

type Props = {
  html: string;
  title: string;
  onPrevious: () => void;
  onNext: () => void;
};

/** A story, on which a tap leads on, or at its left edge back. */
export const StoryPage = forwardRef<StoryPageHandle, Props>(function StoryPage(props, ref) {
  const { html, title, onPrevious, onNext } = props;
  const container = useRef<View>(null);
  const frame = useRef<StoryFrameHandle>(null);
  useImperativeHandle(ref, () => ({
    speak: (as) => frame.current?.speak(as),
    takePicture: () => capture(container),
  }));
  return (
    <View ref={container} collapsable={false} style={styles.page}>
      <StoryFrame key={html} ref={frame} html={html} title={title} style={styles.page} />
      {/* The buttons below do the same for those who do not see these. */}
      <View aria-hidden style={styles.taps}>
        <Pressable focusable={false} tabIndex={-1} onPress={onPrevious} style={styles.previous} />
        <Pressable focusable={false} tabIndex={-1} onPress={onNext} style={styles.next} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  taps: { ...StyleSheet.absoluteFill, flexDirection: 'row' },
  previous: { flex: 1 },
  next: { flex: 2 },
});
