/*
 * Draws three stars over the counter and scales them in opposite phase from one shared value, so a
 * single animation drives them all.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { assetIndex } from '@/assets/images';

const { BigSingleStar } = assetIndex;
const SIZE = 32;

/** The two outer stars grow while the middle one shrinks. */
export const TwinklingStars = ({ twinkle }: { twinkle: SharedValue<number> }) => {
  // With twinkle between 0 and 1 the outer stars go from half to full size and the middle one from
  // full to half; at 0.5 all three stand at 0.75.
  const outer = useAnimatedStyle(() => ({ transform: [{ scale: 0.5 + 0.5 * twinkle.value }] }));
  const middle = useAnimatedStyle(() => ({ transform: [{ scale: 1 - 0.5 * twinkle.value }] }));
  return (
    <View style={styles.box} aria-hidden>
      <Animated.View style={[styles.topRight, outer]}>
        <BigSingleStar width={SIZE} height={SIZE} />
      </Animated.View>
      <Animated.View style={[styles.top, middle]}>
        <BigSingleStar width={SIZE} height={SIZE} />
      </Animated.View>
      <Animated.View style={[styles.bottomLeft, outer]}>
        <BigSingleStar width={SIZE} height={SIZE} />
      </Animated.View>
    </View>
  );
};

/**
 * The box lies over the counter and is drawn after it, so it must let touches through.
 */
const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: -30,
    right: 15,
    width: 125,
    height: 80,
    pointerEvents: 'none',
  },
  topRight: { position: 'absolute', top: -10, right: -10 },
  top: { position: 'absolute', top: 0, alignSelf: 'center' },
  bottomLeft: { position: 'absolute', bottom: -10, left: -10 },
});
