import { type ReactNode, useEffect, useRef } from 'react';
import Animated, {
  interpolate,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

const MOVE_MS = 500;
/** Without its motion the message would never be seen. */
const always = ReduceMotion.Never;

type Offset = { x?: number; y?: number };

type Props = {
  /** Where it comes from and leaves to, measured from its place. */
  from: Offset;
  to: Offset;
  stayMs: number;
  onEnd: () => void;
  children: ReactNode;
};

/** Moves into its place, stays for a moment and leaves. */
export const Passing = ({ from, to, stayMs, onEnd, children }: Props) => {
  const latestOnEnd = useRef(onEnd);
  useEffect(() => {
    latestOnEnd.current = onEnd;
  }, [onEnd]);
  const progress = useSharedValue(0);
  useEffect(() => {
    const move = { duration: MOVE_MS, reduceMotion: always };
    progress.value = withSequence(
      always,
      withTiming(0.5, move),
      withDelay(stayMs, withTiming(1, move), always),
    );
    const timer = setTimeout(() => latestOnEnd.current(), MOVE_MS + stayMs + MOVE_MS);
    return () => clearTimeout(timer);
  }, [progress, stayMs]);
  const xs = [from.x ?? 0, 0, to.x ?? 0];
  const ys = [from.y ?? 0, 0, to.y ?? 0];
  const moved = useAnimatedStyle(() => ({
    opacity: interpolate(progress.value, [0, 0.5, 1], [0, 1, 0]),
    transform: [
      { translateX: interpolate(progress.value, [0, 0.5, 1], xs) },
      { translateY: interpolate(progress.value, [0, 0.5, 1], ys) },
    ],
  }));
  return <Animated.View style={moved}>{children}</Animated.View>;
};
