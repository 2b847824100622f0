/*
 * Sorts a year's deposits into piles by classification, gives components the piles of the year
 * selected in the store, and adds up amounts.
 */
import { BUCKET, CLASSIFICATION_STATUS } from '@/constants/classification';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import { oncePer } from '@/services/transactions/memo';
import { useSelector } from '@/store/useSelector';

const { INCOME, NOT_INCOME, POSSIBLE_INCOME } = CLASSIFICATION_STATUS;

/** A year's deposits by what was decided about them. */
export const sortDeposits = oncePer((deposits: Record<TransactionId, TransactionRecord>) => {
  const all = Object.values(deposits);
  const of = (status: string) =>
    all.filter(({ classification_status }) => classification_status === status);
  const possible = of(POSSIBLE_INCOME);
  // The piles overlap: normal and later are parts of possible, so adding all three would count
  // deposits twice. One in some other bucket is found in possible alone. Income is narrowed
  // further, to records with isDeposit set.
  return {
    income: of(INCOME).filter(({ isDeposit }) => isDeposit),
    possible,
    normal: possible.filter(({ bucket }) => bucket === BUCKET.NORMAL),
    later: possible.filter(({ bucket }) => bucket === BUCKET.LATER),
    nonIncome: of(NOT_INCOME),
  };
});

/** Those of the selected year. */
export const useDepositPiles = () =>
  useSelector(({ transactionsData, appYear }) =>
    sortDeposits(transactionsData.allYearsDeposits[appYear]),
  );

/**
 * An empty pile gives 0.
 */
export const totalOf = (deposits: readonly TransactionRecord[]) =>
  deposits.reduce((sum, { current_amount }) => sum + current_amount, 0);
