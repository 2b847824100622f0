import { CLASSIFICATION_STATUS } from '@/constants/classification';
import type { ClassificationSummaryData, ClassificationTotalRow } from '@/shared/ExpenseSummary';

type Totals = Pick<ClassificationTotalRow, 'count' | 'total'>;

const NOTHING: Totals = { count: 0, total: 0 };

export const totalsOf = ({ summary }: ClassificationSummaryData, status: string): Totals =>
  summary.find((row) => row.classification_status === status) ?? NOTHING;

/** "20%↑" after a rise from 1,000 to 1,200. Nothing to compare with, or no change, gives nothing. */
export const describeChange = (
  current: ClassificationSummaryData,
  previous: ClassificationSummaryData,
): { text: string; isRise: boolean } | undefined => {
  const before = totalsOf(previous, CLASSIFICATION_STATUS.DEDUCTION).total;
  const change = totalsOf(current, CLASSIFICATION_STATUS.DEDUCTION).total - before;
  if (before === 0 || change === 0) return undefined;
  const percent = Math.round(Math.abs((change / before) * 100));
  const isRise = change / before > 0;
  return { text: isRise ? `${percent}%↑` : `-${percent}%↓`, isRise };
};
