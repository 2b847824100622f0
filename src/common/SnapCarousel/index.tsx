/*
 * Stacks all cards in the same spot and shifts each one by its distance from a shared position,
 * counted in cards. useSnapping owns that position and the drag that changes it; each Slot turns
 * it into shift, opacity and scale in an animated style, so dragging needs no React render. The
 * caller keeps the index: what onSettle reports should come back as the index prop, because the
 * next drag is measured from there.
 */
import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSnapping } from './useSnapping';

export { SlideRow, type SlideRowProps } from './SlideRow';

export type SnapCarouselProps<Item> = {
  items: readonly Item[];
  /**
   * The result serves as the React key, so it must be unique among the items and stay with its
   * item.
   */
  keyOf: (item: Item) => string | number;
  renderItem: (item: Item) => ReactNode;
  /** From the middle of one card to the middle of the next. */
  snapWidth: number;
  /** The card in the middle. */
  index: number;
  /** A swipe has settled on another card. */
  onSettle: (index: number) => void;
  inactiveOpacity?: number;
  inactiveScale?: number;
  style?: StyleProp<ViewStyle>;
};

type SlotProps = {
  place: number;
  position: SharedValue<number>;
  snapWidth: number;
  opacity: number;
  scale: number;
  children: ReactNode;
};

const Slot = ({ place, position, snapWidth, opacity, scale, children }: SlotProps) => {
  const placed = useAnimatedStyle(() => {
    // Capped at 1, so cards further away look just like the direct neighbours: place 2 at position
    // 0.5 is 1.5 away and counts as 1.
    const distance = Math.min(Math.abs(place - position.value), 1);
    // With a snapWidth of 300 and position 0.5, card 1 sits 150 to the right, halfway through its
    // fade. The shift precedes the scale so that the scale does not shrink it.
    return {
      opacity: interpolate(distance, [0, 1], [1, opacity]),
      transform: [
        { translateX: (place - position.value) * snapWidth },
        { scale: interpolate(distance, [0, 1], [1, scale]) },
      ],
    };
  });
  return <Animated.View style={[styles.slot, placed]}>{children}</Animated.View>;
};

/** Cards side by side, as wide as the window, of which one rests in the middle. */
export const SnapCarousel = <Item,>(props: SnapCarouselProps<Item>) => {
  const { items, keyOf, renderItem, snapWidth, index, onSettle, style } = props;
  const { width } = useWindowDimensions();
  const { position, drag } = useSnapping({ count: items.length, snapWidth, index, onSettle });

  // In a browser, pan-y leaves vertical scrolling to the page and sideways drags to the gesture.
  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <View style={[styles.window, { width }, style]}>
        {items.map((item, place) => (
          <Slot
            key={keyOf(item)}
            opacity={props.inactiveOpacity ?? 1}
            scale={props.inactiveScale ?? 1}
            {...{ place, position, snapWidth }}
          >
            <View aria-hidden={place !== index}>{renderItem(item)}</View>
          </Slot>
        ))}
      </View>
    </GestureDetector>
  );
};

/**
 * Slots are absolute and give the window no height, so that has to come from the style prop or the
 * parent. They also cover one another, and box-none lets a press reach the card below.
 */
const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  slot: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
});
