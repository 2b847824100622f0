import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Line } from 'react-native-svg';
import { themeColor } from '@/kit/theme';

const GROWING_MS = 1500;

type Props = {
  /** Those of the steps that are done fill up one after the other. */
  index: number;
  isDone: boolean;
  isFocused: boolean;
};

/** Joins a step to the next one. */
export const Connector = ({ index, isDone, isFocused }: Props) => {
  const part = useSharedValue(0);
  useEffect(() => {
    if (isFocused && isDone)
      part.value = withDelay(index * GROWING_MS, withTiming(1, { duration: GROWING_MS }));
  }, [part, index, isFocused, isDone]);
  const growing = useAnimatedStyle(() => ({ transform: [{ scaleY: part.value }] }));
  return (
    <View style={styles.connector}>
      <Svg width={2} height="100%" style={styles.dashed}>
        <Line
          x1={1}
          y1={0}
          x2={1}
          y2="100%"
          stroke={themeColor.silver}
          strokeWidth={1}
          strokeDasharray="5 4"
        />
      </Svg>
      <Animated.View style={[styles.solid, growing]} />
    </View>
  );
};

const styles = StyleSheet.create({
  connector: { flex: 1, width: 2 },
  // A drawing has a height of its own, which the row must not follow.
  dashed: StyleSheet.absoluteFill,
  solid: {
    ...StyleSheet.absoluteFill,
    backgroundColor: '#4AFFE0',
    transformOrigin: 'top',
  },
});
