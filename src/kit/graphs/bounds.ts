import { useMemo } from 'react';
import { numberWithCommas, roundOfToThousand } from '@/constants/helpers/money';
import { NUMBER_OF_TICKS, PLOT_HEIGHT, VERTICAL_SPACING } from './constants';
import type { GraphValue } from './periods';

export type Bounds = { max: number; min: number };

/** Whole, round numbers at equal distances, about as many as a graph has room for. */
export const ticksBetween = ({ min, max }: Bounds): number[] => {
  if (max <= min) return [min];
  const rough = (max - min) / NUMBER_OF_TICKS;
  const power = 10 ** Math.floor(Math.log10(rough));
  const excess = rough / power;
  const factor =
    excess >= Math.sqrt(50) ? 10 : excess >= Math.sqrt(10) ? 5 : excess >= Math.SQRT2 ? 2 : 1;
  const step = Math.max(factor * power, 1);
  const first = Math.ceil(min / step);
  const last = Math.floor(max / step);
  return Array.from({ length: last - first + 1 }, (_, place) => (first + place) * step);
};

/** All values and zero, widened to the next round numbers. */
export const boundsOf = (values: readonly GraphValue[]): Bounds => {
  const known = values.filter((value) => value !== undefined);
  const exact = { max: Math.max(0, ...known), min: Math.min(0, ...known) };
  const ticks = ticksBetween(exact);
  if (ticks.length < 2) return exact;
  const [first, second] = ticks;
  const last = ticks[ticks.length - 1];
  return {
    max: exact.max > last ? last + second - first : exact.max,
    min: exact.min < first ? first - (second - first) : exact.min,
  };
};

export const useMaxMin = (series: readonly { data: readonly GraphValue[] }[]): Bounds =>
  useMemo(() => boundsOf(series.flatMap(({ data }) => data)), [series]);

/** Where a value lies below the upper edge. With nothing to show, zero is at the bottom. */
export const heightScale =
  ({ max, min }: Bounds) =>
  (value: number) => {
    const share = max > min ? (value - min) / (max - min) : 0;
    return PLOT_HEIGHT - VERTICAL_SPACING - share * (PLOT_HEIGHT - 2 * VERTICAL_SPACING);
  };

export const tickLabel = (value: number) => `$${numberWithCommas(roundOfToThousand(value))}`;
