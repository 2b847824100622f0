import {
  type ReactNode,
  useCallback,
  useEffect,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { Platform, Pressable, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useStable } from '@/kit/hooks/useStable';
import { useEffectEvent } from '@/platform/effectEvent';
import { useRowSwipes } from './swipeContext';

type Props = {
  /** A row that takes the place of another one on the screen begins closed. */
  rowKey: string | number;
  /** How far to the left the row stays open. */
  opening: number;
  isEnabled: boolean;
  /** The way out of the list, followed while the row is leaving. */
  exitOffset: SharedValue<number>;
  isExiting: boolean;
  /** Opens the row for a moment, so that people find the buttons. */
  hint?: number;
  renderButtons: (close: () => void) => ReactNode;
  children: ReactNode;
};

const SPRING = { mass: 2, damping: 1000, stiffness: 700, overshootClamping: true };
const TOSS = 0.05;
const HINT_MS = 1000;

/** In a browser a press focuses a button as well, and so does a dialog that closes after one. */
const isByKeyboard = ({ target }: { target: unknown }) =>
  Platform.OS !== 'web' || (target as HTMLElement).matches(':focus-visible');

/**
 * A row that slides to the left and shows the buttons behind it. They follow the row in the order
 * of the Tab key, which opens the row as well.
 */
export const SwipeToReveal = (props: Props) => {
  const { rowKey, opening, isEnabled, exitOffset, isExiting, hint } = props;
  const { openRow, noteDrag, addRow } = useRowSwipes();
  const view = useRef<View>(null);
  useEffect(() => addRow?.(rowKey, view.current), [addRow, rowKey]);
  const x = useSharedValue(0);
  const grabbedX = useSharedValue(0);
  const rules = useSharedValue({ opening, isEnabled });
  useLayoutEffect(() => {
    rules.value = { opening, isEnabled };
  }, [opening, isEnabled, rules]);

  const [shownKey, setShownKey] = useState(rowKey);
  const [isOpen, setIsOpen] = useState(false);
  const [isFocused, setIsFocused] = useState(false);
  const hasMoved = useRef(false);
  if (shownKey !== rowKey) {
    setShownKey(rowKey);
    setIsOpen(false);
    setIsFocused(false);
  }
  useLayoutEffect(() => {
    if (hasMoved.current) x.value = 0;
    hasMoved.current = false;
  }, [rowKey]);

  const events = useStable({
    opened: (): void => {
      if (openRow.current !== events.close) openRow.current?.();
      openRow.current = events.close;
      hasMoved.current = true;
      setIsOpen(true);
    },
    closed: (): void => setIsOpen(false),
    close: (): void => {
      if (openRow.current === events.close) openRow.current = undefined;
      slide(0);
    },
    dragStarted: (): void => {
      noteDrag();
      events.opened();
    },
  });

  const slide = useCallback(
    (to: number, velocity = 0) => {
      'worklet';
      x.value = withSpring(to, { ...SPRING, velocity }, (isFinished) => {
        'worklet';
        if (isFinished && to === 0) scheduleOnRN(events.closed);
      });
    },
    [x, events],
  );

  const pan = useMemo(
    () =>
      Gesture.Pan()
        .activeOffsetX([-10, 10])
        .failOffsetY([-10, 10])
        .onStart(() => {
          'worklet';
          grabbedX.value = x.value;
          if (rules.value.isEnabled) scheduleOnRN(events.dragStarted);
        })
        .onUpdate(({ translationX }) => {
          'worklet';
          if (!rules.value.isEnabled) return;
          x.value = Math.min(0, Math.max(-rules.value.opening, grabbedX.value + translationX));
        })
        .onEnd(({ velocityX }) => {
          'worklet';
          if (!rules.value.isEnabled) return;
          const isOpened = x.value + TOSS * velocityX < -rules.value.opening / 2;
          slide(isOpened ? -rules.value.opening : 0, velocityX);
        }),
    [rules, x, grabbedX, slide, events],
  );

  const open = (distance: number) => {
    events.opened();
    slide(-distance);
  };
  /** It closes when the focus goes, and not when the list scrolls on the way to it. */
  const openForFocus = () => {
    open(opening);
    openRow.current = undefined;
  };

  const startOver = useEffectEvent(() => {
    if (!hint) return;
    open(hint);
    const timer = setTimeout(events.close, HINT_MS);
    return () => clearTimeout(timer);
  });
  useEffect(() => startOver(), []);

  const moved = useAnimatedStyle(
    () => ({ transform: [{ translateX: x.value + (isExiting ? exitOffset.value : 0) }] }),
    [isExiting],
  );
  const hasButtons = isEnabled && !isExiting && (isOpen || isFocused);

  return (
    <View ref={view} onFocus={() => setIsFocused(true)}>
      <GestureDetector gesture={pan} touchAction="pan-y">
        <Animated.View style={[revealStyles.row, moved]}>
          {props.children}
          {isOpen ? (
            <Pressable
              aria-hidden
              tabIndex={-1}
              importantForAccessibility="no"
              onPress={events.close}
              style={StyleSheet.absoluteFill}
            />
          ) : null}
        </Animated.View>
      </GestureDetector>
      {hasButtons ? (
        <View
          style={revealStyles.buttons}
          onFocus={(event) => isByKeyboard(event) && openForFocus()}
          onBlur={events.close}
        >
          {props.renderButtons(events.close)}
        </View>
      ) : null}
    </View>
  );
};

const revealStyles = StyleSheet.create({
  row: { zIndex: 1 },
  buttons: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'flex-end',
  },
});
