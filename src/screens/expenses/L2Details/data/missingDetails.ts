/*
 * Sums the deductible amounts of expenses without a detail, by category.
 */
import type { IrsCategoryEntry } from '@/contract/records/categoryTaxonomy';
import type { TransactionRecord } from '@/contract/records/transactions';
import { lacksL2 } from '@/services/transactions/selectors';

/** IRS categories with deductions that lack their detail, and what these deductions come to. */
export const getMissingDetails = (
  expenses: readonly TransactionRecord[],
  categories: Record<string, IrsCategoryEntry>,
): Map<string, number> => {
  const amounts = new Map<string, number>();
  for (const expense of expenses) {
    if (!lacksL2(expense, categories)) continue;
    const { irs_category, tax_deductible_amount } = expense;
    const category = irs_category as string;
    // Amounts of 100 and 50 in one category and 30 in another give 150 and 30. A category whose
    // sum is 0 still keeps its entry.
    amounts.set(category, (amounts.get(category) ?? 0) + tax_deductible_amount);
  }
  return amounts;
};
