/*
 * Shows the summary of a question's expenses with a badge on how many are still undecided; the
 * list must not be empty, because the summary reads its first expense.
 */
import type { TransactionRecord } from '@/contract/records/transactions';
import { themeColor } from '@/kit/theme';
import { getPendingExpenses, getPendingText } from '../data/questions';
import { Badge } from './Badge';
import { GroupSummary } from './GroupSummary';

/** The expenses that a question is about, in short. */
export const QueryContentTxn = ({ expenses }: { expenses: readonly TransactionRecord[] }) => {
  // One pending expense gives "1 EXPENSE TO REVIEW", three give "3 EXPENSES TO REVIEW", and none
  // gives the dimmed text.
  const pending = getPendingExpenses(expenses);
  return (
    <>
      <GroupSummary group={expenses} />
      <Badge
        text={pending > 0 ? getPendingText(pending) : 'ALL EXPENSES REVIEWED'}
        color={pending > 0 ? themeColor.white : themeColor.silver}
        background={themeColor.black70}
      />
    </>
  );
};
