import { createContext, useContext } from 'react';
import type { ExpenseSummaryValue } from '@/shared/ExpenseSummary';

/** The period that the screens of the summary share, and its figures. */
export const DeductionSummaryContext = createContext<ExpenseSummaryValue | undefined>(undefined);

export const useDeductionSummaryContext = (): ExpenseSummaryValue => {
  const value = useContext(DeductionSummaryContext);
  if (!value) throw new Error('Only the screens of the deduction summary know its period');
  return value;
};
