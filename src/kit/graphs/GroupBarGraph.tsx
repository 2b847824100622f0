/*
 * Reshapes named groups of amounts into the series of BarChart, each with one colour whatever the
 * amount. The order matters: the first group decides which periods can be selected.
 */
import { useMemo } from 'react';
import { BarChart } from './BarChart';
import type { GraphValue } from './periods';
import type { GraphSelection } from './useGraphSelectValues';

type Props = GraphSelection & {
  data: readonly { data: readonly GraphValue[]; svg: { fill: string }; name: string }[];
  labels: readonly string[];
};

/** Several bars side by side for each period. */
export const GroupBarGraph = ({ data, ...options }: Props) => {
  const series = useMemo(
    () => data.map(({ svg, ...others }) => ({ ...others, colorOf: () => svg.fill })),
    [data],
  );
  return <BarChart {...options} series={series} />;
};
