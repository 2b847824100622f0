/*
 * Lays pages side by side in a strip, each as wide as the window, and slides the strip until the
 * page at `index` is in view. The caller owns `index`: a new value starts the slide, mounts pages
 * up to the furthest one reached, makes the others inert and moves focus to the one now shown.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { setInert, takeFocus } from '@/platform/reach';
import { useShieldedTurns } from '../Layers';

type PageProps = { isShown: boolean; children: ReactNode };

/** Beside the screen it is out of reach. */
const Page = ({ isShown, children }: PageProps) => {
  const { width } = useWindowDimensions();
  const view = useRef<View>(null);
  // Starts as the first `isShown`, so focus is taken on a change from hidden to shown and not at
  // mount.
  const wasShown = useRef(isShown);
  useEffect(() => {
    setInert(view.current, !isShown);
    if (isShown && !wasShown.current) takeFocus(view.current, true);
    wasShown.current = isShown;
  }, [isShown]);
  return (
    <View
      ref={view}
      aria-hidden={!isShown}
      importantForAccessibility={isShown ? 'auto' : 'no-hide-descendants'}
      style={{ width }}
    >
      {children}
    </View>
  );
};

type PagerProps<Item> = {
  items: readonly Item[];
  /** The one on show; nothing else moves the pager. */
  index: number;
  keyOf: (item: Item) => string | number;
  renderPage: (item: Item, index: number) => ReactNode;
};

const SLIDE_MS = 300;

/** Pages side by side. Each is drawn at its first visit, and keeps what was entered. */
export const Pager = <Item,>({ items, index, keyOf, renderPage }: PagerProps<Item>) => {
  const { width } = useWindowDimensions();
  const [reached, setReached] = useState(index);
  // Setting state during render makes React render again before the children are drawn; the
  // condition ends the loop. `reached` never falls, so going back from 2 to 0 leaves pages 0 to 2
  // mounted with their state.
  if (index > reached) setReached(index);
  const place = useSharedValue(index);
  useShieldedTurns(index);
  useEffect(() => {
    place.value = withTiming(index, { duration: SLIDE_MS });
  }, [index, place]);
  // At a width of 400, index 2 rests at -800; during the slide `place` is a fraction.
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: -place.value * width }] }));
  return (
    <View style={styles.window}>
      <Animated.View style={[styles.strip, moved]}>
        {items.slice(0, Math.max(reached, index) + 1).map((item, position) => (
          <Page key={keyOf(item)} isShown={position === index}>
            {renderPage(item, position)}
          </Page>
        ))}
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  strip: { flex: 1, flexDirection: 'row' },
});
