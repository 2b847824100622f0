/*
 * Picks the medical expenses that still await a decision out of the store's state and sums them up
 * by merchant. Both functions are pure, so the caller decides when to read the state again. A year
 * without expenses gives an empty list, which in turn gives an empty map and a total of 0.
 */
import { EXPENSE_CATEGORIES_V3 } from '@/constants/categories';
import { CLASSIFICATION_STATUS } from '@/constants/classification';
import type { TransactionRecord } from '@/contract/records/transactions';
import type { RootState } from '@/store/rootState';

type MedicalMerchantGroup = {
  merchantName: string;
  expenseCount: number;
  totalAmount: number;
};

/** The undecided medical expenses of the selected year, in whatever pile they lie. */
export const getMedicalTxns = ({ transactionsData, appYear }: RootState): TransactionRecord[] =>
  (transactionsData.allYearsExpenses[appYear] ?? []).filter(
    ({ classification_status, txn_category }) =>
      classification_status === CLASSIFICATION_STATUS.POSSIBLE &&
      txn_category === EXPENSE_CATEGORIES_V3.Medical,
  );

/** In the order of each merchant's first expense. */
export const groupByMerchant = (expenses: readonly TransactionRecord[]) => {
  // A Map keeps the place of a key that is set again, which is what holds the merchants in order
  // of first appearance.
  const merchantWiseMedicalList = new Map<string, MedicalMerchantGroup>();
  let totalMedicalAmount = 0;
  for (const { merchant_name: merchantName, current_amount } of expenses) {
    // Undefined at a merchant's first expense, so count and sum start from 0. Expenses of 10 and 5
    // at one merchant and 20 at another give 2 with 15, 1 with 20, and a total of 35.
    const group = merchantWiseMedicalList.get(merchantName);
    merchantWiseMedicalList.set(merchantName, {
      merchantName,
      expenseCount: (group?.expenseCount ?? 0) + 1,
      totalAmount: (group?.totalAmount ?? 0) + current_amount,
    });
    totalMedicalAmount += current_amount;
  }
  return { merchantWiseMedicalList, totalMedicalAmount };
};
