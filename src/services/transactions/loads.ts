/*
 * Fetches transaction lists, category taxonomy, review order, yearly totals and itemized
 * deductions, and puts them into the store. Each load marks its start with a number, and after
 * waiting compares it with the newest one, so that a late reply or failure does not overwrite
 * newer state. The lists and the taxonomy are stored together or not at all, and changes made
 * meanwhile are applied again on top of them. Errors are reported here and end in a failed status
 * or in nothing, so callers can start the loads without handling rejections.
 */
import { REDUX_STATUS } from '@/constants/loadStatus';
import { APP_CURR_YEAR, APP_PREV_YEAR, type AppYearMap, createAppYearMap } from '@/constants/years';
import type { CategoryTaxonomy } from '@/contract/records/categoryTaxonomy';
import type { ItemizedDeductionSummary, TxnSummaryReply } from '@/contract/records/summaries';
import type { PossibleToShow } from '@/contract/records/transactions';
import { preloadImages } from '@/platform/images';
import { captureSentryException } from '@/services/analytics/sinks';
import type { ApiResponse } from '@/services/api/http';
import {
  getCategoryTaxonomy,
  getItemisedAndPersonalDeduction,
  getPendingTransactionsSummary,
  getPossibleToShow,
  getTransactions,
} from '@/services/api/transactions';
import {
  GET_EXPENSE_ERROR,
  GET_POSSIBLE_EXPENSE_ERROR,
  ITEMIZED_FAILED,
  ITEMIZED_PENDING,
  ITEMIZED_RECEIVED,
  POSSIBLE_EXPENSES_RECEIVED,
  SET_CATEGORY_TAXONOMY_FULFILLED,
  SET_CATEGORY_TAXONOMY_PENDING,
  SET_CATEGORY_TAXONOMY_REJECTED,
  SET_POSSIBLE_TXNS_PENDING,
  TRANSACTIONS_RECEIVED,
  TXN_TOTAL_SUMMARY_FAILED,
  TXN_TOTAL_SUMMARY_PENDING,
  TXN_TOTAL_SUMMARY_SUCCEEDED,
  UNDO_OF_GONE_DROPPED,
} from '@/store/actionTypes';
import { getFiledTaxesAnswerForPrevYear } from '@/store/slices/taxProfile';
import { isYearLoaded } from '@/store/slices/transactionsData';
import type { Action, GetState, Thunk } from '@/store/storeRef';

import { beginListLoad, resumeUnsavedChanges } from './changeJournal';
import { fetchRecommendations } from './recommendations';
import { getDistributedTransactions } from './records';
import { allChangesAnswered } from './saveTurns';
import { haveTransactionsArrived } from './selectors';
import {
  setItemizedObsolete,
  setTransactionsPending,
  setTxnTotalSummaryObsolete,
} from './statuses';

export * from './statuses';

// Category taxonomy

export const setCategoryTaxonomyPending = (): Action => ({ type: SET_CATEGORY_TAXONOMY_PENDING });
export const setCategoryTaxonomyRejected = (): Action => ({ type: SET_CATEGORY_TAXONOMY_REJECTED });

/**
 * Catches its own errors, because nobody awaits it: a picture that cannot be loaded must not fail
 * the taxonomy. Categories without an image are left out.
 */
const preloadCategoryImages = async ({ deduction_categories }: CategoryTaxonomy) => {
  try {
    const images = Object.values(deduction_categories ?? {}).map(({ image }) => image);
    await preloadImages(images.filter((image): image is string => !!image));
  } catch (error) {
    captureSentryException(error, 'CatCacheError');
  }
};

export const setCategoryTaxonomyFulfilled = (payload: CategoryTaxonomy): Action => {
  void preloadCategoryImages(payload);
  return { type: SET_CATEGORY_TAXONOMY_FULFILLED, payload };
};

// Transactions

/** Once last year's return is filed, its lists are asked for only while somebody looks at that year. */
const isPrevYearNeeded = (getState: GetState) =>
  getState().appYear === APP_PREV_YEAR || !getFiledTaxesAnswerForPrevYear(getState());

/**
 * The start of the latest load that shows a pending status. A silent refresh does not set it, so
 * it cannot keep such a load from reporting its failure.
 */
let newestListLoad = 0;
/**
 * The start of the load whose lists were stored last, be it a full load or a refresh.
 */
let newestStoredList = 0;

const loadLists =
  (load: ReturnType<typeof beginListLoad>): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // One rejection fails the whole load before anything is stored. The fourth entry gives no
    // value that is used here, but the lists are not stored until it has finished.
    const [previous, current, taxonomy] = await Promise.all([
      isPrevYearNeeded(getState) ? getTransactions({ year: APP_PREV_YEAR }) : null,
      getTransactions({ year: APP_CURR_YEAR }),
      getCategoryTaxonomy(),
      resumeUnsavedChanges(),
    ]);
    if (!taxonomy.data.deduction_categories) throw new Error('The reply holds no categories');
    // An older list that comes late must not take the place of a newer one.
    if (load.begunAt < newestStoredList) return;
    newestStoredList = load.begunAt;

    // Only years that were asked for get an entry. For a year without one the lists already in the
    // store are passed on, so a skipped year keeps what it had, while a list that came back empty
    // does replace the old one.
    const received = new Map([[APP_CURR_YEAR, getDistributedTransactions(current.data)]]);
    if (previous) received.set(APP_PREV_YEAR, getDistributedTransactions(previous.data));
    const stored = getState().transactionsData;
    dispatch({
      type: TRANSACTIONS_RECEIVED,
      allTxns: [...received.values()].flatMap(({ all }) => all),
      allYearsExpenses: createAppYearMap(
        (year) => received.get(year)?.expenses ?? stored.allYearsExpenses[year],
      ),
      allYearsDeposits: createAppYearMap(
        (year) => received.get(year)?.deposits ?? stored.allYearsDeposits[year],
      ),
      allYearsParentExpenses: createAppYearMap(
        (year) => received.get(year)?.parentExpenses ?? stored.allYearsParentExpenses[year],
      ),
    });
    // Has to follow the dispatch above, which would otherwise overwrite what is done again here.
    // The test is true just for the years received: if last year was skipped, its lists were not
    // replaced and it gives false.
    load.redoChanges((year) => received.has(year));
    dispatch({ type: UNDO_OF_GONE_DROPPED });
    dispatch(setCategoryTaxonomyFulfilled(taxonomy.data));
  };

const loadTransactions = (): Thunk<Promise<void>> => async (dispatch) => {
  const load = beginListLoad();
  newestListLoad = load.begunAt;
  try {
    await dispatch(loadLists(load));
  } catch (error) {
    captureSentryException(error, 'fetchTransactions-transactionData_ER');
    // The failure shows only if no later load has begun and no newer lists are stored. If a load
    // begun at 5 fails after a refresh begun at 6 has stored its lists, the state stays as it is.
    if (load.begunAt !== newestListLoad || load.begunAt < newestStoredList) return;
    dispatch({ type: GET_EXPENSE_ERROR });
    dispatch(setCategoryTaxonomyRejected());
  } finally {
    // Also reached by the early returns, so that each load that was begun is ended.
    load.end();
  }
};

/**
 * For what only the backend works out, such as the shares that new answers give to expenses. Nobody
 * waits for it: what is shown stays until then, and after a failure until the next load.
 */
export const refreshTransactions = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  // Before the first lists are there, nothing is shown that could be refreshed. Later the sums are
  // marked obsolete at once, and stay so even if the lists then fail to load. No pending status is
  // set, so screens keep showing what they have.
  if (!haveTransactionsArrived(getState())) return;
  dispatch(setTxnTotalSummaryObsolete());
  dispatch(setItemizedObsolete());
  const load = beginListLoad();
  try {
    await dispatch(loadLists(load));
  } catch (error) {
    captureSentryException(error, 'refreshTransactions');
  } finally {
    load.end();
  }
};

export const fetchTransactions = (): Thunk<void> => (dispatch, getState) => {
  // The pending marks come before the requests, so that nobody takes the status of an earlier load
  // for that of this one. The loads below run side by side, and each catches its own errors.
  dispatch(setTransactionsPending());
  dispatch(setCategoryTaxonomyPending());
  void dispatch(fetchRecommendations());
  void dispatch(fetchTxnsTotalSummary(getState().appYear));
  void dispatch(loadTransactions());
};

// The order of the review

let newestOrder = 0;

const loadPossibleTxns = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  // Counted before the first wait, so that a later call makes this one outdated even while it is
  // still waiting for changes to be answered.
  newestOrder += 1;
  const own = newestOrder;
  try {
    // An undo that the backend has not heard of would be missing from the order.
    await allChangesAnswered();
    const [previous, current] = await Promise.all([
      isPrevYearNeeded(getState) ? getPossibleToShow({ year: APP_PREV_YEAR, more: false }) : null,
      getPossibleToShow({ year: APP_CURR_YEAR, more: false }),
    ]);
    // A newer request is on its way and will bring its own order. Without this check the older
    // reply could land last and win.
    if (own !== newestOrder) return;
    const stored = getState().possibleTxnsData.possibleToShow;
    // Last year's order is kept from the store when it was not asked for. The store is read after
    // the wait, so the order kept is the present one.
    const possibleToShow: AppYearMap<PossibleToShow | never[]> = {
      [APP_PREV_YEAR]: previous?.data ?? stored[APP_PREV_YEAR],
      [APP_CURR_YEAR]: current.data,
    };
    dispatch({ type: POSSIBLE_EXPENSES_RECEIVED, possibleToShow });
  } catch (error) {
    captureSentryException(error, 'fetchPossibleTransactionsError');
    if (own === newestOrder) dispatch({ type: GET_POSSIBLE_EXPENSE_ERROR });
  }
};

export const fetchPossibleTxns = (): Thunk<void> => (dispatch) => {
  dispatch({ type: SET_POSSIBLE_TXNS_PENDING });
  void dispatch(loadPossibleTxns());
};

// Summaries: what is marked obsolete while its reply is on the way stays so

let newestTotals = 0;

/** Gives the whole reply, or nothing after a failure. */
export const fetchTxnsTotalSummary =
  (year: number): Thunk<Promise<ApiResponse<TxnSummaryReply[]> | undefined>> =>
  async (dispatch, getState) => {
    // One counter serves all years: a request for another year also outdates this one, as the
    // totals have a single status.
    newestTotals += 1;
    const own = newestTotals;
    dispatch({ type: TXN_TOTAL_SUMMARY_PENDING });
    try {
      const reply = await getPendingTransactionsSummary({ year });
      // The caller still gets the reply it asked for; it is just not stored.
      if (own !== newestTotals) return reply;
      // Has to be read before the success is dispatched, which sets a new status. If a change
      // marked the totals obsolete during the request, the reply is stored and the mark is then
      // set again.
      const isOutdated = getState().txnsTotalSummary.status === REDUX_STATUS.OBSOLETE;
      dispatch({ type: TXN_TOTAL_SUMMARY_SUCCEEDED, data: reply.data });
      if (isOutdated) dispatch(setTxnTotalSummaryObsolete());
      return reply;
    } catch (error) {
      captureSentryException(error, 'fetchTxnsTotalSummaryError');
      if (own === newestTotals) dispatch({ type: TXN_TOTAL_SUMMARY_FAILED });
      return undefined;
    }
  };

/** For who selects a year: its lists may have been left out so far, or be on their way without it. */
export const fetchSelectedYearIfMissing = (): Thunk<void> => (dispatch, getState) => {
  const { transactionsData, appYear } = getState();
  const isIdle =
    transactionsData.status === REDUX_STATUS.IDLE ||
    transactionsData.status === REDUX_STATUS.SUCCEEDED;
  // Goes on only from idle or succeeded. In other statuses, such as pending or failed, selecting a
  // year starts nothing.
  if (!isIdle || isYearLoaded(transactionsData, appYear)) return;
  dispatch(fetchTransactions());
  dispatch(fetchPossibleTxns());
};

export const setItemizedData = (data: ItemizedDeductionSummary, appYear: number): Action => ({
  type: ITEMIZED_RECEIVED,
  data,
  appYear,
});

/**
 * Counted for each year apart, so that requests for two years do not outdate each other.
 */
const newestItemized: Record<number, number> = {};
const triedOut = new Map<number, string>();

/**
 * Until told otherwise, the year's deductions are those of these itemized ones and not of the saved
 * answer, whoever loads them.
 */
export const tryOutDeductions = (appYear: number, deductions: readonly string[] | null) => {
  // Only remembers the choice; it is used by the next request for that year. Null removes it, and
  // the saved answer counts again.
  if (deductions) triedOut.set(appYear, deductions.join(','));
  else triedOut.delete(appYear);
};

/** Never rejects. Of several requests for a year only the newest one's reply counts. */
export const fetchItemizedData =
  ({ appYear }: { appYear: number }): Thunk<Promise<void>> =>
  async (dispatch) => {
    // With two requests under way they hold 1 and 2. When the reply to 1 arrives, the newest is 2,
    // and the reply is dropped, whichever came first.
    const own = (newestItemized[appYear] ?? 0) + 1;
    newestItemized[appYear] = own;
    dispatch({ type: ITEMIZED_PENDING, appYear });
    try {
      const deductions = triedOut.get(appYear) ?? '';
      const { data } = await getItemisedAndPersonalDeduction({ year: appYear, deductions });
      if (own !== newestItemized[appYear]) return;
      dispatch(setItemizedData(data, appYear));
    } catch (error) {
      // An outdated request must not mark the year as failed while a newer one is pending or done,
      // but its error is reported all the same.
      if (own === newestItemized[appYear]) dispatch({ type: ITEMIZED_FAILED, appYear });
      captureSentryException(error, 'fetchItemizedData_failed');
    }
  };
