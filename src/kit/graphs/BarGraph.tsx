/*
 * Turns one list of amounts into the single series that BarChart draws, coloured bar by bar.
 */
import { useMemo } from 'react';
import { themeColor } from '../theme';
import { BarChart } from './BarChart';
import type { GraphValue } from './periods';
import type { GraphSelection } from './useGraphSelectValues';

type Props = GraphSelection & {
  data: readonly GraphValue[];
  labels: readonly string[];
  positiveBarColor?: string;
};

/** One bar for each period; losses are red. */
export const BarGraph = ({ data, positiveBarColor = themeColor.profit, ...options }: Props) => {
  // Bounds and memoised bars hang on the identity of this array, so it changes only with the data
  // or the colour.
  const series = useMemo(() => {
    const colorOf = (value: number) => (value < 0 ? themeColor.loss : positiveBarColor);
    return [{ data, colorOf }];
  }, [data, positiveBarColor]);
  return <BarChart {...options} series={series} />;
};
