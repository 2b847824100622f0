import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { setInert } from '@/platform/reach';
import { useNoClickAfterDrag } from '../CardStack/useNoClickAfterDrag';
import { useSnapping } from './useSnapping';

export type SlideRowProps<Item> = {
  items: readonly Item[];
  keyOf: (item: Item) => string | number;
  renderItem: (item: Item) => ReactNode;
  slideWidth: number;
  index: number;
  /** Where a slide between others rests: in the middle, or at the left edge with its successor in sight. */
  alignment?: 'center' | 'start';
  /** How far the first and the last slide keep from the edges. */
  edge?: number;
  /** A swipe is about to settle on another slide. */
  onSettle: (index: number) => void;
  /** Follows the slides as they move, in points. */
  scrollX?: SharedValue<number>;
  /** As high as the place it stands in, for slides that scroll by themselves. */
  isFullHeight?: boolean;
};

type Resting = { count: number; slideWidth: number; width: number; edge: number };

/** How far the row has moved when each slide rests: the ends at the edges, a single one between. */
const restingPlaces = (resting: Resting, alignment: SlideRowProps<never>['alignment']) => {
  const { count, slideWidth, width, edge } = resting;
  const room = width - slideWidth;
  return Array.from({ length: count }, (_, index) => {
    const isFirst = index === 0;
    const isLast = index === count - 1;
    const between = alignment === 'start' ? edge : room / 2;
    const before = isFirst && isLast ? room / 2 : isFirst ? edge : isLast ? room - edge : between;
    return index * slideWidth - before;
  });
};

/** A slide beside the active one may be seen, but is out of reach. */
const Slide = (props: { isActive: boolean; width: number; children: ReactNode }) => {
  const { isActive, width, children } = props;
  const view = useRef<View>(null);
  useEffect(() => setInert(view.current, !isActive), [isActive]);
  return (
    <View ref={view} aria-hidden={!isActive} style={{ width }}>
      {children}
    </View>
  );
};

/** Slides in a row as high as the highest of them, so that they may stand in a scrolling page. */
export const SlideRow = <Item,>(props: SlideRowProps<Item>) => {
  const { items, keyOf, renderItem, slideWidth, index, onSettle, scrollX, isFullHeight } = props;
  const { alignment = 'center', edge = 0 } = props;
  const window = useWindowDimensions();
  const [width, setWidth] = useState(window.width);
  const count = items.length;
  const snapping = { count, snapWidth: slideWidth, index, onSettle, scrollX };
  const { position, drag } = useSnapping(snapping);
  const view = useRef<View>(null);
  const noteDrag = useNoClickAfterDrag(view);
  drag.onStart(() => {
    'worklet';
    scheduleOnRN(noteDrag);
  });
  const places = restingPlaces({ count, slideWidth, width, edge }, alignment);
  // Beyond the ends the row follows at the pace of a whole slide.
  const steps = [-1, ...places.keys(), count];
  const offsets = [places[0] - slideWidth, ...places, places[count - 1] + slideWidth];
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: -interpolate(position.value, steps, offsets) }],
  }));
  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <View
        ref={view}
        style={[styles.window, isFullHeight && styles.fullHeight]}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        <Animated.View style={[styles.row, isFullHeight && styles.fullHeight, moved]}>
          {items.map((item, place) => (
            <Slide key={keyOf(item)} isActive={place === index} width={slideWidth}>
              {renderItem(item)}
            </Slide>
          ))}
        </Animated.View>
      </View>
    </GestureDetector>
  );
};

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  row: { flexDirection: 'row' },
  fullHeight: { flex: 1 },
});
