/*
 * Ties an area graph together: the data gives the bounds and, with the options, the selection.
 * Plot and frame share both, so the curve, the axes and the labels agree.
 */
import { useMemo } from 'react';
import { AreaPlot } from './AreaPlot';
import { useMaxMin } from './bounds';
import { GraphFrame } from './GraphFrame';
import type { GraphValue } from './periods';
import { type GraphSelection, useGraphSelectValues } from './useGraphSelectValues';

type Props = GraphSelection & { data: readonly GraphValue[]; labels: readonly string[] };

/** A line over a filled area: green above zero, red below. */
export const AreaGraph = ({ data, ...options }: Props) => {
  // Memoised because the bounds hang on the identity of this array; new bounds would also redraw
  // the memoised curve.
  const series = useMemo(() => [{ data }], [data]);
  const bounds = useMaxMin(series);
  const selection = useGraphSelectValues({ data }, options);
  return (
    <GraphFrame series={series} bounds={bounds} labels={options.labels} selection={selection}>
      <AreaPlot
        data={data}
        bounds={bounds}
        positionOf={selection.positionOf}
        value={selection.selectedValue}
      />
    </GraphFrame>
  );
};
