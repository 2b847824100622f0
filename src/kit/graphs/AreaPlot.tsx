/*
 * Draws an area graph as three layers in one Svg: the grid, the curve, and on top the marker of
 * the selected period. The curve is painted twice from the same path, clipped once to the part
 * above zero and once to the part below, so each side has its own colour and fade. Curve is
 * memoised and is not given the selection, so choosing another period leaves it alone as long as
 * data, bounds and positionOf keep their identity.
 */
import { memo, useId } from 'react';
import Svg, {
  Circle,
  ClipPath,
  Defs,
  G,
  Line,
  LinearGradient,
  Path,
  Rect,
  Stop,
} from 'react-native-svg';
import { themeColor } from '../theme';
import { Grid } from './BarPlot';
import { type Bounds, heightScale, ticksBetween } from './bounds';
import { DOT_CIRCLE_RADIUS, PLOT_HEIGHT, STROKE_WIDTH } from './constants';
import { type Point, smoothLine } from './curve';
import type { GraphValue } from './periods';

type Props = {
  data: readonly GraphValue[];
  bounds: Bounds;
  positionOf: (index: number) => number;
};

const colorOf = (value: number) => (value < 0 ? themeColor.loss : themeColor.profit);

type Side = {
  name: string;
  color: string;
  /** Of the filling at its upper and its lower edge. */
  opacities: readonly [number, number];
  /**
   * Both count downwards from the upper edge of the plot, so top is the smaller number.
   */
  top: number;
  bottom: number;
};

/** The curve on one side of zero; the other side's part is cut off. */
const HalfOfCurve = (props: Side & { line: string; area: string }) => {
  const { name, color, opacities, top, bottom, line, area } = props;
  // In a browser an id counts for the whole page, with all its graphs.
  const id = `${useId().replace(/\W/g, '')}-${name}`;
  return (
    <>
      <Defs>
        <ClipPath id={`clip-${id}`}>
          <Rect x="0" y={top} width="100%" height={Math.max(bottom - top, 0)} />
        </ClipPath>
        <LinearGradient id={`gradient-${id}`} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={color} stopOpacity={opacities[0]} />
          <Stop offset="1" stopColor={color} stopOpacity={opacities[1]} />
        </LinearGradient>
      </Defs>
      <G clipPath={`url(#clip-${id})`}>
        <Path d={area} fill={`url(#gradient-${id})`} />
        <Path d={line} fill="none" stroke={color} strokeWidth={STROKE_WIDTH} />
      </G>
    </>
  );
};

const Curve = memo(({ data, bounds, positionOf }: Props) => {
  const yOf = heightScale(bounds);
  // The border between the two halves. With bounds of -200 and 400 it is 200 - 16 - 168 / 3 = 128,
  // so gains get 0 to 128 and losses 128 to 200.
  const zero = yOf(0);
  // A period without an amount gives no point, and the line joins its neighbours directly. Zero is
  // an amount and keeps its dot.
  const points = data.flatMap((value, index): (Point & { value: number })[] =>
    value === undefined ? [] : [{ x: positionOf(index), y: yOf(value), value }],
  );
  // The area below starts from the first point, so there has to be one.
  if (points.length === 0) return null;
  const line = smoothLine(points);
  // From the end of the line straight to the height of zero, back along it to the first point, and
  // closed.
  const shape = { line, area: `${line}V${zero}H${points[0].x}Z` };
  const { profit, loss } = themeColor;
  return (
    <>
      <HalfOfCurve
        {...shape}
        name="gain"
        color={profit}
        opacities={[0.3, 0]}
        top={0}
        bottom={zero}
      />
      <HalfOfCurve
        {...shape}
        name="loss"
        color={loss}
        opacities={[0, 0.3]}
        top={zero}
        bottom={PLOT_HEIGHT}
      />
      {points.map(({ x, y, value }) => (
        <Circle
          key={x}
          cx={x}
          cy={y}
          r={DOT_CIRCLE_RADIUS}
          fill={themeColor.black90}
          stroke={colorOf(value)}
          strokeWidth={STROKE_WIDTH}
        />
      ))}
    </>
  );
});

const LINE_ABOVE_POINT = 40;
const HALO = 6;

const SelectedValueLine = ({ data, bounds, positionOf, value }: Props & { value: number }) => {
  // An index of -1 or one past the end also reads undefined, so nothing is marked then.
  const amount = data[value];
  if (amount === undefined) return null;
  const yOf = heightScale(bounds);
  const point = { cx: positionOf(value), cy: yOf(amount) };
  const color = colorOf(amount);
  // Above zero the line starts 40 over its dot: with bounds of 0 and 400, an amount of 200 lies at
  // 100 and the line starts at 60. Otherwise it starts at the highest tick.
  const top = amount > 0 ? point.cy - LINE_ABOVE_POINT : yOf(Math.max(...ticksBetween(bounds)));
  return (
    <>
      <Line
        x1={point.cx}
        x2={point.cx}
        y1={top}
        y2={PLOT_HEIGHT}
        stroke={themeColor.white}
        strokeDasharray="5 7"
      />
      <Circle {...point} r={DOT_CIRCLE_RADIUS + HALO} fill={color} fillOpacity={0.2} />
      <Circle
        {...point}
        r={DOT_CIRCLE_RADIUS}
        fill={color}
        stroke={color}
        strokeWidth={STROKE_WIDTH}
      />
    </>
  );
};

export const AreaPlot = ({ value, ...plot }: Props & { value: number }) => (
  <Svg width="100%" height={PLOT_HEIGHT}>
    <Grid bounds={plot.bounds} />
    <Curve {...plot} />
    <SelectedValueLine {...plot} value={value} />
  </Svg>
);
