/*
 * Dims the screen and slides its children up to the bottom edge, while handing back presses to the
 * owner. The sheet holds only its vertical offset; it has no closing animation and goes away when
 * the owner stops rendering it.
 */
import { type ReactNode, useEffect } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useBackHandler } from '@/kit/hooks';
import { ScreenCover } from '@/kit/Layers';
import { risen } from '@/kit/styles/risen';

type Props = {
  slideMs: number;
  onBack: () => void;
  /** Another sheet lies over this one. */
  isHidden?: boolean;
  /** Of the sheet itself. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const BackButton = ({ onPress }: { onPress: () => void }) => {
  // React Native's back handling takes true as "handled", so the press does not also leave the
  // screen below.
  useBackHandler(() => {
    onPress();
    return true;
  });
  return null;
};

/** Covers a screen until it is answered; pickers open above it. */
export const SlideUpSheet = ({ slideMs, onBack, isHidden, style, children }: Props) => {
  const { height } = useWindowDimensions();
  // Half the window height is the starting offset: in a window 800 high the sheet starts 400 below
  // its place and moves to 0.
  const offset = useSharedValue(height / 2);
  useEffect(() => {
    offset.value = withTiming(0, { duration: slideMs });
  }, [offset, slideMs]);
  // This comes after the caller's style in the style array, so the slide wins over a transform
  // passed in there.
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateY: offset.value }] }));
  return (
    <ScreenCover>
      <BackButton onPress={onBack} />
      <View style={[sheetStyles.backdrop, isHidden && sheetStyles.hidden]}>
        <Animated.View style={[sheetStyles.sheet, style, sliding]}>{children}</Animated.View>
      </View>
    </ScreenCover>
  );
};

const sheetStyles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'flex-end',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  hidden: { opacity: 0 },
  sheet: {
    ...risen,
    overflow: 'hidden',
  },
});
