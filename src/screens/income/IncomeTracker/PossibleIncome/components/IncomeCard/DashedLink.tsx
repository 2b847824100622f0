/*
 * Draws a title that can be pressed, with a dashed line beneath it whose width the caller sets, as
 * the text is not measured.
 */
import Svg, { Line } from 'react-native-svg';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';

type Props = {
  title: string;
  width: number;
  /** Without it nothing can be pressed. */
  onPress?: () => void;
};

/**
 * A stroke is centred on its line, so one of 2 at y = 1 just fills the height of 2; at y = 0 its
 * upper half would be cut off.
 */
export const DashedLink = ({ title, width, onPress }: Props) => (
  <Touchable disabled={!onPress} onPress={onPress} hitSlop={8} style={{ alignItems: 'center' }}>
    <Text fontSize={themefonts.font14} color={themeColor.silver}>
      {title}
    </Text>
    <Svg width={width} height={2}>
      <Line
        x1={0}
        y1={1}
        x2={width}
        y2={1}
        stroke={themeColor.silver}
        strokeWidth={2}
        strokeDasharray="3 2"
      />
    </Svg>
  </Touchable>
);
