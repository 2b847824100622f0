/** Progress through a review, from 10 (nothing reviewed) to 100. */
export const getFinalPercentage = ({ total, number }: { total: number; number: number }): number =>
  total === 0 ? 100 : Math.floor(10 + 0.9 * ((total - number) / total) * 100);
