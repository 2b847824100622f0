import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { themeColor } from '@/kit/theme';

/** Moves as long as it shows: nobody knows how much is left. */
export const IndeterminateBar = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const progress = useSharedValue(0);
  useEffect(() => {
    const run = withTiming(1, { duration: 1400, easing: Easing.inOut(Easing.ease) });
    progress.value = withRepeat(run, -1);
  }, [progress]);
  // In shares of the bar's own width, which is two fifths of the track's.
  const moving = useAnimatedStyle(() => ({
    transform: [{ translateX: `${-100 + progress.value * 350}%` }],
  }));
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="In progress"
      style={[styles.track, style]}
    >
      <Animated.View style={[styles.fill, moving]} />
    </View>
  );
};

const styles = StyleSheet.create({
  track: { height: 3, borderRadius: 10, overflow: 'hidden', backgroundColor: themeColor.grey },
  fill: { width: '40%', height: '100%', borderRadius: 10, backgroundColor: themeColor.velmorGreen },
});
