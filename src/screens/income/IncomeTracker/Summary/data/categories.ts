import { INCOME_CATEGORIES } from '@/constants/categories';
import type { TransactionRecord } from '@/contract/records/transactions';

const { Other } = INCOME_CATEGORIES;

/** What is smaller than this share of the largest category has no slice of its own. */
const SMALLEST_SHARE = 0.1;

export type AmountByCategory = ReadonlyMap<string, number>;

const add = (amounts: Map<string, number>, name: string, amount: number) =>
  amounts.set(name, (amounts.get(name) ?? 0) + amount);

/** The year's income by category, and the same as slices, of which "Other" gathers the small ones. */
export const groupByCategory = (incomeTxns: readonly TransactionRecord[]) => {
  const totalAmountByCategory = new Map<string, number>();
  for (const { irs_category, current_amount } of incomeTxns)
    add(totalAmountByCategory, irs_category || Other, current_amount);

  const threshold = Math.max(0, ...totalAmountByCategory.values()) * SMALLEST_SHARE;
  const totalAmountByCategoryWithOther = new Map<string, number>();
  const totalAmountByCategoryOnlyOther = new Map<string, number>();
  for (const [name, amount] of totalAmountByCategory) {
    const isOther = name === Other || amount < threshold;
    add(totalAmountByCategoryWithOther, isOther ? Other : name, amount);
    if (isOther) totalAmountByCategoryOnlyOther.set(name, amount);
  }

  const slices = [...totalAmountByCategoryWithOther].map(([name, amount]) => ({
    name,
    amount,
    // Large enough to be seen and pressed.
    size: amount > 0 ? Math.max(amount, threshold) : 0,
  }));
  return { totalAmountByCategory, totalAmountByCategoryOnlyOther, slices };
};

export type IncomeSlice = ReturnType<typeof groupByCategory>['slices'][number];
