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
  /** Told where on the screen it was: the page may still be on its way in. */
  onTap: (pageX: number) => void;
};

/** A story, which takes taps all over. */
export const StoryPage = forwardRef<StoryPageHandle, Props>(function StoryPage(props, ref) {
  const { html, title, onTap } = props;
  const container = useRef<View>(null);
  const frame = useRef<StoryFrameHandle>(null);
  useImperativeHandle(ref, () => ({
    speak: (as) => frame.current?.speak(as),
    takePicture: () => capture(container),
  }));
  return (
    <View ref={container} collapsable={false} style={styles.page}>
      <StoryFrame key={html} ref={frame} html={html} title={title} style={styles.page} />
      {/* The buttons below do the same for those who do not see this one. */}
      <Pressable
        testID="storyTaps"
        aria-hidden
        focusable={false}
        tabIndex={-1}
        onPress={({ nativeEvent }) => onTap(nativeEvent.pageX)}
        style={styles.taps}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  taps: { ...StyleSheet.absoluteFill },
});
