/*
 * Lays a bar over its parent near the top and lets people slide it to the right and back. One
 * boolean drives everything: the animated shift, the opacity, and which of the two chevron buttons
 * is there to flip it.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { tappableArea, themeColor } from '@/kit/theme';

/** A bar over the content, which people push aside to the right and pull back. */
export const OpenFromScreenEdge = ({ children }: { children: ReactNode }) => {
  const { width } = useWindowDimensions();
  // Children are mounted only while this is true, so any state inside them starts afresh after
  // hiding and showing.
  const [isOpen, setIsOpen] = useState(true);
  // In a window 400 wide the hidden bar moves by 360. If its parent spans the window, a strip of
  // 40 stays visible at the right edge, which is where the Show button sits.
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: withTiming(isOpen ? 0 : width * 0.9) }],
  }));
  const look = useAnimatedStyle(() => ({ opacity: withTiming(isOpen ? 1 : 0) }));
  return (
    <Animated.View style={[styles.bar, place]}>
      <Animated.View style={[styles.content, look]}>
        {isOpen ? (
          <>
            <View style={styles.children}>{children}</View>
            <Touchable
              accessibilityRole="button"
              accessibilityLabel="Hide"
              hitSlop={tappableArea.imgIcon}
              onPress={() => setIsOpen(false)}
            >
              <Icon type="CHEVRON_RIGHT" color={themeColor.white} />
            </Touchable>
          </>
        ) : null}
      </Animated.View>
      {isOpen ? null : (
        <Touchable
          accessibilityRole="button"
          accessibilityLabel="Show"
          hitSlop={tappableArea.imgIcon}
          style={styles.expand}
          onPress={() => setIsOpen(true)}
        >
          <Icon type="CHEVRON_LEFT" color={themeColor.white} />
        </Touchable>
      )}
    </Animated.View>
  );
};

/**
 * The minimum height keeps the bar from collapsing when it is hidden and its content is gone.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 12,
    left: 0,
    right: 0,
    minHeight: 72,
    borderRadius: 12,
    backgroundColor: themeColor.cardBlack,
    justifyContent: 'center',
  },
  expand: { position: 'absolute', left: 6 },
  content: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12 },
  children: { flex: 1 },
});
