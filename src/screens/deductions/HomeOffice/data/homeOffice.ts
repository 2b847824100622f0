import { HOME_EXPENSE_DEFAULT_CATEGORIES } from '@/constants/categories';
import { CLASSIFICATION_STATUS } from '@/constants/classification';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';

export type HomeOffice = {
  /** Deductions that can be added. */
  deExpenses: TransactionRecord[];
  /** What may be for the home office, by merchant. */
  merchantWiseList: Map<string, TransactionRecord[]>;
  /** Ticked as expenses of the home office. */
  finalUserListSelectedIds: TransactionId[];
};

/** Keeps the order; each id stands once. */
export const withoutRepeats = (ids: readonly TransactionId[]): TransactionId[] => [...new Set(ids)];

const isOfHome = ({ txn_category }: TransactionRecord) =>
  HOME_EXPENSE_DEFAULT_CATEGORIES.includes(txn_category ?? '');

/** What was added or ticked counts for as long as it is a deduction. */
export const getHomeOffice = (
  expenses: readonly TransactionRecord[],
  addedIds: readonly TransactionId[],
  tickedIds: readonly TransactionId[],
): HomeOffice => {
  const deductions = new Map(
    expenses
      .filter(
        ({ classification_status }) => classification_status === CLASSIFICATION_STATUS.DEDUCTION,
      )
      .map((expense) => [expense.id, expense]),
  );
  const ofHome = [...deductions.values()].filter(isOfHome);
  const added = addedIds.flatMap((id) => deductions.get(id) ?? []);
  const merchantWiseList = new Map<string, TransactionRecord[]>();
  for (const expense of new Set([...ofHome, ...added])) {
    const group = merchantWiseList.get(expense.merchant_name);
    if (group) group.push(expense);
    else merchantWiseList.set(expense.merchant_name, [expense]);
  }
  const addedSet = new Set(addedIds);
  return {
    deExpenses: [...deductions.values()].filter(
      (expense) => !isOfHome(expense) && !addedSet.has(expense.id),
    ),
    merchantWiseList,
    finalUserListSelectedIds: withoutRepeats(tickedIds).filter((id) => deductions.has(id)),
  };
};
