/*
 * Shows one slide of the welcome carousel: its title, its subtitle and below them an animation
 * picked for that slide.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
import { Animation } from '@/platform/animation';
import { animationOf, type WelcomeSlide } from './slides';

export const CarouselItem = ({ item }: { item: WelcomeSlide }) => {
  // The initializer runs on the first render alone, so the animation keeps its source while the
  // slide stays mounted.
  const [source] = useState(() => animationOf(item));
  return (
    <View style={slideStyles.slide}>
      <Text fontSize={24} fontWeight="SemiBold" center accessibilityRole="header">
        {item.title}
      </Text>
      <Text center color={themeColor.silver}>
        {item.subtitle}
      </Text>
      <Animation source={source} style={slideStyles.picture} />
    </View>
  );
};

const slideStyles = StyleSheet.create({
  slide: { gap: 8, paddingHorizontal: 16 },
  picture: { width: '100%', height: 203, marginTop: 24 },
});
