/*
 * Shows the instruction for the current swipe direction and fades it in and out with isVisible.
 * The view stays mounted while invisible, so it keeps its room in the layout and is hidden from
 * screen readers by aria-hidden instead.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useIsPossibleUnsureVariant } from '@/shared/hooks/experimentFlags';
import { instructionFor, type SwipeDirection } from '../data/sampleCards';
import { Highlighted } from './Highlighted';

/**
 * The fade runs even when the device asks for reduced motion.
 */
const FADE = { duration: 200, reduceMotion: ReduceMotion.Never };

type Props = { swipeDirection: SwipeDirection; isVisible: boolean };

export const TopSection = ({ swipeDirection, isVisible }: Props) => {
  const isUnsureVariant = useIsPossibleUnsureVariant();
  const [first, highlighted] = instructionFor(swipeDirection, { isUnsureVariant });
  // Starting at 0 makes an instruction that is visible from the first render fade in too.
  const opacity = useSharedValue(0);
  useEffect(() => {
    opacity.value = withTiming(isVisible ? 1 : 0, FADE);
  }, [isVisible, opacity]);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return (
    <Animated.View aria-live="polite" aria-hidden={!isVisible} style={[topStyles.line, fading]}>
      <Highlighted type="L" before={first} words={highlighted} />
    </Animated.View>
  );
};

const topStyles = StyleSheet.create({
  line: { minHeight: 56, justifyContent: 'center', marginHorizontal: 24 },
});
