/*
 * Keeps at most two pages mounted, the current one and the one leaving, and slides the row that
 * holds them. A new index is noted during render, then effects start the animation, move the focus
 * and set the timer that removes the old page.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useShieldedTurns } from '@/kit/Layers';
import { takeFocus } from '@/platform/reach';

const duration = 300;

type Pages = { current: number; leaving?: number };

type Props = {
  /** The page to show; below 0 there is none. */
  index: number;
  isCentred: (index: number) => boolean;
  renderPage: (index: number) => ReactNode;
};

/** Pages side by side that only the program turns. */
export const Pager = ({ index, isCentred, renderPage }: Props) => {
  const { width } = useWindowDimensions();
  const [pages, setPages] = useState<Pages>({ current: index });
  // Setting state during render makes React render again before it commits, so the old page does
  // not vanish for a frame. Going from 2 to 3 stores current 3 and leaving 2; the next pass finds
  // them equal and stops.
  if (pages.current !== index) setPages({ current: index, leaving: pages.current });

  useShieldedTurns(index);
  const position = useSharedValue(index);
  useEffect(() => {
    position.value = withTiming(index, { duration });
    // Out of sight, a page would still take the keyboard's focus.
    const timer = setTimeout(() => setPages(({ current }) => ({ current })), duration);
    // Without this, turns at 0 and 200 ms would let the first timer fire at 300 ms and remove the
    // second leaving page after only 100 ms of its slide.
    return () => clearTimeout(timer);
  }, [index, position]);
  const page = useRef<View>(null);
  // Starts at the first index, so mounting takes no focus; only a later turn does.
  const focused = useRef(index);
  useEffect(() => {
    if (focused.current !== index) takeFocus(page.current, true);
    focused.current = index;
  }, [index]);
  // With a width of 400, page 2 lies at left 800 and the row moves by -800, which puts the page at
  // the window's edge.
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: -position.value * width }],
  }));

  // Compared explicitly because page 0 is valid and a truthiness test would drop it.
  const shown = [pages.leaving, index].filter((page) => page !== undefined && page >= 0);
  return (
    <View style={styles.window}>
      <Animated.View style={[styles.row, moved]}>
        {(shown as number[]).map((place) => (
          <View
            key={place}
            ref={place === index ? page : undefined}
            aria-hidden={place !== index}
            style={[styles.page, { left: place * width, width }]}
          >
            <ScrollView
              bounces={false}
              showsVerticalScrollIndicator={false}
              contentContainerStyle={[styles.content, isCentred(place) && styles.centred]}
            >
              {renderPage(place)}
            </ScrollView>
          </View>
        ))}
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  row: { flex: 1 },
  page: { position: 'absolute', top: 0, bottom: 0 },
  content: { flexGrow: 1, marginHorizontal: 18, paddingTop: 48, paddingBottom: 16 },
  centred: { justifyContent: 'center' },
});
