/*
 * Answers questions about the transactions in the store: single records, lists by review state,
 * counts and sums, mostly for the selected year. Grouping by id, review state, pile and account is
 * wrapped in `oncePer`, so the walk over a list is not repeated while the same array is asked
 * about. The results are therefore shared between callers: nobody may change them, and a change to
 * the expenses has to arrive as a new array. Fallbacks such as `NONE` are shared constants for the
 * same reason.
 */
import {
  BUCKET,
  type Bucket,
  CLASSIFICATION_STATUS,
  TXN_STATE,
  type TxnState,
} from '@/constants/classification';
import { REDUX_STATUS } from '@/constants/loadStatus';
import { SUPPORTED_YEARS } from '@/constants/years';
import type { IrsCategoryEntry } from '@/contract/records/categoryTaxonomy';
import type { ItemizedDeductionRow, ItemizedDeductionSummary } from '@/contract/records/summaries';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import type { RootState } from '@/store/rootState';
import type { TransactionsDataState } from '@/store/slices/transactionsData';
import { getState } from '@/store/storeRef';

import { oncePer } from './memo';

export { isTransactionsDataLoadingSucceeded } from '@/store/selectors/home';

const { POSSIBLE, DEDUCTION } = CLASSIFICATION_STATUS;
/**
 * Just the two parts that are needed, so that a caller without the whole state can build it, as
 * `inReviewState` does.
 */
type WithExpenses = Pick<RootState, 'transactionsData' | 'appYear'>;

/**
 * One array for all empty answers: a new `[]` at each call would look like a change to
 * `useSelector`. It must stay empty.
 */
const NONE: TransactionRecord[] = [];

const expensesOfYear = ({ transactionsData, appYear }: WithExpenses): TransactionRecord[] =>
  transactionsData.allYearsExpenses[appYear] ?? NONE;

// One transaction

export const indexById = oncePer(
  (records: readonly TransactionRecord[]) => new Map(records.map((record) => [record.id, record])),
);

/**
 * One expense or deposit of the year, or an expense that was split. Lists hold ids, and each row
 * reads its own record by this: a change then redraws the rows of the changed records only.
 */
export const getTransactionById = (
  { transactionsData, appYear }: WithExpenses,
  id: TransactionId | undefined,
): TransactionRecord | undefined => {
  // The test is for `undefined` and not for any falsy value, so an id of 0 is still looked up.
  if (id === undefined) return undefined;
  const { allYearsExpenses, allYearsParentExpenses, allYearsDeposits } = transactionsData;
  // The first hit wins: expenses, then deposits, then split expenses. Deposits are stored by id
  // already and need no index.
  return (
    indexById(allYearsExpenses[appYear] ?? NONE).get(id) ??
    allYearsDeposits[appYear]?.[id] ??
    indexById(allYearsParentExpenses[appYear] ?? NONE).get(id)
  );
};

/** The expenses with these ids, in the order of the ids; those that are gone are left out. */
export const getExpensesByIds = (
  state: WithExpenses,
  ids: readonly TransactionId[],
): TransactionRecord[] => {
  const index = indexById(expensesOfYear(state));
  // An empty array vanishes in `flatMap`. With records 1 and 3 present, the ids [3, 99, 1] give
  // records 3 and 1; an id given twice gives its record twice.
  return ids.flatMap((id) => index.get(id) ?? []);
};

/** Income added by hand may be of the other year. Of a deposit that nobody has: the selected year. */
export const getDepositYear = (
  { transactionsData, appYear }: WithExpenses,
  id: TransactionId,
): number =>
  [appYear, ...SUPPORTED_YEARS].find((year) =>
    Object.hasOwn(transactionsData.allYearsDeposits[year] ?? {}, id),
  ) ?? appYear;

/** The deposits with these ids, whatever their year; those that are gone are left out. */
export const getDepositsByIds = (
  state: WithExpenses,
  ids: readonly TransactionId[],
): TransactionRecord[] =>
  ids.flatMap(
    (id) => state.transactionsData.allYearsDeposits[getDepositYear(state, id)]?.[id] ?? [],
  );

/** Lists of an earlier load count: a reload, or one that fails, does not take them away. */
export const haveTransactionsArrived = ({
  transactionsData: { status, allYearsExpenses },
}: Pick<RootState, 'transactionsData'>): boolean =>
  status === REDUX_STATUS.SUCCEEDED ||
  Object.values(allYearsExpenses).some((expenses) => expenses.length > 0);

// Deduction summary

const findRow =
  (list: 'sch_c_category_wise_data' | 'sch_a_category_wise_data') =>
  (
    summary: Partial<ItemizedDeductionSummary> | undefined | null,
    categoryDisplayName: string,
  ): Partial<ItemizedDeductionRow> =>
    summary?.[list]?.find((row) => row.category_display_name === categoryDisplayName) ?? {};

/**
 * If the summary or the row is missing, the result is a new empty object, so its fields read as
 * undefined. Being new at each call, it cannot be compared by identity.
 */
export const getSchCCategoryData = findRow('sch_c_category_wise_data');
export const getSchACategoryData = findRow('sch_a_category_wise_data');

/**
 * Undefined as long as the year has no summary, which differs from a total of 0.
 */
export const getTotalDeduction = ({ transactionsData, appYear }: WithExpenses) =>
  transactionsData.itemizedData[appYear]?.total_deductions;

// Expenses by their review state

/** All lists come from one walk, whoever asks for which. */
const byReviewState = oncePer((expenses: TransactionRecord[]) => {
  // First by state, then by classification. The keys have to match the values of `TxnState`, as
  // `getExpensesInReviewState` indexes by them directly.
  const lists = {
    READY: new Map<string, TransactionRecord[]>(),
    USER_ACCEPTED: new Map<string, TransactionRecord[]>(),
  };
  for (const expense of expenses) {
    // An expense in a state other than these two has no map here, and the optional calls below
    // pass over it.
    const ofState = lists[expense.state];
    const list = ofState?.get(expense.classification_status);
    if (list) list.push(expense);
    else ofState?.set(expense.classification_status, [expense]);
  }
  return lists;
});

/** Of one classification; the list stays the same as long as the expenses do. */
export const getExpensesInReviewState = (
  expenses: TransactionRecord[],
  state: TxnState,
  status: string,
): TransactionRecord[] => byReviewState(expenses)[state].get(status) ?? NONE;

const inReviewState = (
  transactionsData: TransactionsDataState,
  appYear: number,
  state: TxnState,
  status: string,
): TransactionRecord[] => {
  // Stricter than `haveTransactionsArrived`: during a reload or after a failed one the list is
  // empty, even if earlier expenses are still stored.
  if (transactionsData.status !== REDUX_STATUS.SUCCEEDED) return NONE;
  return getExpensesInReviewState(expensesOfYear({ transactionsData, appYear }), state, status);
};

/**
 * The year is read from the store at the time of the call, so the same `transactionsData` can give
 * another list once the year has changed. Whoever memoizes the result must include the year.
 */
export const filterReadyTransactionsByClassificationStatus = (
  transactionsData: TransactionsDataState,
  classificationStatus: string,
) => inReviewState(transactionsData, getState().appYear, TXN_STATE.READY, classificationStatus);

export const filterUserClassifiedTransactionsByClassificationStatus = (
  transactionsData: TransactionsDataState,
  classificationStatus: string,
) =>
  inReviewState(
    transactionsData,
    getState().appYear,
    TXN_STATE.USER_ACCEPTED,
    classificationStatus,
  );

/**
 * Takes the year from the state it is given, so unlike the two filters above it depends on its
 * argument alone and can be used directly as a selector.
 */
export const currentYearPossibleDeductions = ({ transactionsData, appYear }: WithExpenses) =>
  inReviewState(transactionsData, appYear, TXN_STATE.READY, POSSIBLE);

/**
 * Makes a new array at each call, so used bare in `useSelector` it would look changed every time.
 */
export const filterDeductionExpensesByCategory = (
  expenses: readonly TransactionRecord[],
  irsCategory: string,
) =>
  expenses.filter(
    ({ classification_status, irs_category }) =>
      classification_status === DEDUCTION && irs_category === irsCategory,
  );

/**
 * The order is that of the expenses, not of the ids as in `getExpensesByIds`: expenses 1, 2, 3
 * with the ids [3, 1] give 1 and 3. Repeated ids make no difference.
 */
export const filterExpensesByTaxIds = (
  expenses: readonly TransactionRecord[],
  ids: readonly TransactionId[],
) => {
  const wanted = new Set(ids);
  return expenses.filter(({ id }) => wanted.has(id));
};

// Counts and sums

export const getTransactionCurrentAmount = ({ current_amount }: TransactionRecord) =>
  current_amount;

/**
 * Adds up what it is given, whatever the classification; the caller filters first. An empty list
 * gives two zeros.
 */
export const getTotalAndDeductionAmountFromExpenses = (expenses: readonly TransactionRecord[]) => {
  let totalAmount = 0;
  let deductionAmount = 0;
  for (const { current_amount, tax_deductible_amount } of expenses) {
    totalAmount += current_amount;
    deductionAmount += tax_deductible_amount;
  }
  return { totalAmount, deductionAmount };
};

export type PossibleBucketStats = Record<Bucket, { count: number; amount: number }>;

/** What is undecided, by pile. */
export const getExpenseStats = oncePer(
  (expenses: readonly TransactionRecord[]): PossibleBucketStats => {
    // All piles start at zero, so that `isFinishReviewShown` can read each of them without a
    // check. A new `Bucket` needs an entry here, which the type enforces.
    const stats: PossibleBucketStats = {
      NORMAL: { count: 0, amount: 0 },
      CPA: { count: 0, amount: 0 },
      LATER: { count: 0, amount: 0 },
    };
    for (const { classification_status, bucket, current_amount } of expenses) {
      // A pile that is not listed above is passed over; reading its `count` would throw.
      if (classification_status !== POSSIBLE || !Object.hasOwn(stats, bucket)) continue;
      stats[bucket].count += 1;
      stats[bucket].amount += current_amount;
    }
    return stats;
  },
);

/**
 * Expenses put off for later or left to the CPA count as well, since they are still undecided. An
 * empty list gives false.
 */
export const isFinishReviewShown = (expenses: readonly TransactionRecord[]): boolean => {
  const stats = getExpenseStats(expenses);
  return Object.values(BUCKET).some((bucket) => stats[bucket].count > 0);
};

/** A deduction without its detail, in an IRS category that offers some. */
export const lacksL2 = (
  { classification_status, l2, irs_category }: TransactionRecord,
  deductionCategories: Record<string, IrsCategoryEntry>,
): boolean =>
  classification_status === DEDUCTION &&
  !l2 &&
  !!irs_category &&
  Object.hasOwn(deductionCategories, irs_category) &&
  !!deductionCategories[irs_category].l2?.length;

export const doesConsistDeductionExpensesWithoutL2 = (
  expenses: readonly TransactionRecord[],
  deductionCategories: Record<string, IrsCategoryEntry>,
): boolean => expenses.some((expense) => lacksL2(expense, deductionCategories));

// By account

const byAccount = oncePer((expenses: TransactionRecord[]) => {
  // Both sums of an account are objects of their own, kept in the map, so each of the two
  // selectors below can return one that stays the same until the expenses change.
  const accounts = new Map<
    number,
    { deductions: { totalDeductions: number }; all: { total: number } }
  >();
  for (const { plaid_account_id, classification_status, tax_deductible_amount } of expenses) {
    // Expenses without an account belong to no sum. An id of 0 would count, which a plain truth
    // test would lose.
    if (plaid_account_id === undefined || plaid_account_id === null) continue;
    let sums = accounts.get(plaid_account_id);
    if (!sums) {
      sums = { deductions: { totalDeductions: 0 }, all: { total: 0 } };
      accounts.set(plaid_account_id, sums);
    }
    // `total` is a number of expenses of any classification, while `totalDeductions` is money from
    // deductions only. Two deductions of 10 and an undecided expense give 3 and 20.
    sums.all.total += 1;
    if (classification_status === DEDUCTION)
      sums.deductions.totalDeductions += tax_deductible_amount;
  }
  return accounts;
});

/**
 * Shared by all accounts without expenses, so that they too get the same object each time.
 */
const NO_SUMS = { deductions: { totalDeductions: 0 }, all: { total: 0 } };

const sumsOfAccount = (state: WithExpenses, accountId: number) =>
  byAccount(expensesOfYear(state)).get(accountId) ?? NO_SUMS;

/**
 * The outer call may be repeated on each render: the sums are cached by the expenses, not by the
 * function it returns.
 */
export const getDeductionSummaryByAccount = (accountId: number) => (state: WithExpenses) =>
  sumsOfAccount(state, accountId).deductions;

export const getTransactionSummaryByAccount = (accountId: number) => (state: WithExpenses) =>
  sumsOfAccount(state, accountId).all;
