/*
 * Counts merchants for the review screens and tells which expenses are deductions. The first two
 * counts take each name once, while countOtherMerchants adds one for every matching expense, even
 * when two share a merchant. That last count also skips the first entry of the list, so the top
 * card's expense must stand there.
 */
import { CLASSIFICATION_STATUS, TXN_STATE } from '@/constants/classification';
import type { TransactionRecord } from '@/contract/records/transactions';
import { oncePer } from '@/services/transactions/memo';

/**
 * Names are compared exactly; a difference in case makes two merchants.
 */
const distinctNames = (expenses: readonly TransactionRecord[]) =>
  new Set(expenses.map(({ merchant_name }) => merchant_name)).size;

export const countAcceptedMerchants = oncePer((expenses: TransactionRecord[]) =>
  distinctNames(expenses.filter(({ state }) => state === TXN_STATE.USER_ACCEPTED)),
);

/**
 * Without a category this counts the merchants of expenses that have none.
 */
export const countMerchantsOfCategory = (
  expenses: readonly TransactionRecord[],
  category?: string,
) => distinctNames(expenses.filter(({ txn_category }) => txn_category === category));

/** The top merchant and the expenses of its category that other merchants have. */
export const countOtherMerchants = (
  top: TransactionRecord | undefined,
  possibleExpenses: readonly TransactionRecord[],
) =>
  top
    ? 1 +
      possibleExpenses
        .slice(1)
        .filter(
          ({ txn_category, merchant_name }) =>
            txn_category === top.txn_category && merchant_name !== top.merchant_name,
        ).length
    : 1;

export const isDeduction = ({ classification_status }: TransactionRecord) =>
  classification_status === CLASSIFICATION_STATUS.DEDUCTION;
