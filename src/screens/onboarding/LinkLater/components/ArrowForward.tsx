/*
 * Draws an arrow to the right, white unless a stroke is given; other props follow the defaults and
 * can replace the size.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { themeColor } from '@/kit/theme';

export const ArrowForward = ({ stroke = themeColor.white, ...others }: SvgProps) => (
  <Svg width={21} height={20} viewBox="0 0 21 20" fill="none" {...others}>
    <Path
      d="M4.25 10h12.5M11.125 4.375 16.75 10l-5.625 5.625"
      stroke={stroke}
      strokeWidth={1.875}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
