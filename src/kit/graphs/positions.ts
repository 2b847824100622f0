import { SPACING_INNER, SPACING_OUTER } from './constants';

/** Bars stand in bands; the points of a line need none. */
export type GraphScale = 'band' | 'linear';

type Room = { width: number; count: number };

/** The room of each period, from left to right. */
export const getBands = ({ width, count }: Room) => {
  const step = width / (count - SPACING_INNER + 2 * SPACING_OUTER);
  return {
    bandWidth: step * (1 - SPACING_INNER),
    startOf: (index: number) => step * (SPACING_OUTER + index),
  };
};

/** The middle of each period, which its label, its bars and its touches share. */
export const getScale = ({ scale, ...room }: Room & { scale: GraphScale }) => {
  if (scale === 'band') {
    const { bandWidth, startOf } = getBands(room);
    return (index: number) => startOf(index) + bandWidth / 2;
  }
  return (index: number) => (room.width / room.count) * (index + 0.5);
};

/** A touch exactly midway belongs to the period on the right. */
export const nearestPeriod = (x: number, count: number, positionOf: (index: number) => number) => {
  let index = 0;
  while (index < count - 1 && x >= (positionOf(index) + positionOf(index + 1)) / 2) index += 1;
  return index;
};
