import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { CLASSIFICATION_STATUS } from '@/constants/classification';
import type { TransactionId } from '@/contract/records/transactions';
import { useWhileFocused } from '@/kit/hooks/useWhileFocused';
import { getExpensesByIds } from '@/services/transactions/selectors';
import type { ExpenseDetailParams } from '@/shared/TransactionList/expenseDetailParams';

const NO_IDS: TransactionId[] = [];

/**
 * The expenses of the screen as the store has them. A decision may take the last one out of the list
 * while the screen slides away; then it stays on view as it was.
 */
export const useShownExpenses = (params: ExpenseDetailParams) => {
  const { expenseIds = NO_IDS, fromPossibleCards = false } = params;
  const found = useWhileFocused((state) => {
    const expenses = getExpensesByIds(state, expenseIds);
    if (!fromPossibleCards) return expenses;
    return expenses.filter(
      ({ classification_status }) => classification_status === CLASSIFICATION_STATUS.POSSIBLE,
    );
  }, useIsFocused());
  const shown = useRef(found);
  if (found.length > 0) shown.current = found;
  return shown.current;
};
