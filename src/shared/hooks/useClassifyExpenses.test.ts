/*
 * Checks the tally of pending expenses on six records that differ in status and bucket.
 */
import type { TransactionRecord } from '@/contract/records/transactions';
import { countPending } from './useClassifyExpenses';

const expense = (classification_status: string, bucket: string, current_amount: number) =>
  ({ classification_status, bucket, current_amount }) as TransactionRecord;

test('what was decided, put off or given to a CPA is no longer pending', () => {
  const expenses = [
    expense('PS', 'NORMAL', 20),
    expense('PS', 'NORMAL', 5.5),
    expense('PS', 'LATER', 100),
    expense('PS', 'CPA', 100),
    expense('DE', 'NORMAL', 100),
    expense('ND', 'NORMAL', 100),
  ];
  // Only the first two rows are pending: 20 + 5.5 gives 25.5, and 6 - 2 leaves 4 that count as
  // classified.
  expect(countPending(expenses)).toEqual({
    totalExpenses: 6,
    classifiedExpenses: 4,
    remainingExpenseToReview: 2,
    remainingAmountToReview: 25.5,
  });
});
