/*
 * Counts expenses in a single pass by how they are classified and how far the user has got with
 * them. Deductions and non-deductions are split by state, undecided expenses by the bucket they
 * lie in, whatever their state.
 */
import { BUCKET, CLASSIFICATION_STATUS, TXN_STATE } from '@/constants/classification';
import type { TransactionRecord } from '@/contract/records/transactions';
import { oncePer } from '@/services/transactions/memo';

const { DEDUCTION, NON_DEDUCTION, POSSIBLE } = CLASSIFICATION_STATUS;

/**
 * A function rather than a constant, because the loop adds to the object: a shared one would carry
 * its counts into the next list.
 */
const nothing = () => ({
  toReviewDeductions: 0,
  reviewedDeductions: 0,
  toReviewNonDeductions: 0,
  reviewedNonDeductions: 0,
  toReviewPossible: 0,
  totalPossibleAmt: 0,
  laterLength: 0,
  cpaLength: 0,
});

export type ExpenseStats = ReturnType<typeof nothing>;

/** What is decided and what is left to decide, for the home screen. */
export const getHomeExpenseStats = oncePer(
  (expenses: readonly TransactionRecord[]): ExpenseStats => {
    const stats = nothing();
    for (const { classification_status, state, bucket, current_amount } of expenses) {
      const isReady = state === TXN_STATE.READY;
      const isAccepted = state === TXN_STATE.USER_ACCEPTED;
      if (classification_status === DEDUCTION) {
        // An expense in neither of the two states is not counted.
        if (isReady) stats.toReviewDeductions += 1;
        else if (isAccepted) stats.reviewedDeductions += 1;
      } else if (classification_status === NON_DEDUCTION) {
        if (isReady) stats.toReviewNonDeductions += 1;
        else if (isAccepted) stats.reviewedNonDeductions += 1;
      } else if (classification_status === POSSIBLE) {
        if (bucket === BUCKET.NORMAL) {
          stats.toReviewPossible += 1;
          // Only this pile sums amounts: 10.5 and 20 here with 400 in the later bucket give 30.5.
          stats.totalPossibleAmt += current_amount;
        } else if (bucket === BUCKET.LATER) stats.laterLength += 1;
        else if (bucket === BUCKET.CPA) stats.cpaLength += 1;
      }
    }
    return stats;
  },
);

/** All that are undecided, whichever pile they lie on. */
export const countPossible = oncePer(
  (expenses: readonly TransactionRecord[]) =>
    expenses.filter(({ classification_status }) => classification_status === POSSIBLE).length,
);
