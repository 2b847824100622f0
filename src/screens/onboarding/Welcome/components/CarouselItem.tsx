/*
 * Renders one slide: title, subtitle and an animation sized by the window height. A window 800
 * high leaves 800 - 540 = 260 for the picture; one of 700 would leave 160, so the minimum of 203
 * applies.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { Animation } from '@/platform/animation';
import { animationOf, type WelcomeSlide } from './slides';

export const CarouselItem = ({ item }: { item: WelcomeSlide }) => {
  // Looked up once per mount; a later change of `item` would not change the animation.
  const [source] = useState(() => animationOf(item));
  // The picture takes what a tall window has to spare.
  const height = Math.max(203, useWindowDimensions().height - 540);
  return (
    <View style={slideStyles.slide}>
      <Text fontSize={24} fontWeight="SemiBold" center accessibilityRole="header">
        {item.title}
      </Text>
      <Text center color={themeColor.silver}>
        {item.subtitle}
      </Text>
      <Animation source={source} style={[slideStyles.picture, { height }]} />
    </View>
  );
};

const slideStyles = StyleSheet.create({
  slide: { flexShrink: 1, gap: 8, paddingHorizontal: 16 },
  picture: { flexShrink: 1, width: '100%', marginTop: 24 },
});
