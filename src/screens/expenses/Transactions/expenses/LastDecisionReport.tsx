/*
 * Draws nothing; it watches the store's count of undecided expenses for a year and logs one event
 * with the deduction total when that count falls from one to zero.
 */
import { useEffect, useRef } from 'react';
import { CLASSIFICATION_STATUS } from '@/constants/classification';
import type { TransactionRecord } from '@/contract/records/transactions';
import { logPossibleCompleteEvent } from '@/services/analytics/events';
import {
  getExpenseStats,
  getTotalAndDeductionAmountFromExpenses,
} from '@/services/transactions/selectors';
import { getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';

/**
 * Adds up the counts of all groups in the stats. The default lets a year without an entry in the
 * store pass as an empty list.
 */
const countPossible = (expenses: readonly TransactionRecord[] = []) =>
  Object.values(getExpenseStats(expenses)).reduce((sum, { count }) => sum + count, 0);

const isDeduction = ({ classification_status }: TransactionRecord) =>
  classification_status === CLASSIFICATION_STATUS.DEDUCTION;

/**
 * Notes when the year's last undecided expense is decided, wherever that happens. It listens by
 * itself, since the list behind other screens stands still.
 */
export const LastDecisionReport = ({ year }: { year: number }) => {
  const count = useSelector(({ transactionsData }) =>
    countPossible(transactionsData.allYearsExpenses[year]),
  );
  const before = useRef(count);
  useEffect(() => {
    // Only the step from 1 to 0 counts. Going from 2 to 0 logs nothing, nor does mounting at 0,
    // because the ref starts with the first count.
    const wasLast = before.current === 1 && count === 0;
    before.current = count;
    if (!wasLast) return;
    const deductions = getState().transactionsData.allYearsExpenses[year].filter(isDeduction);
    const { deductionAmount } = getTotalAndDeductionAmountFromExpenses(deductions);
    logPossibleCompleteEvent({ total_deduction: deductionAmount });
  }, [count, year]);
  return null;
};
