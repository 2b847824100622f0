/*
 * Puts its children into a panel at the bottom edge and slides it up once when it is mounted. The
 * overlay is open for as long as this component is rendered, so the parent closes it by no longer
 * rendering it.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { BUTTON_TO_EDGE } from '@/kit/BottomContainer';
import { Overlay } from '@/kit/Overlay';
import { risen } from '@/kit/styles/risen';
import { themeColor } from '@/kit/theme';

const SLIDE_MS = 800;

/** A panel that slides up over the screen; only what is inside closes it. */
export const BottomOverlay = ({ children }: { children: ReactNode }) => {
  const { height } = useWindowDimensions();
  // The start lies half a window lower: with a height of 800 the panel travels from 400 down to 0.
  const offset = useSharedValue(height / 2);
  // The shared value stays the same object across renders, so the slide does not start again when
  // the children change.
  useEffect(() => {
    offset.value = withTiming(0, { duration: SLIDE_MS });
  }, [offset]);
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateY: offset.value }] }));
  return (
    <Overlay isOpen backdropColor={`${themeColor.defaultBGColor}BF`}>
      <Animated.View style={[overlayStyles.panel, sliding]}>{children}</Animated.View>
    </Overlay>
  );
};

const overlayStyles = StyleSheet.create({
  panel: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    width: '98%',
    paddingTop: 16,
    paddingBottom: BUTTON_TO_EDGE,
    ...risen,
    boxShadow: '0 0 16px #00DAB5',
  },
});
