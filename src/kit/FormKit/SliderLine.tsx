/*
 * Draws the slider's track, its thumb and the value above it as one SVG, from nothing but a width,
 * an offset and a text. It keeps no state and handles no touches; Slider moves the thumb by
 * passing a new left.
 */
import { memo } from 'react';
import Svg, { Circle, G, Path, Rect, Text as SvgText } from 'react-native-svg';
import { fontFamilyDeterminer } from '@/constants/typography';
import { themeColor, themefonts } from '../theme';

/** The track's inset at both ends. */
export const HORIZONTAL_PADDING = 16;
/** The thumb's width. */
export const ICON_WIDTH = 58;

/**
 * An arch from x 1 to 57 that fits the thumb's width of 58. Its feet at y 17, moved down by 20,
 * land at 37, the middle of the track, which runs from 35.5 to 38.5.
 */
const HILL = 'M1 17C14 17 12 2 29 2S44 17 57 17';

export type SliderLineProps = { width?: number; left?: number; value?: string };

/**
 * Order matters, since later shapes cover earlier ones: the filled arch hides the track beneath
 * the thumb, then come its outline and the knob. Until the width is measured the track takes 100%;
 * later a width under 32 gives 0, not a negative length.
 */
export const SliderLine = memo(({ width, left = 0, value = '0' }: SliderLineProps) => (
  <Svg width="100%" height={53}>
    <SvgText
      x={left + ICON_WIDTH / 2}
      y={13}
      textAnchor="middle"
      fontFamily={fontFamilyDeterminer('Regular')}
      fontSize={themefonts.font16}
      fill={themeColor.velmorGreen4}
    >
      {value}
    </SvgText>
    <Rect
      x={HORIZONTAL_PADDING}
      y={35.5}
      width={width === undefined ? '100%' : Math.max(width - 2 * HORIZONTAL_PADDING, 0)}
      height={3}
      rx={1.5}
      fill={themeColor.offWhite}
    />
    <G transform={`translate(${left} 20)`}>
      <Path d={`${HILL}V21H1Z`} fill={themeColor.black90} />
      <Path
        d={HILL}
        fill="none"
        stroke={themeColor.offWhite}
        strokeWidth={3}
        strokeLinecap="round"
      />
      <Circle cx={29} cy={21} r={12} fill="#6BFFE6" />
      <Path
        d="M31.5 17.5L35.5 21L31.5 24.5ZM26.5 17.5L22.5 21L26.5 24.5Z"
        fill={themeColor.black90}
      />
    </G>
  </Svg>
));
