import { type ImageSourcePropType, StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

type Props = { image: ImageSourcePropType; strength: SharedValue<number>; top: number };

/** Lights up when the number of deduction categories changes. */
export const Glow = ({ image, strength, top }: Props) => {
  const glowing = useAnimatedStyle(() => ({ opacity: strength.value }));
  return <Animated.Image source={image} style={[styles.glow, { top }, glowing]} aria-hidden />;
};

const styles = StyleSheet.create({
  glow: {
    position: 'absolute',
    width: '100%',
    pointerEvents: 'none',
    // A layer of its own: Chromium paints a part of it twice otherwise.
    transform: [{ rotateX: '0deg' }],
  },
});
