/*
 * Animates the height of a clipping window around the children. A shared value drives the
 * movement, while React state decides whether the children are mounted at all: they come back
 * before opening starts and go once closing has ended.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const DURATION = 400;

/** Folds its content away; once folded there is none. */
export const Collapsible = ({ isOpen, children }: { isOpen: boolean; children: ReactNode }) => {
  const [isFolded, setIsFolded] = useState(!isOpen);
  const fullHeight = useSharedValue(0);
  // 1 is open and 0 is folded; at 0.5 a content 300 high gets a window of 150.
  const share = useSharedValue(isOpen ? 1 : 0);
  // Set while rendering, so the children are mounted in the same pass and can be measured as the
  // window opens.
  if (isOpen && isFolded) setIsFolded(false);

  useEffect(() => {
    share.value = withTiming(isOpen ? 1 : 0, { duration: DURATION });
    if (isOpen) return;
    const timer = setTimeout(() => setIsFolded(true), DURATION);
    // Opening again within the 400 ms cancels the pending removal.
    return () => clearTimeout(timer);
  }, [isOpen, share]);

  // Once open it grows with its content, for example by the text of an error.
  const folding = useAnimatedStyle(() => ({
    height: share.value === 1 ? 'auto' : share.value * fullHeight.value,
  }));
  return (
    <Animated.View style={[styles.window, folding]} aria-hidden={!isOpen}>
      {isFolded ? null : (
        <View
          onLayout={({ nativeEvent }) => {
            fullHeight.value = nativeEvent.layout.height;
          }}
        >
          {children}
        </View>
      )}
    </Animated.View>
  );
};

const styles = StyleSheet.create({ window: { overflow: 'hidden' } });
