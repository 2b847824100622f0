/*
 * Draws bars in one Svg from back to front: the box of the selected period, the bars, and the grid
 * lines over them. Bars is memoised and is not given the selection, so a new selection moves the
 * box without redrawing the bars. Grid also serves the area graph, and all heights come from the
 * same scale.
 */
import { memo } from 'react';
import Svg, { Line, Rect } from 'react-native-svg';
import { themeColor } from '../theme';
import { type Bounds, heightScale, ticksBetween } from './bounds';
import { BORDER_RADIUS, PLOT_HEIGHT, SELECTED_BOX_PADDING, SPACING_IN_BARS } from './constants';
import type { GraphValue } from './periods';
import type { getBands } from './positions';

export type BarSeries = { data: readonly GraphValue[]; colorOf: (value: number) => string };

type Props = {
  series: readonly BarSeries[];
  bounds: Bounds;
  bands: ReturnType<typeof getBands>;
};

export const Grid = ({ bounds }: { bounds: Bounds }) => {
  const yOf = heightScale(bounds);
  return ticksBetween(bounds).map((tick) => (
    <Line
      key={tick}
      x1="0"
      x2="100%"
      y1={yOf(tick)}
      y2={yOf(tick)}
      stroke={themeColor.white}
      strokeOpacity={0.05}
      strokeWidth={tick === 0 ? 2 : 1}
    />
  ));
};

/**
 * Zero gets the dash as well, because Bars asks whether the amount is truthy. The dash stands on
 * the height of the lowest bound, not on the zero line.
 */
const EMPTY_HEIGHT = 4;

/** A rounded bar for each amount, and a dash where there is none. */
const Bars = memo(({ series, bounds, bands }: Props) => {
  const yOf = heightScale(bounds);
  const gap = series.length > 1 ? SPACING_IN_BARS : 0;
  const share = bands.bandWidth / series.length;
  return series.flatMap(({ data, colorOf }, place) =>
    data.map((value, index) => {
      const key = `${place}-${index}`;
      // Half the gap goes on each side of a bar. With two series and a band of 40, each share is
      // 20, so the bars are 16 wide and start 2 and 22 into the band.
      const room = { x: bands.startOf(index) + share * place + gap / 2, width: share - gap };
      return value ? (
        <Rect
          key={key}
          {...room}
          y={yOf(Math.max(value, 0))}
          height={Math.abs(yOf(value) - yOf(0))}
          rx={BORDER_RADIUS}
          fill={colorOf(value)}
        />
      ) : (
        <Rect
          key={key}
          {...room}
          y={yOf(bounds.min) - EMPTY_HEIGHT}
          height={EMPTY_HEIGHT}
          rx={EMPTY_HEIGHT / 2}
          fill={themeColor.grey}
        />
      );
    }),
  );
});

/** Reaches from above the highest bar of the selected period down to its label. */
const SelectedValueBox = ({ series, bounds, bands, value }: Props & { value: number }) => {
  // A negative index means that nothing is selected.
  if (value < 0 || value >= (series[0]?.data.length ?? 0)) return null;
  // Zero takes part, so for a period with only losses or no amounts the box starts just above the
  // zero line.
  const highest = Math.max(0, ...series.map(({ data }) => data[value] ?? 0));
  const top = heightScale(bounds)(highest) - SELECTED_BOX_PADDING;
  return (
    <Rect
      x={bands.startOf(value) - SELECTED_BOX_PADDING}
      y={top}
      width={bands.bandWidth + 2 * SELECTED_BOX_PADDING}
      height={PLOT_HEIGHT - top}
      rx={BORDER_RADIUS}
      fill={themeColor.black70}
    />
  );
};

export const BarPlot = ({ value, ...plot }: Props & { value: number }) => (
  <Svg width="100%" height={PLOT_HEIGHT}>
    <SelectedValueBox {...plot} value={value} />
    <Bars {...plot} />
    <Grid bounds={plot.bounds} />
  </Svg>
);
