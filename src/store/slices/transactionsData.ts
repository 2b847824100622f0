/*
 * Reduces every action on the user's expenses, deposits, deductions, recommendations and undo
 * stacks into one immutable state, with the records held per app year. User edits run through
 * editedByUser, which recomputes the deductible amount, while records that are put back go in
 * untouched. List loading shares one status, but deductions have one per year, so a single year
 * can be reloaded alone. Helpers hand back the object they were given when nothing changed, and
 * several cases pass that on so that subscribers see no change. Loaded data replaces the year maps
 * as a whole, and later edits copy only the year they touch.
 */
import { REDUX_STATUS, type ReduxStatus } from '@/constants/loadStatus';
import { APP_DEFAULT_YEAR, type AppYearMap, createAppYearMap } from '@/constants/years';
import type { RecommendationId, RecommendationsData } from '@/contract/records/recommendations';
import type { ItemizedDeductionSummary } from '@/contract/records/summaries';
import type {
  ClassificationPatch,
  TransactionId,
  TransactionRecord,
  UndoStackEntry,
} from '@/contract/records/transactions';
import { businessShareOf, calcTaxDeductibleAmount } from '@/contract/shares';
import * as types from '../actionTypes';
import { replaceWhere } from '../changes';
import { type Removal, receiveRecommendations, removeRecommendation } from './recommendations';
import { undoEntry, withoutGone, withoutRefused, withStacks } from './undoStacks';

export { RECOMMENDATION_BUCKETS } from './recommendations';

type DepositsById = Record<TransactionId, TransactionRecord>;

export type TransactionsDataState = {
  /**
   * Stands for the expenses, split expenses and deposits together, for all years at once; the
   * deductions have their own status in itemizedStatus.
   */
  status: ReduxStatus;
  year: number;
  /** Parts of split expenses are here, the split expenses themselves are not. */
  allYearsExpenses: AppYearMap<TransactionRecord[]>;
  /**
   * The split expenses. Each names its parts in child_expense_ids, and changeSplit moves records
   * between this map and allYearsExpenses so that an expense lies in only one of them.
   */
  allYearsParentExpenses: AppYearMap<TransactionRecord[]>;
  /**
   * Keyed by id within a year, unlike the expenses, so a deposit is found without a search but has
   * no place in a list.
   */
  allYearsDeposits: AppYearMap<DepositsById>;
  /**
   * The newest entry is last: a push appends and a pop cuts off the end.
   */
  undoCardStack: UndoStackEntry[];
  undoDepositCardStack: UndoStackEntry[];
  cpaPopUpShownForMerchantList: string[];
  recommendationsData: RecommendationsData;
  topFiveRecommendations: Set<RecommendationId>;
  itemizedData: AppYearMap<ItemizedDeductionSummary>;
  /** Of each year's own request: a change may outdate a year that is not the selected one. */
  itemizedStatus: AppYearMap<ReduxStatus>;
};

/**
 * The values per year double as markers: isYearLoaded and isYearSummedUp compare with them by
 * reference. Copying an untouched year, even an empty one, would make it count as loaded.
 */
export const initialState: TransactionsDataState = {
  status: REDUX_STATUS.IDLE,
  year: APP_DEFAULT_YEAR,
  allYearsExpenses: createAppYearMap(() => []),
  allYearsParentExpenses: createAppYearMap(() => []),
  allYearsDeposits: createAppYearMap(() => ({})),
  undoCardStack: [],
  undoDepositCardStack: [],
  cpaPopUpShownForMerchantList: [],
  recommendationsData: {},
  topFiveRecommendations: new Set(),
  itemizedData: createAppYearMap(() => ({
    sch_a_category_wise_data: [],
    sch_c_category_wise_data: [],
    sch_c_category_wise_data_monthly: [],
  })),
  itemizedStatus: createAppYearMap(() => REDUX_STATUS.IDLE),
};

/**
 * Whether the lists of a year have ever come; an empty list alone does not tell. Split expenses are
 * asked because nothing but a loaded list or a change to it replaces theirs.
 */
export const isYearLoaded = (
  { allYearsParentExpenses }: Pick<TransactionsDataState, 'allYearsParentExpenses'>,
  year: number,
): boolean => allYearsParentExpenses[year] !== initialState.allYearsParentExpenses[year];

/**
 * A failure changes only the status, so lists from an earlier load may still be there when this is
 * true.
 */
export const hasListFailed = ({
  transactionsData,
}: {
  transactionsData: Pick<TransactionsDataState, 'status'>;
}): boolean => transactionsData.status === REDUX_STATUS.FAILED;

/** Whether a year's deductions have ever come. */
export const isYearSummedUp = (
  { itemizedData }: Pick<TransactionsDataState, 'itemizedData'>,
  year: number,
): boolean => itemizedData[year] !== initialState.itemizedData[year];

/** How the latest request for the selected year's deductions stands. */
export const getItemizedStatus = (state: {
  transactionsData: Pick<TransactionsDataState, 'itemizedStatus'>;
  /**
   * The selected year comes from the root state's own appYear, not from the year field of
   * transactionsData.
   */
  appYear: number;
}): ReduxStatus => state.transactionsData.itemizedStatus[state.appYear];

/**
 * The amount is computed from the record as passed in, so a patch must be merged before this is
 * called; otherwise the old share would be used.
 */
const withDeductibleAmount = (record: TransactionRecord): TransactionRecord => ({
  ...record,
  tax_deductible_amount: calcTaxDeductibleAmount(record),
});

/**
 * The fields whose change ends the private state of an expense. A field that is missing, null,
 * empty or 0 counts as the same value in the comparison below.
 */
const SHARED_BY = ['irs_category', 'l2', 'biz_usage_pct', 'interest_pct'] as const;

/** Nothing of an expense may be deductible: the backend says so, and it stays until its share changes. */
const isStillPrivate = (record: TransactionRecord, edited: TransactionRecord) =>
  businessShareOf(record) === 0 &&
  SHARED_BY.every((field) => (edited[field] || null) === (record[field] || null));

/**
 * Merges the patch, marks the record as modified by the user and recomputes the amount unless the
 * expense is still private. For example, a patch that touches none of the SHARED_BY fields of an
 * expense with share 0 keeps its tax_deductible_amount, while raising biz_usage_pct from 0 to 50
 * has it computed anew.
 */
const editedByUser = (record: TransactionRecord, patch: ClassificationPatch) => {
  // The mark comes after the patch, so a last_modified_by inside the patch cannot win.
  const edited = { ...record, ...patch, last_modified_by: 'EU' };
  return isStillPrivate(record, edited) ? edited : withDeductibleAmount(edited);
};

/**
 * One change to records of a single app year; ids that are not found in that year are passed over.
 */
type RecordsUpdate = {
  ids: TransactionId[];
  updatedData: ClassificationPatch;
  appYear: number;
  /**
   * Records to be put in front of the year's expenses, such as the parts of a split. Updates of
   * deposits ignore it.
   */
  newExpenses?: TransactionRecord[];
};

/**
 * Whole records rather than a patch, since they replace what is there.
 */
type PutBack = { records: TransactionRecord[]; appYear: number };

export type TransactionsDataAction =
  | ({ type: typeof types.TRANSACTIONS_RECEIVED; allTxns?: TransactionRecord[] } & Pick<
      TransactionsDataState,
      'allYearsExpenses' | 'allYearsParentExpenses' | 'allYearsDeposits'
    >)
  | { type: typeof types.SET_TRANSACTIONS_PENDING }
  | { type: typeof types.SET_TRANSACTIONS_IDLE }
  | { type: typeof types.GET_EXPENSE_ERROR }
  | ({ type: typeof types.EXPENSES_UPDATED } & RecordsUpdate)
  | ({ type: typeof types.DEPOSITS_UPDATED } & RecordsUpdate)
  | ({ type: typeof types.TRANSACTIONS_PUT_BACK } & PutBack)
  | { type: typeof types.UPDATE_OVERALL_PERCENTAGE_AMOUNT; category: string; percentage: number }
  | {
      type: typeof types.ADD_MANUAL_EXPENSE_TO_TXNS;
      expense: TransactionRecord;
      currentYear: number;
    }
  | { type: typeof types.INCOME_ADDED; data: TransactionRecord; currentYear: number }
  | { type: typeof types.ITEMIZED_PENDING; appYear: number }
  | { type: typeof types.ITEMIZED_FAILED; appYear: number }
  | { type: typeof types.ITEMIZED_OBSOLETE }
  | { type: typeof types.ITEMIZED_RECEIVED; data: ItemizedDeductionSummary; appYear: number }
  | { type: typeof types.RECOMMENDATIONS_RECEIVED; recommendationsData: RecommendationsData }
  | ({ type: typeof types.RECOMMENDATION_REMOVED } & Removal)
  | { type: typeof types.RESET_RECOMMENDATION_EXIT_ANIMATION }
  | ({ type: typeof types.PUSH_UNDO_STACK_CARD } & UndoStackEntry)
  | { type: typeof types.POP_UNDO_STACK_CARD }
  | ({ type: typeof types.PUSH_UNDO_STACK_CARD_DEPOSIT } & UndoStackEntry)
  | { type: typeof types.POP_UNDO_STACK_CARD_DEPOSIT }
  | { type: typeof types.RESET_UNDO_STACK_CARD }
  | { type: typeof types.UNDO_OF_GONE_DROPPED }
  | { type: typeof types.UNDO_OF_REFUSED_DROPPED; change: number }
  | { type: typeof types.INCREASE_MERCHANT_CPA_QUESTION_POP_UP; merchantName: string };

/** Splits an expense, splits it anew or, with no parts, makes it an ordinary expense again. */
const changeSplit = (
  state: TransactionsDataState,
  { ids, updatedData, appYear, newExpenses = [] }: RecordsUpdate,
): TransactionsDataState => {
  // A split concerns one expense, so further ids are ignored.
  const [id] = ids;
  const expenses = state.allYearsExpenses[appYear] ?? [];
  const parents = state.allYearsParentExpenses[appYear] ?? [];
  const parent = parents.find((record) => record.id === id);
  // The split expenses are asked first: a hit there means that the expense is already split and
  // its old parts have to go. With no hit in either list the state stays as it is, and newExpenses
  // are not added.
  const found = parent ?? expenses.find((record) => record.id === id);
  if (!found) return state;

  // Read from the parent before the patch is merged, because the patch already names the new
  // parts. Say A is split into B and C: A leaves the expenses. When A is then split into D and E,
  // B and C leave instead.
  const leaving = new Set(parent ? parent.child_expense_ids : [id]);
  const otherExpenses = expenses.filter((record) => !leaving.has(record.id));
  const otherParents = parents.filter((record) => record.id !== id);
  const updated = editedByUser(found, updatedData);
  // An empty child_expense_ids makes this false, and the expense returns to the ordinary list in
  // front of the others. The parts come from newExpenses, not from the ids in the patch.
  const isSplit = !!updated.child_expense_ids?.length;
  return {
    ...state,
    allYearsExpenses: {
      ...state.allYearsExpenses,
      [appYear]: [...newExpenses, ...(isSplit ? [] : [updated]), ...otherExpenses],
    },
    allYearsParentExpenses: {
      ...state.allYearsParentExpenses,
      [appYear]: isSplit ? [updated, ...otherParents] : otherParents,
    },
  };
};

/**
 * Applies a patch to the ordinary expenses of a year, or hands over to changeSplit when the patch
 * concerns parts.
 */
const updateExpenses = (state: TransactionsDataState, update: RecordsUpdate) => {
  const { ids, updatedData, appYear, newExpenses = [] } = update;
  // An empty array is truthy and must be: it is the request to undo a split, which changeSplit
  // handles.
  if (updatedData.child_expense_ids) return changeSplit(state, update);

  const expenses = state.allYearsExpenses[appYear] ?? [];
  const named = new Set(ids);
  const updated = replaceWhere(
    expenses,
    (record) => named.has(record.id),
    (record) => editedByUser(record, updatedData),
  );
  // Relies on replaceWhere returning the very same array when no record matched. New expenses
  // still have to be added in that case.
  if (updated === expenses && newExpenses.length === 0) return state;
  return {
    ...state,
    allYearsExpenses: {
      ...state.allYearsExpenses,
      [appYear]: newExpenses.length ? [...newExpenses, ...updated] : updated,
    },
  };
};

const updateDeposits = (
  state: TransactionsDataState,
  { ids, updatedData, appYear }: RecordsUpdate,
): TransactionsDataState => {
  const deposits = state.allYearsDeposits[appYear] ?? {};
  // Unknown ids are dropped first; spreading a missing deposit would otherwise create a record
  // made of nothing but the patch.
  const known = ids.filter((id) => Object.hasOwn(deposits, id));
  if (known.length === 0) return state;
  const changed = { ...deposits };
  for (const id of known) {
    const deposit = { ...deposits[id], ...updatedData };
    // Without a business-use percentage in the patch the amount stays as the deposit or the patch
    // has it.
    changed[id] = updatedData.biz_usage_pct ? withDeductibleAmount(deposit) : deposit;
  }
  return { ...state, allYearsDeposits: { ...state.allYearsDeposits, [appYear]: changed } };
};

/** Puts records in the place of those with the same ids, as they are. */
const putBack = (
  state: TransactionsDataState,
  { records, appYear }: PutBack,
): TransactionsDataState => {
  // Ids are looked up among both the expenses and the deposits, so the caller need not say which
  // kind the records are. A record found in neither is not added, and split expenses are not
  // searched.
  const byId = new Map(records.map((record) => [record.id, record]));
  const expenses = state.allYearsExpenses[appYear] ?? [];
  const deposits = state.allYearsDeposits[appYear] ?? {};
  // When no deposit is among the records, the deposits map keeps its reference below.
  const ownDeposits = records.filter(({ id }) => Object.hasOwn(deposits, id));
  return {
    ...state,
    allYearsExpenses: {
      ...state.allYearsExpenses,
      [appYear]: replaceWhere(
        expenses,
        ({ id }) => byId.has(id),
        (record) => byId.get(record.id) ?? record,
      ),
    },
    allYearsDeposits: ownDeposits.length
      ? {
          ...state.allYearsDeposits,
          [appYear]: {
            ...deposits,
            ...Object.fromEntries(ownDeposits.map((record) => [record.id, record])),
          },
        }
      : state.allYearsDeposits,
  };
};

/** Gives every expense of the category that has no business-use percentage of its own this one. */
const fillBusinessUse = (
  expensesByYear: AppYearMap<TransactionRecord[]>,
  category: string,
  percentage: number,
): AppYearMap<TransactionRecord[]> =>
  Object.fromEntries(
    Object.entries(expensesByYear).map(([year, expenses]) => [
      year,
      replaceWhere(
        expenses,
        (record) => record.irs_category === category && !record.biz_usage_pct,
        (record) => withDeductibleAmount({ ...record, biz_usage_pct: percentage }),
      ),
    ]),
  );

/**
 * Replaces the status of one year and leaves the other years' requests alone.
 */
const withItemizedStatus = (
  state: TransactionsDataState,
  appYear: number,
  status: ReduxStatus,
): TransactionsDataState => ({
  ...state,
  itemizedStatus: { ...state.itemizedStatus, [appYear]: status },
});

const receiveItemized = (
  state: TransactionsDataState,
  data: ItemizedDeductionSummary,
  appYear: number,
): TransactionsDataState => {
  // The data is stored even if it is outdated, so there is something to show until the next
  // answer.
  const received = { ...state, itemizedData: { ...state.itemizedData, [appYear]: data } };
  // What a decision has outdated while it was on its way stays outdated.
  const isOutdated = state.itemizedStatus[appYear] === REDUX_STATUS.OBSOLETE;
  // For example, PENDING, then ITEMIZED_OBSOLETE, then the answer: the figures are new but the
  // status stays OBSOLETE. Only a new ITEMIZED_PENDING clears it, after which an answer leads to
  // SUCCEEDED.
  return isOutdated ? received : withItemizedStatus(received, appYear, REDUX_STATUS.SUCCEEDED);
};

export const transactionsData = (
  state: TransactionsDataState = initialState,
  action: TransactionsDataAction,
): TransactionsDataState => {
  // Cases that find nothing to change return the same state object, by which Redux subscribers
  // tell that there is nothing to do.
  switch (action.type) {
    // The three maps are replaced together, so a split expense and its parts come from the same
    // load. The action's allTxns is not stored here.
    case types.TRANSACTIONS_RECEIVED:
      return {
        ...state,
        allYearsExpenses: action.allYearsExpenses,
        allYearsParentExpenses: action.allYearsParentExpenses,
        allYearsDeposits: action.allYearsDeposits,
        status: REDUX_STATUS.SUCCEEDED,
      };
    case types.SET_TRANSACTIONS_PENDING:
      return { ...state, status: REDUX_STATUS.PENDING };
    case types.SET_TRANSACTIONS_IDLE:
      return { ...state, status: REDUX_STATUS.IDLE };
    case types.GET_EXPENSE_ERROR:
      return { ...state, status: REDUX_STATUS.FAILED };

    case types.EXPENSES_UPDATED:
      return updateExpenses(state, action);
    case types.DEPOSITS_UPDATED:
      return updateDeposits(state, action);
    case types.TRANSACTIONS_PUT_BACK:
      return putBack(state, action);
    // Reaches the expenses of all years, not just the selected one. With 40 for a category, an
    // expense at 0 or without a percentage gets 40 and a new amount, while one at 25 keeps its 25.
    case types.UPDATE_OVERALL_PERCENTAGE_AMOUNT:
      return {
        ...state,
        allYearsExpenses: fillBusinessUse(
          state.allYearsExpenses,
          action.category,
          action.percentage,
        ),
      };
    // The expense goes to the front as it is, without recomputing its deductible amount.
    case types.ADD_MANUAL_EXPENSE_TO_TXNS: {
      const { expense, currentYear } = action;
      const expenses = [expense, ...(state.allYearsExpenses[currentYear] ?? [])];
      return {
        ...state,
        allYearsExpenses: { ...state.allYearsExpenses, [currentYear]: expenses },
      };
    }
    // Keyed by id, so adding the same deposit twice replaces it. Spreading a year without deposits
    // gives an empty object.
    case types.INCOME_ADDED: {
      const { data, currentYear } = action;
      const deposits = { ...state.allYearsDeposits[currentYear], [data.id]: data };
      return {
        ...state,
        allYearsDeposits: { ...state.allYearsDeposits, [currentYear]: deposits },
      };
    }

    case types.ITEMIZED_PENDING:
      return withItemizedStatus(state, action.appYear, REDUX_STATUS.PENDING);
    case types.ITEMIZED_FAILED:
      return withItemizedStatus(state, action.appYear, REDUX_STATUS.FAILED);
    // Marks all years, as the action does not say which one is affected; the summaries themselves
    // are kept.
    case types.ITEMIZED_OBSOLETE:
      return { ...state, itemizedStatus: createAppYearMap(() => REDUX_STATUS.OBSOLETE) };
    case types.ITEMIZED_RECEIVED:
      return receiveItemized(state, action.data, action.appYear);

    case types.RECOMMENDATIONS_RECEIVED:
      return { ...state, ...receiveRecommendations(action.recommendationsData) };
    // An unchanged reference from removeRecommendation means that nothing was removed, and the
    // state is kept.
    case types.RECOMMENDATION_REMOVED: {
      const recommendationsData = removeRecommendation(state.recommendationsData, action);
      return recommendationsData === state.recommendationsData
        ? state
        : { ...state, recommendationsData };
    }
    case types.RESET_RECOMMENDATION_EXIT_ANIMATION: {
      const { recommendations } = state.recommendationsData;
      if (!recommendations) return state;
      // An entry without the flag is set to false as well, since only an exact false is left
      // alone.
      const still = replaceWhere(
        recommendations,
        (entry) => entry.exitAnimation !== false,
        (entry) => ({ ...entry, exitAnimation: false }),
      );
      return {
        ...state,
        recommendationsData: { ...state.recommendationsData, recommendations: still },
      };
    }

    // undoEntry picks the entry's own fields, which keeps the action's type out of the stack.
    case types.PUSH_UNDO_STACK_CARD:
      return { ...state, undoCardStack: [...state.undoCardStack, undoEntry(action)] };
    // Popping an empty stack is harmless, as slice then gives an empty array.
    case types.POP_UNDO_STACK_CARD:
      return { ...state, undoCardStack: state.undoCardStack.slice(0, -1) };
    case types.PUSH_UNDO_STACK_CARD_DEPOSIT:
      return { ...state, undoDepositCardStack: [...state.undoDepositCardStack, undoEntry(action)] };
    case types.POP_UNDO_STACK_CARD_DEPOSIT:
      return { ...state, undoDepositCardStack: state.undoDepositCardStack.slice(0, -1) };
    case types.RESET_UNDO_STACK_CARD:
      return { ...state, undoCardStack: [], undoDepositCardStack: [] };
    // Judged by the records now in the state, so this has to follow the action that brought the
    // new lists. Run while the lists are still empty, it would drop the entries of both stacks.
    case types.UNDO_OF_GONE_DROPPED:
      return withStacks(state, withoutGone(state));
    case types.UNDO_OF_REFUSED_DROPPED:
      return withStacks(state, withoutRefused(state, action.change));

    // Appends without looking for the name, so a merchant may be listed more than once.
    case types.INCREASE_MERCHANT_CPA_QUESTION_POP_UP:
      return {
        ...state,
        cpaPopUpShownForMerchantList: [...state.cpaPopUpShownForMerchantList, action.merchantName],
      };
    default:
      return state;
  }
};
