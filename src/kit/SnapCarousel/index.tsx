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
import { shortestWay, useSnapping } from './useSnapping';

export { SlideRow, type SlideRowProps } from './SlideRow';

export type SnapCarouselProps<Item> = {
  items: readonly Item[];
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
  /** After the last card comes the first one again. */
  isLooping?: boolean;
  style?: StyleProp<ViewStyle>;
};

type SlotProps = {
  place: number;
  position: SharedValue<number>;
  snapWidth: number;
  opacity: number;
  scale: number;
  /** How many cards go round in a loop. */
  loop?: number;
  children: ReactNode;
};

const Slot = ({ place, position, snapWidth, opacity, scale, loop, children }: SlotProps) => {
  const placed = useAnimatedStyle(() => {
    const ahead = place - position.value;
    const away = loop ? shortestWay(ahead, loop) : ahead;
    const distance = Math.min(Math.abs(away), 1);
    return {
      opacity: interpolate(distance, [0, 1], [1, opacity]),
      transform: [
        { translateX: away * snapWidth },
        { scale: interpolate(distance, [0, 1], [1, scale]) },
      ],
    };
  });
  return <Animated.View style={[styles.slot, placed]}>{children}</Animated.View>;
};

/** Cards side by side, as wide as the window, of which one rests in the middle. */
export const SnapCarousel = <Item,>(props: SnapCarouselProps<Item>) => {
  const { items, keyOf, renderItem, snapWidth, index, onSettle, isLooping, style } = props;
  const { width } = useWindowDimensions();
  const count = items.length;
  const { position, drag } = useSnapping({ count, snapWidth, index, onSettle, isLooping });

  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <View style={[styles.window, { width }, style]}>
        {items.map((item, place) => (
          <Slot
            key={keyOf(item)}
            opacity={props.inactiveOpacity ?? 1}
            scale={props.inactiveScale ?? 1}
            loop={isLooping ? count : undefined}
            {...{ place, position, snapWidth }}
          >
            <View aria-hidden={place !== index}>{renderItem(item)}</View>
          </Slot>
        ))}
      </View>
    </GestureDetector>
  );
};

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
