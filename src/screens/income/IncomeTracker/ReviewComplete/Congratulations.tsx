/*
 * Shows the closing animation with a title and an optional subtitle, fading in while it rises. The
 * entrance starts on mounting, so the owner should mount it only when it is to be seen.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { animationIndex } from '@/assets/animations';
import { Text } from '@/kit/Text';
import { Animation } from '@/platform/animation';

/**
 * Used both as delay and as duration, so the entrance ends after 300 + 300 = 600 ms.
 */
const ENTRANCE_MS = 300;
const WAY = 100;

/** Rises into its place as soon as the amount has gone. */
export const Congratulations = ({ title, subtitle }: { title: string; subtitle?: string }) => {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.value = withDelay(ENTRANCE_MS, withTiming(1, { duration: ENTRANCE_MS }));
  }, [progress]);
  // Opacity and position share one progress: at 0.25 the block is a quarter visible and still 75
  // below its place.
  const moved = useAnimatedStyle(() => ({
    opacity: progress.value,
    transform: [{ translateY: (1 - progress.value) * WAY }],
  }));
  return (
    <Animated.View style={[doneStyles.body, moved]}>
      <Animation source={animationIndex.ReviewComplete} style={doneStyles.animation} />
      <Text accessibilityRole="header" type="H6" fontWeight="ExtraBold" center>
        {title}
      </Text>
      {subtitle ? <Text center>{subtitle}</Text> : null}
    </Animated.View>
  );
};

const doneStyles = StyleSheet.create({
  body: { alignItems: 'center', gap: 8 },
  animation: { width: 300, height: 300 },
});
