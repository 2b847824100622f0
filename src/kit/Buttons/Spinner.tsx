/*
 * Draws an open ring that turns for as long as it is mounted: an effect drives one shared angle,
 * and the animated style reads it.
 */
import { useEffect } from 'react';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';

export const Spinner = ({ color, size = 24 }: { color: string; size?: number }) => {
  const turn = useSharedValue(0);
  useEffect(() => {
    // -1 repeats without end. Linear easing keeps the speed even where 360 jumps back to 0, two
    // angles that look the same.
    turn.value = withRepeat(withTiming(360, { duration: 1500, easing: Easing.linear }), -1);
    return () => cancelAnimation(turn);
  }, [turn]);
  const turning = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.value}deg` }] }));
  // The circumference is 2π × 10 ≈ 62.8, so a dash of 42 and a gap of 21 leave one arc over two
  // thirds of the ring.
  return (
    <Animated.View style={turning} accessibilityRole="progressbar" accessibilityLabel="Loading">
      <Svg width={size} height={size} viewBox="0 0 24 24">
        <Circle
          cx={12}
          cy={12}
          r={10}
          fill="none"
          stroke={color}
          strokeWidth={1.5}
          strokeLinecap="round"
          strokeDasharray="42 21"
        />
      </Svg>
    </Animated.View>
  );
};
