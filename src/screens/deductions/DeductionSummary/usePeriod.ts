import { getMonthString } from '@/shared/ExpenseSummary/months';
import { useClassifyExpenses } from '@/shared/hooks/useClassifyExpenses';
import { useDeductionSummaryContext } from './DeductionSummaryContext';

/** The period in words, "Mar" or "2026", and for the analytics. */
export const usePeriod = () => {
  const { isMonthlyView, selectedMonth, appYear } = useDeductionSummaryContext();
  return {
    period: isMonthlyView ? getMonthString(selectedMonth) : String(appYear),
    view: { isMonthlyView, selectedMonth, appYear },
  };
};

/** What of the period is still to be reviewed. */
export const usePeriodReview = () => {
  const { isMonthlyView, selectedMonth } = useDeductionSummaryContext();
  const review = useClassifyExpenses(isMonthlyView ? selectedMonth : undefined);
  const { classifiedExpenses, totalExpenses } = review;
  return {
    ...review,
    /** Somebody has begun to review it, and not finished. */
    isHalfReviewed: classifiedExpenses !== 0 && classifiedExpenses < totalExpenses,
  };
};
