/*
 * Adds up the postponed, still undecided expenses into one row for each merchant, with the amount
 * and the number of expenses.
 */
import { BUCKET, CLASSIFICATION_STATUS } from '@/constants/classification';
import type { TransactionRecord } from '@/contract/records/transactions';
import { oncePer } from '@/services/transactions/memo';

type LaterGroup = { merchantName: string; amount: number; count: number };

/** What is put off until later, by merchant, in the order in which the merchants first occur. */
export const groupLaterExpenses = oncePer(
  (expenses: readonly TransactionRecord[]): LaterGroup[] => {
    // A Map keeps a key in its first place when it is set again: A 5, B 3, A 2 gives A with 7 from
    // two expenses, then B with 3.
    const groups = new Map<string, LaterGroup>();
    for (const { bucket, classification_status, merchant_name, current_amount } of expenses) {
      if (bucket !== BUCKET.LATER || classification_status !== CLASSIFICATION_STATUS.POSSIBLE)
        continue;
      const known = groups.get(merchant_name);
      groups.set(merchant_name, {
        merchantName: merchant_name,
        amount: (known?.amount ?? 0) + current_amount,
        count: (known?.count ?? 0) + 1,
      });
    }
    return [...groups.values()];
  },
);
