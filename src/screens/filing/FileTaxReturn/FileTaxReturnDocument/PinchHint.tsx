/*
 * Covers the screen with a black layer that fades in, plays an animation once and acts as one
 * large button. A press only stores a flag through the store; nothing here hides the layer, so
 * whoever renders it has to read the flag and stop rendering it.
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
import { Touchable } from '@/kit/Buttons';
import { ScreenCover } from '@/kit/Layers';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { Animation } from '@/platform/animation';
import { savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch } from '@/store/storeRef';

const forgetHint = () => {
  dispatch(savePersistedData('reviewEsignPinchAnimationSeenOnce', true));
};

/** Shows once how the return is enlarged; a tap anywhere takes it away for good. */
export const PinchHint = () => {
  const opacity = useSharedValue(0);
  // Waits 200 ms and then takes 600 ms to reach 0.8, so the fade ends after about 800 ms with the
  // layer still slightly see-through. The shared value stays the same between renders, so this
  // runs once per mount.
  useEffect(() => {
    opacity.value = withDelay(200, withTiming(0.8, { duration: 600 }));
  }, [opacity]);
  const layer = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return (
    <ScreenCover>
      <Animated.View style={[styles.layer, layer]}>
        <Touchable
          accessibilityRole="button"
          accessibilityLabel="Pinch in to Zoom and review"
          style={styles.area}
          onPress={forgetHint}
        >
          <Animation source={animationIndex.pinchInZoom} loop={false} style={styles.picture} />
          <Text fontSize={20} fontWeight="SemiBold" center>
            {'Pinch in to Zoom\nand review'}
          </Text>
        </Touchable>
      </Animated.View>
    </ScreenCover>
  );
};

const styles = StyleSheet.create({
  layer: { flex: 1, backgroundColor: themeColor.black },
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  picture: { width: 200, height: 200 },
});
