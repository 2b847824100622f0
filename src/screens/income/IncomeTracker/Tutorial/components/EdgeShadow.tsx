import { Image, type ImageStyle, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { assetIndex } from '@/assets/images';
import { themeColor } from '@/kit/theme';
import type { SwipeDirection } from '../data/lessons';

type Props = {
  swipeDirection: SwipeDirection;
  /** 1 while a drag has nearly reached the edge, whatever the hint does. */
  fullOpacity?: SharedValue<number>;
  shadowOpacity?: SharedValue<number>;
};

const getEdgeShadowDetails = (direction: SwipeDirection) => {
  if (direction === 'left') return { source: assetIndex.leftShadow, place: styles.left };
  if (direction === 'down') return { source: assetIndex.bottomShadow, place: styles.bottom };
  return { source: assetIndex.rightIncomeShadow, place: styles.right };
};

/** Glows at the edge the card has to go to; steadily where nothing else is said. */
export const EdgeShadow = ({ swipeDirection, fullOpacity, shadowOpacity }: Props) => {
  const { source, place } = getEdgeShadowDetails(swipeDirection);
  const glowing = useAnimatedStyle(() => ({
    opacity: fullOpacity && shadowOpacity ? Math.max(fullOpacity.value, shadowOpacity.value) : 1,
  }));
  return (
    <>
      <Animated.View style={[styles.edge, place, glowing]}>
        <Image source={source} resizeMode="stretch" style={styles.image as ImageStyle} alt="" />
      </Animated.View>
      {/* Hides what shines below the edge, where a phone has its own bar. */}
      {swipeDirection === 'down' ? <View style={styles.cover} /> : null}
    </>
  );
};

const SIDE = { top: -35, width: 60, height: 320 };

const styles = StyleSheet.create({
  edge: { position: 'absolute', pointerEvents: 'none' },
  left: { ...SIDE, left: 0 },
  right: { ...SIDE, right: 0 },
  bottom: { left: 0, bottom: -40, width: '100%', height: 80 },
  image: { width: '100%', height: '100%' },
  cover: {
    position: 'absolute',
    left: 0,
    bottom: -50,
    width: '100%',
    height: 50,
    backgroundColor: themeColor.black,
  },
});
