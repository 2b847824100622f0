/*
 * Prepares what a bar chart needs: bounds over all series, the selection from the first one, and
 * bands from the width of an item. Frame and plot share the bounds, so axis and bars agree.
 */
import { useMemo } from 'react';
import { BarPlot, type BarSeries } from './BarPlot';
import { useMaxMin } from './bounds';
import { GraphFrame } from './GraphFrame';
import { getBands } from './positions';
import { type GraphSelection, useGraphSelectValues } from './useGraphSelectValues';

type Props = GraphSelection & {
  /** The first one decides which periods can be selected. */
  series: readonly (BarSeries & { name?: string })[];
  labels: readonly string[];
};

export const BarChart = ({ series, ...options }: Props) => {
  const bounds = useMaxMin(series);
  // At least one series is needed; an empty array throws here.
  const [{ data }] = series;
  const selection = useGraphSelectValues({ data, scale: 'band' }, options);
  const { itemWidth, selectedValue } = selection;
  const count = data.length;
  // Memoised so that the bars are not redrawn when only the selection changes.
  const bands = useMemo(() => getBands({ width: itemWidth * count, count }), [itemWidth, count]);
  return (
    <GraphFrame series={series} bounds={bounds} labels={options.labels} selection={selection}>
      <BarPlot series={series} bounds={bounds} bands={bands} value={selectedValue} />
    </GraphFrame>
  );
};
