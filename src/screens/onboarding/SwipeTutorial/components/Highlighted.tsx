/*
 * Draws a centred header in one text, with the plain part first and the gradient-coloured words
 * after it; callers choose the text type and put spaces or line breaks in before.
 */
import { GradientText, type GradientTextProps } from '@/kit/GradientText';
import { themeColor } from '@/kit/theme';

/**
 * Kept outside the component so that each render passes the same array.
 */
const GRADIENT = ['#79E7A5', '#E9D15E'];

type Props = Pick<GradientTextProps, 'type'> & { before: string; words: string };

/** A heading whose last words stand out. */
export const Highlighted = ({ type = 'H6', before, words }: Props) => (
  <GradientText
    type={type}
    fontWeight="SemiBold"
    center
    accessibilityRole="header"
    textBeforeGradient={before}
    gradientColors={GRADIENT}
    alternateColor={themeColor.green}
  >
    {words}
  </GradientText>
);
