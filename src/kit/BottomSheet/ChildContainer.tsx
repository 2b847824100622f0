/*
 * Puts padding around a sheet's content and fits it to the way the sheet gets its height. Both
 * components read the kit's internal state, so they must stand inside one of its sheets.
 */
import type { ReactNode } from 'react';
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { getSheetKit } from '@/platform/sheetKit';
import { useContentSpacing } from './context';

export type ChildContainerProps = {
  children?: ReactNode;
  onLayout?: (event: LayoutChangeEvent) => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * Holds what a content-sized sheet measures itself by. Content taller than the screen allows is
 * held at that height, so a scroll view in it scrolls.
 */
export const MeasuredContent = ({ children, onLayout, style }: ChildContainerProps) => {
  const { BottomSheetView, useBottomSheetInternal } = getSheetKit();
  const { animatedLayoutState } = useBottomSheetInternal();
  const limited = useAnimatedStyle(() => {
    const { containerHeight, handleHeight } = animatedLayoutState.value;
    // Until both heights are known there is no limit. After that 800 and 28, say, leave 772 for
    // the content.
    return containerHeight > 0 && handleHeight >= 0
      ? { maxHeight: containerHeight - handleHeight }
      : {};
  });
  return (
    <BottomSheetView onLayout={onLayout}>
      <Animated.View style={[style, limited]}>{children}</Animated.View>
    </BottomSheetView>
  );
};

export const ChildContainer = ({ children, onLayout, style }: ChildContainerProps) => {
  const { enableDynamicSizing } = getSheetKit().useBottomSheetInternal();
  const spacing = useContentSpacing();
  if (enableDynamicSizing) {
    return (
      <MeasuredContent onLayout={onLayout} style={[spacing, style]}>
        {children}
      </MeasuredContent>
    );
  }
  // With fixed snap points alone nothing is measured: the content fills the height it is given. A
  // caller's `style` comes last and wins over the spacing.
  return (
    <View onLayout={onLayout} style={[{ flexGrow: 1, flexShrink: 1 }, spacing, style]}>
      {children}
    </View>
  );
};
