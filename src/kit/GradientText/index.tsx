import type { ReactNode } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';
import { GRADIENT_ORIENTATION_TYPE } from '@/constants/typography';
import { device } from '@/platform/device';
import { Text, type TextProps } from '../Text';
import { themeColor } from '../theme';
import { PaintedText } from './PaintedText';
import type { GradientOrientation } from './types';

export type GradientTextProps = TextProps & {
  children?: ReactNode;
  textBeforeGradient?: string;
  textAfterGradient?: string;
  gradientColors?: readonly string[];
  /** What Android paints the words in, which knows no gradient text. */
  alternateColor?: string;
  gradientOrientation?: GradientOrientation;
};

/** Words within a line have no room of their own: a browser would add the margins once more. */
const withoutRoom = (style: TextProps['style']): TextStyle =>
  Object.fromEntries(
    Object.entries(StyleSheet.flatten(style) ?? {}).filter(([name]) => !/^(margin|pad)/.test(name)),
  );

export const GradientText = (props: GradientTextProps) => {
  const { children, textBeforeGradient, textAfterGradient, gradientColors = [], ...rest } = props;
  const { alternateColor = themeColor.white, gradientOrientation, style, ...textProps } = rest;
  // The words are part of the line, and of the heading that it may be.
  const { numberOfLines, accessibilityRole, ...wordProps } = textProps;

  const text = (paintedPart: TextProps['style'], outer?: TextProps['style'], color?: string) => (
    <Text {...textProps} style={[style, outer]}>
      {textBeforeGradient}
      <Text
        {...wordProps}
        color={color ?? wordProps.color}
        style={[withoutRoom(style), paintedPart]}
      >
        {children}
      </Text>
      {textAfterGradient}
    </Text>
  );

  if (!device.isIOS) return text({ color: alternateColor }, undefined, alternateColor);
  const isVertical = gradientOrientation === GRADIENT_ORIENTATION_TYPE.VERTICAL;
  return (
    <PaintedText
      text={text}
      colors={gradientColors}
      orientation={isVertical ? 'VERTICAL' : 'HORIZONTAL'}
    />
  );
};
