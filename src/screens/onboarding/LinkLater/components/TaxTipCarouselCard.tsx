import { useEffect } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { assetIndex } from '@/assets/images';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import {
  ANIMATION_DURATION,
  ANIMATION_DURATION_SLOW,
  ANIMATION_DURATION_SLOW_SLOW,
  type TaxTip,
} from '../data/taxTipData';

/** Enough for the longest tip on a small phone. */
export const TIP_HEIGHT = 400;

/** On which side of the tip in view this one waits; 0 for in view, or too far off to matter. */
type Side = -1 | 0 | 1;

/** From its side a part slides into place; to its side it goes at once. */
const useEntrance = (side: Side, duration: number) => {
  const { width } = useWindowDimensions();
  const offset = useSharedValue(side * width);
  useEffect(() => {
    offset.value = side === 0 ? withTiming(0, { duration }) : side * width;
  }, [side, width, duration, offset]);
  return useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }));
};

export const TaxTipCarouselCard = ({ data, side }: { data: TaxTip; side: Side }) => {
  const { width } = useWindowDimensions();
  const icon = useEntrance(side, ANIMATION_DURATION);
  const headline = useEntrance(side, ANIMATION_DURATION_SLOW);
  const text = useEntrance(side, ANIMATION_DURATION_SLOW_SLOW);
  return (
    <View style={[styles.page, { width }]}>
      <Animated.View style={icon}>
        <Image source={assetIndex[data.icon]} style={styles.icon} />
      </Animated.View>
      <Animated.View style={headline}>
        <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header" level={2}>
          {data.headline}
        </Text>
      </Animated.View>
      <Animated.View style={text}>
        <View style={styles.rule} />
        <Text type="BASE" center>
          {data.subtext}
        </Text>
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { height: TIP_HEIGHT, justifyContent: 'flex-end', paddingHorizontal: 36 },
  icon: { width: 120, height: 120, alignSelf: 'center', marginBottom: 24 },
  rule: {
    width: 53,
    height: 2,
    alignSelf: 'center',
    marginVertical: 16,
    backgroundColor: themeColor.white,
  },
});
