/*
 * Looks up the totals of one classification status and puts the change between two amounts into
 * words.
 */
import type { ClassificationSummaryData, ClassificationTotalRow } from '@/shared/ExpenseSummary';

type Totals = Pick<ClassificationTotalRow, 'count' | 'total'>;

/**
 * Returned for a status without a row, so that callers can add up totals unchecked.
 */
const NOTHING: Totals = { count: 0, total: 0 };

export const totalsOf = ({ summary }: ClassificationSummaryData, status: string): Totals =>
  summary.find((row) => row.classification_status === status) ?? NOTHING;

/** "20%↑" after a rise from 1,000 to 1,200. Nothing to compare with, or no change, gives nothing. */
export const describeChange = (
  now: number,
  before: number,
): { text: string; isRise: boolean } | undefined => {
  const change = now - before;
  if (before === 0 || change === 0) return undefined;
  // Whole per cents: 997 after 1,000 is 0.3% less and reads "-0%↓".
  const percent = Math.round(Math.abs((change / before) * 100));
  const isRise = change / before > 0;
  return { text: isRise ? `${percent}%↑` : `-${percent}%↓`, isRise };
};
