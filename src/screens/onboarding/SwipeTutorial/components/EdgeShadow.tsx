/*
 * Draws a glow at the edge of the screen that matches the direction of the current card. The
 * direction picks the image and its place, and two shared values from the card stack set how
 * bright it is.
 */
import { Image, type ImageStyle, StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { assetIndex } from '@/assets/images';
import type { SwipeDirection } from '../data/sampleCards';
import { useCardHeight } from '../hooks/useCardHeight';

const TALL_WINDOW = 800;
const SIDE_HEIGHT = 320;

type Props = {
  swipeDirection: SwipeDirection;
  /** 1 while a drag has nearly reached the edge, whatever the hint does. */
  fullOpacity: SharedValue<number>;
  /**
   * The pulse of the hint, which goes on independently of a drag.
   */
  shadowOpacity: SharedValue<number>;
};

/** Glows at the edge the card has to go to. */
export const EdgeShadow = ({ swipeDirection, fullOpacity, shadowOpacity }: Props) => {
  const { width, height } = useWindowDimensions();
  const isTall = height > TALL_WINDOW;
  const cardHeight = useCardHeight();
  // Centres the side glow on the card: with a card 500 high, top is (500 - 320) / 2 = 90. It turns
  // negative for cards lower than 320.
  const side = { width: 60, height: SIDE_HEIGHT, top: (cardHeight - SIDE_HEIGHT) / 2 };
  const looks = {
    right: { source: assetIndex.rightShadow, place: { ...side, right: 0 } },
    left: { source: assetIndex.leftShadow, place: { ...side, left: 0 } },
    up: { source: assetIndex.topShadow, place: { width, height: 80, top: isTall ? -150 : -120 } },
    down: {
      source: assetIndex.bottomShadow,
      place: { width, height: 80, top: cardHeight + (isTall ? 90 : 55) },
    },
  };
  const { source, place } = looks[swipeDirection];
  // The brighter value wins, so a hint at 0.3 cannot dim a drag that has set 1.
  const glowing = useAnimatedStyle(() => ({
    opacity: Math.max(fullOpacity.value, shadowOpacity.value),
  }));
  return (
    <Animated.View style={[shadowStyles.edge, place, glowing]}>
      <Image source={source} resizeMode="stretch" style={shadowStyles.image as ImageStyle} />
    </Animated.View>
  );
};

/**
 * The glow can lie over the card, so it lets touches through; otherwise it would catch drags that
 * start near the edge.
 */
const shadowStyles = StyleSheet.create({
  edge: { position: 'absolute', pointerEvents: 'none' },
  image: { width: '100%', height: '100%' },
});
