/*
 * Draws a dashed, coloured bracket along one side of a stage. The view first measures itself, and
 * its size then gives the path and the length of the gradient; a later change of layout redraws
 * both. The right side is the left one mirrored, so one path serves both.
 */
import { useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

const WIDTH = 3.5;
/**
 * A stroke spreads half its width to either side, so the path keeps this far from the border or it
 * would be cut off.
 */
const EDGE = WIDTH / 2;
const RADIUS = 20;

/** From the middle of the screen around its left side and back to the middle. */
const pathOf = ({ width, height }: { width: number; height: number }) => {
  // Quarter circles that turn left. At 180 by 300 the path runs from 180,1.75 to 21.75, bends to
  // 1.75,21.75, goes down to 278.25, bends to 21.75,298.25 and returns to 180.
  const corner = (x: number, y: number) => `A${RADIUS} ${RADIUS} 0 0 0 ${x} ${y}`;
  const bottom = height - EDGE;
  return [
    `M${width} ${EDGE}H${EDGE + RADIUS}`,
    corner(EDGE, EDGE + RADIUS),
    `V${bottom - RADIUS}`,
    corner(EDGE + RADIUS, bottom),
    `H${width}`,
  ].join('');
};

type Props = { side: 'left' | 'right'; gradientColors: [string, string] };

/** The path beside a stage, which ends where that of the next stage begins. */
export const DashedLine = ({ side, gradientColors: [top, bottom] }: Props) => {
  // Each line needs an id of its own for its gradient; characters that could break the url
  // reference are removed.
  const gradient = useId().replace(/\W/g, '');
  const [size, setSize] = useState<{ width: number; height: number }>();
  return (
    <View
      style={[lineStyles.line, lineStyles[side]]}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
    >
      {size ? (
        <Svg width={size.width} height={size.height}>
          <Defs>
            <LinearGradient
              id={gradient}
              gradientUnits="userSpaceOnUse"
              x1={0}
              y1={0}
              x2={0}
              y2={size.height}
            >
              <Stop offset={0} stopColor={top} />
              <Stop offset={1} stopColor={bottom} />
            </LinearGradient>
          </Defs>
          <Path
            d={pathOf(size)}
            fill="none"
            stroke={`url(#${gradient})`}
            strokeWidth={WIDTH}
            strokeDasharray="8 7"
          />
        </Svg>
      ) : null}
    </View>
  );
};

/**
 * The line is as high as its stage but starts 24 lower, so it reaches 24 into the next one.
 */
const lineStyles = StyleSheet.create({
  line: { position: 'absolute', top: 24, height: '100%', pointerEvents: 'none' },
  left: { left: 11, right: '50%' },
  right: { left: '50%', right: 10, transform: [{ scaleX: -1 }] },
});
