const SHIFTS = [
  { from: 20, by: -2 },
  { from: 40, by: -3 },
  { from: 60, by: -3.5 },
  { from: 100, by: -7 },
];

/** Where the value begins, in percent of the width: it grows with its digits, yet stays over the thumb. */
export const getLabelOffset = (percentage: number): number =>
  SHIFTS.reduce(
    (offset, { from, by }) => (percentage >= from ? offset + by : offset),
    percentage < 10 ? percentage + 1 : percentage,
  );
