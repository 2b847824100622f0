import { useEffect } from 'react';
import { BUCKET, CLASSIFICATION_STATUS } from '@/constants/classification';
import type { TransactionRecord } from '@/contract/records/transactions';
import { outermost } from '@/kit/navigation/outermost';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { navigateToPossibleCards } from '@/services/actions/levelsNavigation';
import { logInfoEvent } from '@/services/analytics/events';
import { oncePer } from '@/services/transactions/memo';
import { getExpensesOfMonth } from '@/shared/ExpenseSummary/classificationSummary';
import { useSelector } from '@/store/useSelector';

const NONE: readonly TransactionRecord[] = [];

/** What was put off or given to a CPA is out of the way, and counts as classified. */
export const countPending = oncePer((expenses: readonly TransactionRecord[]) => {
  let remainingExpenseToReview = 0;
  let remainingAmountToReview = 0;
  for (const { classification_status, bucket, current_amount } of expenses) {
    if (classification_status !== CLASSIFICATION_STATUS.POSSIBLE || bucket !== BUCKET.NORMAL)
      continue;
    remainingExpenseToReview += 1;
    remainingAmountToReview += current_amount;
  }
  return {
    totalExpenses: expenses.length,
    classifiedExpenses: expenses.length - remainingExpenseToReview,
    remainingExpenseToReview,
    remainingAmountToReview,
  };
});

/** How much of the year, or of a month of it (0 to 11), is still to be reviewed. */
export const useClassifyExpenses = (month?: number) => {
  const navigation = useAppNavigation();
  const counts = useSelector(({ transactionsData, appYear }) => {
    const expenses = transactionsData.allYearsExpenses[appYear] ?? NONE;
    return countPending(
      month === undefined ? expenses : getExpensesOfMonth(expenses, appYear, month),
    );
  });
  const { remainingAmountToReview } = counts;
  useEffect(() => {
    if (remainingAmountToReview > 0) logInfoEvent({ short_desc: 'ClassifyExpenses' });
  }, [remainingAmountToReview]);

  const goToPossibleCards = () => {
    // The cards come to lie above all screens, also when a flow of its own opens them.
    const root = outermost(navigation);
    const onDoneReview = () => root.goBack();
    navigateToPossibleCards({ navigation: root, showHomeBtn: false, onDoneReview });
  };
  return { ...counts, goToPossibleCards };
};
