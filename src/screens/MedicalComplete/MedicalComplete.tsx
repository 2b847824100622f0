/*
 * Shows a centred card that springs from half to full size when the screen mounts. One shared
 * value runs from 0 to 1 in a second, and the animated style turns it into the card's scale.
 * Nothing here navigates or reports the end of the animation.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { assetIndex } from '@/assets/images';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';

const GROW = { duration: 1000, easing: Easing.elastic(1) };

/** A short reward. Whoever opened it goes on by itself. */
export const MedicalComplete = () => {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.value = withTiming(1, GROW);
  }, [progress]);
  // The scale works out as 0.5 plus half of progress: 0 gives 0.5, 0.5 gives 0.75, and an
  // overshoot to 1.1 gives 1.05. Clamping instead of extending would cut that last part off.
  const grown = useAnimatedStyle(() => ({
    // The easing overshoots, and the card with it.
    transform: [
      { scale: interpolate(progress.value, [0, 0.5, 1], [0.5, 0.75, 1], Extrapolation.EXTEND) },
    ],
  }));
  return (
    <View style={styles.screen}>
      <Animated.View style={[styles.card, grown]}>
        <Image source={assetIndex.claps} accessible={false} style={styles.claps} />
        <Text type="H6" fontWeight="Bold" center accessibilityRole="header">
          Medical done!
        </Text>
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themeColor.defaultBGColor,
  },
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    width: '80%',
    padding: 32,
    borderRadius: 8,
    backgroundColor: '#2B2D30',
  },
  claps: { width: 60, height: 70, resizeMode: 'contain' },
});
