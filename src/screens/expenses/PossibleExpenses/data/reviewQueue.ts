import { BUCKET, CLASSIFICATION_STATUS } from '@/constants/classification';
import type {
  PossibleToShow,
  TransactionId,
  TransactionRecord,
} from '@/contract/records/transactions';
import { oncePer } from '@/services/transactions/memo';
import type { RootState } from '@/store/rootState';

/** Expenses of one merchant that are reviewed together; never empty. */
export type ReviewGroup = TransactionRecord[];
export type ExpensesById = Record<TransactionId, TransactionRecord>;
export type Grouping = PossibleToShow['lc_grouped_txns'];

type ReviewQueue = {
  groups: ReviewGroup[];
  /**
   * The learning category that the groups belong to; one of them has an empty name. None for an
   * expense out of turn.
   */
  category?: string;
};

const isRemaining = ({ classification_status, bucket }: TransactionRecord) =>
  classification_status === CLASSIFICATION_STATUS.POSSIBLE && bucket === BUCKET.NORMAL;

/** What the review still has to decide, in ascending order of the ids. */
export const remainingExpenses = oncePer((expenses: TransactionRecord[]): ExpensesById => {
  const remaining: ExpensesById = {};
  for (const expense of expenses) if (isRemaining(expense)) remaining[expense.id] = expense;
  return remaining;
});

/** A year that was never fetched has an empty list in place of the grouping. */
export const groupingOf = (possibleToShow?: PossibleToShow | never[]): Grouping =>
  possibleToShow && !Array.isArray(possibleToShow) ? possibleToShow.lc_grouped_txns : undefined;

const EMPTY: ReviewQueue = { groups: [] };

/** The groups left in the first category that is not finished. */
export const buildReviewQueue = (
  remaining: ExpensesById,
  grouping: Grouping,
  notificationId?: TransactionId,
): ReviewQueue => {
  const notified = notificationId === undefined ? undefined : remaining[notificationId];
  if (notified) return { groups: [[notified]] };
  for (const [category, idGroups] of Object.entries(grouping ?? {})) {
    const groups = idGroups
      .map((ids) => ids.flatMap((id) => remaining[id] ?? []))
      .filter((group) => group.length > 0);
    if (groups.length > 0) return { groups, category };
  }
  return EMPTY;
};

export const hasReviewQueue = ({ transactionsData, possibleTxnsData, appYear }: RootState) => {
  const remaining = remainingExpenses(transactionsData.allYearsExpenses[appYear]);
  const grouping = groupingOf(possibleTxnsData.possibleToShow[appYear]);
  return buildReviewQueue(remaining, grouping).groups.length > 0;
};

export const isInAnyGroup = (grouping: Grouping, id: TransactionId) =>
  Object.values(grouping ?? {}).some((groups) => groups.some((ids) => ids.includes(id)));

/** A link carries the id as a number or as text; anything but a positive whole number is no id. */
export const notificationIdOf = (parameter: unknown): TransactionId | undefined => {
  const id = typeof parameter === 'string' ? Number(parameter) : parameter;
  return typeof id === 'number' && Number.isSafeInteger(id) && id > 0 ? id : undefined;
};

export const deductionsTotal = oncePer((expenses: TransactionRecord[]) =>
  expenses.reduce(
    (sum, { classification_status, tax_deductible_amount }) =>
      classification_status === CLASSIFICATION_STATUS.DEDUCTION ? sum + tax_deductible_amount : sum,
    0,
  ),
);
