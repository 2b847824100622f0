/*
 * Wraps its children in a card that rocks once after it is mounted. An effect starts the animation
 * on a shared value, and the animated style turns that value into a rotation without rendering the
 * children again.
 */
import { type ReactNode, useEffect } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { themeColor } from '@/kit/theme';

const DELAY_MS = 500;
const STEP = { duration: 250 };

/** Draws the eye once: a little to the right, a little to the left. */
export const RockingCard = (props: { children: ReactNode; style?: StyleProp<ViewStyle> }) => {
  const angle = useSharedValue(0);
  useEffect(() => {
    // After 500 ms at rest come four steps of 250 ms, through 5, 0, -5 and 0 degrees. The card is
    // level again 1500 ms after the start.
    angle.value = withDelay(
      DELAY_MS,
      withSequence(
        withTiming(5, STEP),
        withTiming(0, STEP),
        withTiming(-5, STEP),
        withTiming(0, STEP),
      ),
    );
  }, [angle]);
  // Placed last in the style list, so a transform passed in by the parent gives way to this one.
  const rocking = useAnimatedStyle(() => ({ transform: [{ rotateZ: `${angle.value}deg` }] }));
  return (
    <Animated.View style={[styles.card, props.style, rocking]}>{props.children}</Animated.View>
  );
};

const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 343,
    alignItems: 'center',
    gap: 12,
    paddingVertical: 24,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: themeColor.black70,
    backgroundColor: themeColor.black90,
  },
});
