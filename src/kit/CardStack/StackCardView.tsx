import { memo, type ReactNode, useCallback, useLayoutEffect, useMemo, useRef } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { type CardKey, directionOfRelease, type StackDirection } from './deck';

export type CardRole = 'top' | 'next' | 'gone';

/** Which card is being dragged, and how far it is on its way out, from 0 to 1. */
export type Drag = { mover: SharedValue<CardKey | null>; travel: SharedValue<number> };

export type StackEvents = {
  leave: (key: CardKey, direction: StackDirection) => void;
  land: (key: CardKey) => void;
  dragStart: () => void;
  dragMark: (mark: string) => void;
  dragEnd: () => void;
};

type Props = {
  cardKey: CardKey;
  content: ReactNode;
  role: CardRole;
  /** The card on top of this one. */
  aboveKey?: CardKey;
  closed: readonly StackDirection[];
  horizontalLimit: number;
  verticalLimit: number;
  duration: number;
  isDraggable: boolean;
  isCentred: boolean;
  drag: Drag;
  events: StackEvents;
  markOfDrag?: (dx: number, dy: number) => string | undefined;
  /** The direction in which it left when it was here before. */
  cameFrom?: StackDirection;
  /** While it is on top, this card hands out how to send it away. */
  topCard: { current: ((direction: StackDirection) => void) | null };
};

const NEXT_SCALE = 0.94;
const RISE_MS = 160;
const SPRING = { damping: 24, stiffness: 260, mass: 0.8, overshootClamping: false };

const outside = (direction: StackDirection | undefined, width: number, height: number) => {
  'worklet';
  const away = { left: -1, right: 1, top: 0, bottom: 0 };
  const upright = { left: 0, right: 0, top: -1, bottom: 1 };
  return direction
    ? { x: away[direction] * width * 1.3, y: upright[direction] * height }
    : { x: 0, y: 0 };
};

export const StackCardView = memo(function StackCardView(props: Props) {
  const { cardKey, content, role, aboveKey, closed, duration, isDraggable } = props;
  const { isCentred } = props;
  const { drag, events, markOfDrag, cameFrom, topCard } = props;
  const { mover, travel } = drag;
  const { horizontalLimit: horizontal, verticalLimit: vertical } = props;
  const { width, height } = useWindowDimensions();

  // A card that has been decided is never drawn in the middle, not even when it is drawn anew.
  const start = role === 'next' ? { x: 0, y: 0 } : outside(cameFrom, width, height);
  const x = useSharedValue(start.x);
  const y = useSharedValue(start.y);
  const grabbedX = useSharedValue(0);
  const grabbedY = useSharedValue(0);
  const lastMark = useSharedValue<string | undefined>(undefined);
  const hasLeft = useSharedValue(false);
  const isGrabbed = useSharedValue(false);
  // Read while dragging, so that a change needs no new gesture: attaching one costs more than a frame
  // allows right after a swipe.
  const isGrabbable = isDraggable && role === 'top';
  const rules = useSharedValue({ isGrabbable, closed, limits: { horizontal, vertical } });
  useLayoutEffect(() => {
    rules.value = { isGrabbable, closed, limits: { horizontal, vertical } };
  }, [isGrabbable, closed, horizontal, vertical, rules]);
  /** 0 for a card that waits underneath, 1 for the one on top. */
  const rise = useSharedValue(role === 'next' ? 0 : 1);

  const flyAway = useCallback(
    (direction: StackDirection) => {
      'worklet';
      if (hasLeft.value) return;
      hasLeft.value = true;
      const target = outside(direction, width, height);
      const isSideways = target.x !== 0;
      const flight = { duration, easing: Easing.out(Easing.quad) };
      const land = () => {
        'worklet';
        scheduleOnRN(events.land, cardKey);
      };
      // Before the flight, which ends at once where motion is reduced: a card leaves, then it lands.
      scheduleOnRN(events.leave, cardKey, direction);
      // The axis that does not move is at its end at once.
      x.value = withTiming(
        isSideways ? target.x : x.value * 1.5,
        flight,
        isSideways ? land : undefined,
      );
      y.value = withTiming(
        isSideways ? y.value * 1.5 : target.y,
        flight,
        isSideways ? undefined : land,
      );
    },
    [cardKey, duration, events, hasLeft, height, width, x, y],
  );

  const wasTop = useRef(role === 'top' && !cameFrom);
  useLayoutEffect(() => {
    if (role === 'top' && !wasTop.current) {
      hasLeft.value = false;
      x.value = withSpring(0, SPRING);
      y.value = withSpring(0, SPRING);
      rise.value = withTiming(1, { duration: RISE_MS });
    }
    if (role === 'next' && (wasTop.current || aboveKey === undefined))
      rise.value = withTiming(0, { duration: RISE_MS });
    wasTop.current = role === 'top';
  }, [role, aboveKey, hasLeft, rise, x, y]);

  useLayoutEffect(() => {
    if (role !== 'top') return;
    // Told at once: whoever sends the card away may leave the screen next.
    const send = (direction: StackDirection) => {
      if (hasLeft.value) return;
      events.leave(cardKey, direction);
      flyAway(direction);
    };
    topCard.current = send;
    return () => {
      if (topCard.current === send) topCard.current = null;
    };
  }, [role, flyAway, topCard, hasLeft, events, cardKey]);

  // The next card appears while the one above it leaves, as far as that one has gone.
  useAnimatedReaction(
    () => (role === 'next' && mover.value === aboveKey ? travel.value : null),
    (travelled) => {
      if (travelled !== null) rise.value = travelled;
    },
    [role, aboveKey],
  );

  const pan = useMemo(
    () =>
      Gesture.Pan()
        .withTestId(`card-${cardKey}`)
        .minDistance(6)
        .onStart(() => {
          'worklet';
          if (!rules.value.isGrabbable) return;
          isGrabbed.value = true;
          grabbedX.value = x.value;
          grabbedY.value = y.value;
          lastMark.value = undefined;
          mover.value = cardKey;
          scheduleOnRN(events.dragStart);
        })
        .onUpdate(({ translationX, translationY }) => {
          'worklet';
          if (!isGrabbed.value || hasLeft.value) return;
          const { limits } = rules.value;
          x.value = grabbedX.value + translationX;
          y.value = grabbedY.value + translationY;
          const share = Math.max(
            Math.abs(x.value) / limits.horizontal,
            Math.abs(y.value) / limits.vertical,
          );
          travel.value = Math.min(1, share);
          const mark = markOfDrag?.(translationX, translationY);
          if (mark === undefined || mark === lastMark.value) return;
          lastMark.value = mark;
          scheduleOnRN(events.dragMark, mark);
        })
        .onEnd(({ translationX, translationY }, isComplete) => {
          'worklet';
          if (!isGrabbed.value) return;
          isGrabbed.value = false;
          const { limits, closed: closedNow } = rules.value;
          const direction = isComplete
            ? directionOfRelease(translationX, translationY, limits, closedNow)
            : undefined;
          scheduleOnRN(events.dragEnd);
          if (direction) {
            flyAway(direction);
            return;
          }
          x.value = withSpring(0, SPRING);
          y.value = withSpring(0, SPRING);
          travel.value = withTiming(0, { duration: RISE_MS });
        }),
    // biome-ignore format: one line for each kind
    [
      cardKey, events, markOfDrag, flyAway, rules, isGrabbed,
      x, y, grabbedX, grabbedY, hasLeft, lastMark, mover, travel,
    ],
  );

  const moved = useAnimatedStyle(() => ({
    opacity: rise.value,
    transform: [
      { translateX: x.value },
      { translateY: y.value },
      { rotate: `${(x.value / width) * 12}deg` },
      { scale: NEXT_SCALE + (1 - NEXT_SCALE) * rise.value },
    ],
  }));

  // In a browser a hidden card could still be reached with the Tab key.
  const view = useRef<View>(null);
  const isTop = role === 'top';
  useLayoutEffect(() => {
    if (Platform.OS === 'web' && view.current)
      (view.current as unknown as HTMLElement).inert = !isTop;
  }, [isTop]);

  return (
    <View style={stackStyles.place}>
      <GestureDetector gesture={pan}>
        <Animated.View
          ref={view}
          style={[isCentred && stackStyles.centred, moved]}
          pointerEvents={isTop ? 'auto' : 'none'}
          aria-hidden={!isTop}
          importantForAccessibility={isTop ? 'auto' : 'no-hide-descendants'}
          collapsable={false}
        >
          {content}
        </Animated.View>
      </GestureDetector>
    </View>
  );
});

const stackStyles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  // A card too tall for the stack begins at its top.
  centred: { marginVertical: 'auto' },
});
