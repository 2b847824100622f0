/*
 * Makes the painted words transparent and lays the gradient behind the whole line, clipped to its
 * letters.
 */
import type { TextStyle } from 'react-native';
import type { PaintedTextProps } from './types';

const THROUGH_THE_LETTERS = { WebkitTextFillColor: 'transparent' } as TextStyle;

/** Browsers paint a background through letters by themselves. */
export const PaintedText = ({ text, colors, orientation }: PaintedTextProps) => {
  const [first = 'white', ...others] = colors;
  // A gradient needs two stops, so a single colour is doubled and an empty list gives white twice.
  const stops = others.length > 0 ? colors : [first, first];
  const direction = orientation === 'VERTICAL' ? 'to top' : 'to right';
  return text(THROUGH_THE_LETTERS, {
    backgroundImage: `linear-gradient(${direction}, ${stops.join(', ')})`,
    backgroundClip: 'text',
  } as TextStyle);
};
