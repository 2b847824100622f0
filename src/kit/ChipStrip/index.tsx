/*
 * Lays its children out in one scrolling line and covers the right edge with a gradient while
 * content remains beyond it. Layout, content size and scroll events each bring one number to
 * `measure`, which decides from all three together.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';

type Props = Pick<ScrollViewProps, 'contentContainerStyle' | 'style' | 'children'> & {
  label: string;
  /** What the strip stands on, like "#1A1A1A". */
  ground: string;
};

/** Options in one line, which fades out at the right as long as more of them follow. */
export const ChipStrip = ({ label, ground, style, contentContainerStyle, children }: Props) => {
  const [hasMore, setHasMore] = useState(false);
  const measures = useRef({ seen: 0, all: 0, offset: 0 });
  // The events may come in any order: while the content's width is still unknown, `all` is 0 and
  // the fade stays hidden.
  const measure = (changed: Partial<typeof measures.current>) => {
    measures.current = { ...measures.current, ...changed };
    const { seen, all, offset } = measures.current;
    // A scroll that ends a fraction short still counts as the end. With 300 seen of 500, offset
    // 198 keeps the fade (498 < 499) and 199 removes it.
    setHasMore(offset + seen < all - 1);
  };
  // The gradient appends `00` to `ground` as its alpha, so `ground` has to be a six-digit hex
  // colour.
  return (
    <View style={[styles.strip, style]}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onLayout={({ nativeEvent }) => measure({ seen: nativeEvent.layout.width })}
        onContentSizeChange={(all) => measure({ all })}
        onScroll={({ nativeEvent }) => measure({ offset: nativeEvent.contentOffset.x })}
        contentContainerStyle={contentContainerStyle}
        role="radiogroup"
        aria-label={label}
      >
        {children}
      </ScrollView>
      {hasMore ? (
        <LinearGradient
          colors={[`${ground}00`, ground]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.fade}
        />
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  fade: { position: 'absolute', top: 0, right: 0, bottom: 0, width: 48, pointerEvents: 'none' },
});
