/*
 * Offers grey placeholder blocks and a loading flag that is shared through context. The blocks do
 * not look at the flag: a component reads it with the hook and decides itself what to draw.
 * Without a provider above, the flag is false.
 */
import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TextType } from '@/constants/typography';
import { themeColor } from '../theme';

/** Tells everything below that its data is still on the way. */
export const ShimmerContext = createContext({ isLoading: false });

export const useIsShimmering = () => useContext(ShimmerContext).isLoading;

export const ShimmerProvider = (props: { isLoading: boolean; children?: ReactNode }) => {
  // Keeps the same object while the flag is unchanged; a new one would render all readers of the
  // context again.
  const value = useMemo(() => ({ isLoading: props.isLoading }), [props.isLoading]);
  return <ShimmerContext.Provider value={value}>{props.children}</ShimmerContext.Provider>;
};

export const Shimmer = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[blocks.block, style]} />
);

/**
 * `style` comes last, so a height given there wins over that of the type.
 */
export const TextShimmer = ({ type, style }: { type?: TextType; style?: StyleProp<ViewStyle> }) => (
  <Shimmer style={[type && { height: SHIMMER_HEIGHTS[type] }, style]} />
);

const SHIMMER_HEIGHTS: Record<TextType, number> = {
  H1: 88,
  H2: 76,
  H3: 60,
  H4: 48,
  H5: 40,
  H6: 32,
  L: 28,
  BASE: 24,
  S: 20,
  XS: 16,
};

const blocks = StyleSheet.create({
  block: { borderRadius: 4, backgroundColor: themeColor.black80 },
});
