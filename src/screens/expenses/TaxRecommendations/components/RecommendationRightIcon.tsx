/*
 * Shows the button to the later pile with a badge that counts its cards. After a change the badge
 * keeps the old number for a while, then swells and takes on the new one at its largest, in step
 * with the flight of the card. The accessibility label does not wait and has the new count at
 * once.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { tappableArea, themeColor } from '@/kit/theme';
import { EXIT_ANIMATION_TIME } from '../hooks/useLeavingCards';

/** The badge grows while the card that it is to count arrives. */
const WAIT_MS = EXIT_ANIMATION_TIME - 400;
const GROW_MS = 300;
const linear = (duration: number) => ({ duration, easing: Easing.linear });

/**
 * Gives the number to show, which trails behind `count`, and the style that scales the badge.
 */
const useLateCount = (count: number) => {
  const [shown, setShown] = useState(count);
  const scale = useSharedValue(1);
  useEffect(() => {
    // True on mount, and again once `setShown` has caught up, which ends the round.
    if (count === shown) return;
    // After the wait the badge takes 300 ms to grow to 1.5, holds for 100 and shrinks back in 200.
    scale.value = withDelay(
      WAIT_MS,
      withSequence(withTiming(1.5, linear(GROW_MS)), withDelay(100, withTiming(1, linear(200)))),
    );
    // Fires when the badge is at its largest, which is 100 ms before `EXIT_ANIMATION_TIME` is
    // over.
    const timer = setTimeout(() => setShown(count), WAIT_MS + GROW_MS);
    // If `count` changes again during the wait, the pending number is dropped and the wait starts
    // over, so only the latest one is shown.
    return () => clearTimeout(timer);
  }, [count, shown, scale]);
  return { shown, badgeStyle: useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] })) };
};

/** Opens the cards that were marked for later, and counts them. */
export const RecommendationRightIcon = (props: { count: number; onPress: () => void }) => {
  const { count, onPress } = props;
  const { shown, badgeStyle } = useLateCount(count);
  if (count === 0) return null;
  return (
    <Touchable
      accessibilityLabel={`Marked for Later: ${count}`}
      hitSlop={tappableArea.imgIcon}
      onPress={onPress}
      style={styles.button}
    >
      <View>
        <Icon type="WATCH" color={themeColor.white} />
        <Animated.View style={[styles.badge, badgeStyle]}>
          <Text fontWeight="Bold" center style={styles.count}>
            {shown}
          </Text>
        </Animated.View>
      </View>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  button: { padding: 4, marginRight: 8 },
  badge: {
    position: 'absolute',
    top: -6,
    right: -6,
    minWidth: 16,
    height: 16,
    paddingHorizontal: 3,
    borderRadius: 8,
    backgroundColor: themeColor.errorRed,
  },
  count: { fontSize: 10, lineHeight: 16 },
});
