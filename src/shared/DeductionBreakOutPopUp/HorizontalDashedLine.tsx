/*
 * Draws a thin dashed line over the full width it is given.
 */
import Svg, { Line } from 'react-native-svg';
import { themeColor } from '@/kit/theme';

/**
 * Centred at 0.5, a stroke of width 1 fills the height from 0 to 1; at 0 half of it would be cut
 * off.
 */
export const HorizontalDashedLine = () => (
  <Svg width="100%" height={1}>
    <Line
      x1={0}
      x2="100%"
      y1={0.5}
      y2={0.5}
      stroke={themeColor.silver}
      strokeWidth={1}
      strokeDasharray="5 3"
    />
  </Svg>
);
