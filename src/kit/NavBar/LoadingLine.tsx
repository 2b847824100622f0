/*
 * Slides a dark part across a track, over and over, while it is mounted. One shared value runs
 * from 0 to 1, and the animated style turns it into a shift.
 */
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { themeColor } from '../theme';

const PART = 0.4;
const easing = Easing.inOut(Easing.quad);

/** Says that the screen is busy, without saying for how long. */
export const LoadingLine = () => {
  const { width } = useWindowDimensions();
  const way = useSharedValue(0);
  useEffect(() => {
    // -1 repeats without end, so the cleanup has to cancel it. Every round starts again from 0
    // instead of running backwards.
    way.value = withRepeat(withTiming(1, { duration: 1200, easing }), -1);
    return () => cancelAnimation(way);
  }, [way]);
  // With a width of 400 the part moves from -160 to 400: hidden at both ends, so the jump back is
  // not seen.
  const moving = useAnimatedStyle(() => ({
    transform: [{ translateX: width * (way.value * (1 + PART) - PART) }],
  }));
  return (
    <View style={styles.track} accessibilityRole="progressbar" accessibilityLabel="Loading">
      <Animated.View style={[styles.part, { width: width * PART }, moving]} />
    </View>
  );
};

const styles = StyleSheet.create({
  track: {
    width: '100%',
    height: 4,
    borderWidth: 1,
    borderColor: themeColor.black90,
    backgroundColor: themeColor.velmorGreen,
    overflow: 'hidden',
  },
  part: { height: 2, backgroundColor: themeColor.black90 },
});
