import type { ReactElement } from 'react';
import type { GRADIENT_ORIENTATION_TYPE } from '@/constants/typography';
import type { TextProps } from '../Text';

export type GradientOrientation = keyof typeof GRADIENT_ORIENTATION_TYPE;

export type PaintedTextProps = {
  /** The text with its painted part dressed as the drawing needs it. */
  text: (paintedPart: TextProps['style'], outer?: TextProps['style']) => ReactElement;
  colors: readonly string[];
  orientation: GradientOrientation;
};
