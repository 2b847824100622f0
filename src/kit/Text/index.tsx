/*
 * Puts the kit's font, size and colour on the platform's text, and shows a grey block in its place
 * while data loads. Styles are layered from the general to the particular: first the single props,
 * then the preset of the type, then the caller's style. A later layer wins wherever two set the
 * same thing.
 */
import type { ReactNode } from 'react';
import {
  Text as PlatformText,
  type TextProps as PlatformTextProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import type { FontWeight, TextType } from '@/constants/typography';
import { fontFamilyDeterminer } from '@/constants/typography';
import { TextShimmer, useIsShimmering } from '../Shimmer';
import { themeColor, themefonts, themeObject } from '../theme';

export type TextProps = PlatformTextProps & {
  /**
   * Its preset lies above the single props: with type "L" a fontSize has no effect, and with "XS"
   * neither have fontWeight and fontFamily.
   */
  type?: TextType;
  fontWeight?: FontWeight;
  fontFamily?: string;
  fontSize?: number;
  color?: string;
  center?: boolean;
  isItalic?: boolean;
  /** Of a heading: 1 for the screen's own, 2 for those of its parts. */
  level?: 1 | 2 | 3;
  /** Width of the grey block that stands here while the data loads; without it the text stays. */
  placeHolderWidth?: number;
  /**
   * Lies above all other layers. The grey block gets it too, but with its width replaced by
   * placeHolderWidth.
   */
  style?: StyleProp<TextStyle>;
  /**
   * Only a single string can count as a figure and get digits of equal width: "$1,234.50" does,
   * "12 days" and the number 12 do not.
   */
  children?: ReactNode;
};

/** An amount, a count or a share. Below each other they line up when their figures are of one width. */
const isFigure = (children: ReactNode) =>
  typeof children === 'string' && /^[-+]?\$? ?\d[\d,.]*%?$/.test(children);

export const Text = (props: TextProps) => {
  const {
    type,
    fontWeight = 'Regular',
    fontFamily = themeObject.font,
    fontSize = themefonts.font16,
    color = themeColor.white,
    center = false,
    isItalic = false,
    level = 1,
    placeHolderWidth,
    style,
    ...others
  } = props;
  // Asked before the first return, since a hook has to run on every render.
  const isLoading = useIsShimmering();
  // A width of 0 counts as none, so the text stays.
  if (isLoading && placeHolderWidth) {
    const place = [style as StyleProp<ViewStyle>, { width: placeHolderWidth }];
    return <TextShimmer type={type} style={place} />;
  }
  // The caller's props are spread after the defaults and can replace allowFontScaling or
  // aria-level. The style was taken out of them before, or it would compete with the list below.
  return (
    <PlatformText
      allowFontScaling={false}
      {...(others.accessibilityRole === 'header' ? { 'aria-level': level } : undefined)}
      {...others}
      style={[
        { fontSize, color, fontStyle: isItalic ? 'italic' : 'normal' },
        center && textStyles.center,
        isFigure(others.children) && textStyles.figure,
        { fontFamily: fontFamilyDeterminer(fontWeight, fontFamily) },
        type && textStyles[type],
        style,
      ]}
    />
  );
};

/**
 * The keys from H1 to XS are looked up by the type itself, so they have to carry its names.
 */
const textStyles = StyleSheet.create({
  center: { textAlign: 'center' },
  figure: { fontVariant: ['tabular-nums'] },
  H1: { fontSize: themefonts.font72, lineHeight: 88 },
  H2: { fontSize: themefonts.font60, lineHeight: 76 },
  H3: { fontSize: themefonts.font48, lineHeight: 60 },
  H4: { fontSize: themefonts.font36, lineHeight: 48 },
  H5: { fontSize: themefonts.font30, lineHeight: 40 },
  H6: { fontSize: themefonts.font24, lineHeight: 32 },
  L: { fontSize: themefonts.font20, lineHeight: 28 },
  BASE: { fontSize: themefonts.font16, lineHeight: 24 },
  S: { fontSize: themefonts.font13, lineHeight: 20 },
  XS: {
    fontSize: themefonts.font11,
    lineHeight: 16,
    letterSpacing: 0.7,
    fontWeight: '600',
    fontFamily: 'Inter-SemiBold',
    textTransform: 'uppercase',
  },
});
