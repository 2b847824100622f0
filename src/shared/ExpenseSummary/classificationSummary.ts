import { CLASSIFICATION_STATUS } from '@/constants/classification';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import { oncePer } from '@/services/transactions/memo';

export type ClassificationTotalRow = {
  classification_status: string;
  count: number;
  total: number;
};

/** One row for each status that occurs, in the order in which they first do. */
export type ClassificationSummaryData = { summary: ClassificationTotalRow[] };

/** Of a deduction the deductible part counts, of everything else the whole amount. */
export const summarizeDeductionsByClassification = (
  expenses: readonly TransactionRecord[] | undefined,
  accept: (id: TransactionId) => boolean,
): ClassificationSummaryData => {
  const rows = new Map<string, ClassificationTotalRow>();
  for (const expense of expenses ?? []) {
    const { id, classification_status } = expense;
    if (!accept(id)) continue;
    let row = rows.get(classification_status);
    if (!row) {
      row = { classification_status, count: 0, total: 0 };
      rows.set(classification_status, row);
    }
    row.count += 1;
    row.total +=
      classification_status === CLASSIFICATION_STATUS.DEDUCTION
        ? expense.tax_deductible_amount
        : expense.current_amount;
  }
  return { summary: [...rows.values()] };
};

const all = () => true;

export const summaryOfYear = oncePer((expenses: readonly TransactionRecord[]) =>
  summarizeDeductionsByClassification(expenses, all),
);

/** "2026-03" for March: a day is compared as text, so that no time zone moves it. */
const monthKey = (year: number, month: number) => `${year}-${String(month + 1).padStart(2, '0')}`;

const byMonth = oncePer((expenses: readonly TransactionRecord[]) => {
  const months = new Map<string, TransactionRecord[]>();
  for (const expense of expenses) {
    const key = expense.txn_date.slice(0, 7);
    const list = months.get(key);
    if (list) list.push(expense);
    else months.set(key, [expense]);
  }
  return months;
});

const NONE: readonly TransactionRecord[] = [];

/** All months come from one walk through the year, so that another month shows at once. */
export const getExpensesOfMonth = (
  expenses: readonly TransactionRecord[],
  year: number,
  month: number,
): readonly TransactionRecord[] => byMonth(expenses).get(monthKey(year, month)) ?? NONE;
