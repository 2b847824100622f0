import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { themeColor } from '@/kit/theme';

const HEIGHT = 38;
/** What stands below the header begins this much lower, so that the bar covers none of it. */
export const ROOM_FOR_SNACKBAR = HEIGHT + 8;
const MOVE_MS = 600;
const STAY_MS = 2000;
/** Without its motion the bar would never be seen. */
const always = ReduceMotion.Never;

type Props = { children: ReactNode; close: () => void };

/** Slides out from under the header above it and back again. That header needs a higher `zIndex`. */
export const AnimatedSnackbar = ({ children, close }: Props) => {
  const latestClose = useRef(close);
  useEffect(() => {
    latestClose.current = close;
  }, [close]);
  const bottom = useSharedValue(0);
  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: -bottom.value }] }));
  useEffect(() => {
    const moveTo = (place: number, bounciness: number) =>
      withTiming(place, {
        duration: MOVE_MS,
        easing: Easing.elastic(bounciness),
        reduceMotion: always,
      });
    bottom.value = withSequence(
      always,
      moveTo(-HEIGHT, 1),
      withDelay(STAY_MS, moveTo(0, 0), always),
    );
    const timer = setTimeout(() => latestClose.current(), MOVE_MS + STAY_MS + MOVE_MS);
    return () => clearTimeout(timer);
  }, [bottom]);
  return (
    <View style={barStyles.anchor}>
      <Animated.View style={[barStyles.bar, moved]}>{children}</Animated.View>
    </View>
  );
};

const barStyles = StyleSheet.create({
  anchor: { width: '100%', height: 0, zIndex: 2, pointerEvents: 'box-none' },
  bar: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    height: HEIGHT,
    paddingTop: 10,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themeColor.black90,
  },
});
