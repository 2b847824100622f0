/*
 * Runs the loads of lists, review order and deductions against a store with a returning user's
 * data, and checks what is left in it after each load. Tests replace the network's answer for
 * chosen paths, start a load, wait for its status and compare the state with a copy taken before.
 * The cases are about replies that are left out, fail, hold something else or come in the wrong
 * order. All tests share one store, and the session is started anew before each of them.
 */
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { expectReports } from '@/platform/crashReporting/testing';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { store } from '@/store';
import { SAVE_FILE_TAX_QUESTION } from '@/store/actionTypes';
import { fetchItemizedData, fetchPossibleTxns, setItemizedObsolete } from './loads';
import { expenses, refuse, reload, startAsReturningUser, until } from './testing';

const { dispatch, getState } = store;
const LIST = '/transaction/list_v2/';
const json = (body: unknown) =>
  new Response(JSON.stringify(body), { headers: { 'content-type': 'application/json' } });
const page = () =>
  new Response('<!doctype html><title>Sign in to this network</title>', {
    headers: { 'content-type': 'text/html' },
  });

let user: Awaited<ReturnType<typeof startAsReturningUser>>;
beforeEach(async () => {
  user = await startAsReturningUser();
  forgetRecordedCalls();
});

/**
 * Each captured report becomes one string of its arguments, so a test can look for an error's name
 * wherever it stands among them.
 */
const reports = () =>
  recordedCalls('crashReporting')
    .filter(({ operation }) => operation.startsWith('capture'))
    .map(({ args }) => JSON.stringify(args));

test.each([
  [true, [APP_CURR_YEAR]],
  [false, [APP_PREV_YEAR, APP_CURR_YEAR]],
  [null, [APP_PREV_YEAR, APP_CURR_YEAR]],
])(
  'with last year filed: %p, lists of %j are asked for, and none is lost',
  async (answer, years) => {
    // The answer is about last year's return. Only true leaves last year out: false and null both
    // count as not filed, so both lists are asked for.
    const payload = {
      questionId: TAX_PROFILE_QUESTIONS.FILED_TAXES,
      answer,
      appYear: APP_PREV_YEAR,
    };
    // This first load runs before the answer is given, so that last year's lists and order are in
    // the store and could get lost.
    dispatch(fetchPossibleTxns());
    await until(() => getState().possibleTxnsData.status === 'succeeded');
    const { transactionsData, possibleTxnsData } = getState();
    const lastYear = {
      expenses: transactionsData.allYearsExpenses[APP_PREV_YEAR],
      deposits: transactionsData.allYearsDeposits[APP_PREV_YEAR],
      order: possibleTxnsData.possibleToShow[APP_PREV_YEAR],
    };
    expect(lastYear.expenses.length).toBeGreaterThan(0);
    dispatch({ type: SAVE_FILE_TAX_QUESTION, payload });
    // Empties the log in place, so that only requests made after the answer are counted.
    user.sent.length = 0;
    dispatch(fetchPossibleTxns());
    await reload();
    await until(() => getState().possibleTxnsData.status === 'succeeded');
    // The year is taken from the last four characters of the address. The order counts too: last
    // year's list is requested before this year's.
    const asked = user.sent.filter(({ url }) => url.includes(LIST)).map(({ url }) => url.slice(-4));
    expect(asked).toEqual(years.map(String));
    expect(expenses().length).toBeGreaterThan(0);
    const after = getState();
    expect(after.transactionsData.allYearsExpenses[APP_PREV_YEAR]).toEqual(lastYear.expenses);
    expect(after.transactionsData.allYearsDeposits[APP_PREV_YEAR]).toEqual(lastYear.deposits);
    expect(after.possibleTxnsData.possibleToShow[APP_PREV_YEAR]).toEqual(lastYear.order);
  },
);

test.each([LIST, '/categorizer/category_taxonomy_v2/'])(
  'when %s fails, what was there stays, and the next load mends it',
  async (broken) => {
    expectReports('fetchTransactions-transactionData_ER');
    const before = getState();
    // Only the broken path is refused. Lists and taxonomy are awaited together, so one refusal
    // must fail both, whichever of the two it hits.
    user.network.answer = async (path) => (path.includes(broken) ? refuse() : undefined);
    await reload();
    expect(getState().transactionsData.status).toBe('failed');
    expect(getState().categoryTaxonomy.status).toBe('failed');
    // Compared by identity: a failed load may not even put an equal copy in place of the old list.
    expect(expenses()).toBe(before.transactionsData.allYearsExpenses[APP_CURR_YEAR]);
    expect(getState().categoryTaxonomy.deduction_categories).toBe(
      before.categoryTaxonomy.deduction_categories,
    );
    expect(reports().join()).toContain('fetchTransactions-transactionData_ER');
    user.network.answer = undefined;
    await reload();
    expect(getState().transactionsData.status).toBe('succeeded');
  },
);

test.each([
  ['a page of HTML', page],
  ['nothing', () => json(null)],
])('%s in place of the lists is a failed load that changes nothing', async (_, answer) => {
  expectReports('fetchTransactions-transactionData_ER', 'fetchPossibleTransactionsError');
  dispatch(fetchPossibleTxns());
  await until(() => getState().possibleTxnsData.status === 'succeeded');
  const before = getState();
  user.network.answer = async (path) =>
    path.includes(LIST) || path.includes('/possible_to_show/') ? answer() : undefined;
  dispatch(fetchPossibleTxns());
  await reload();
  await until(() => getState().possibleTxnsData.status === 'failed');
  const after = getState();
  // The whole slice is compared, so nothing but the status may differ after the failed load.
  expect(after.transactionsData).toEqual({ ...before.transactionsData, status: 'failed' });
  expect(after.possibleTxnsData).toEqual({ ...before.possibleTxnsData, status: 'failed' });
});

test('the review order comes for each year, and stays when the next load fails', async () => {
  expectReports('fetchPossibleTransactionsError');
  dispatch(fetchPossibleTxns());
  await until(() => getState().possibleTxnsData.status === 'succeeded');
  const { possibleToShow } = getState().possibleTxnsData;
  expect(possibleToShow[APP_CURR_YEAR]).toHaveProperty('lc_grouped_txns');
  user.network.answer = refuse;
  dispatch(fetchPossibleTxns());
  await until(() => getState().possibleTxnsData.status === 'failed');
  expect(getState().possibleTxnsData.possibleToShow).toBe(possibleToShow);
});

test('deductions that a decision outdates while they are fetched are fetched again', async () => {
  // Not awaited yet: the request must be on its way when the mark is set, or the mark would come
  // before the pending status and prove nothing.
  const load = dispatch(fetchItemizedData({ appYear: APP_CURR_YEAR }));
  dispatch(setItemizedObsolete());
  await load;
  const { itemizedData } = getState().transactionsData;
  // The outdated reply is stored all the same, so there is something to show until the next one.
  expect(itemizedData[APP_CURR_YEAR].total_deductions).toBeGreaterThan(0);
  const statuses = () => {
    const { itemizedStatus } = getState().transactionsData;
    return [itemizedStatus[APP_PREV_YEAR], itemizedStatus[APP_CURR_YEAR]];
  };
  expect(statuses()).toEqual(['obsolete', 'obsolete']);
  await dispatch(fetchItemizedData({ appYear: APP_CURR_YEAR }));
  // The other year is not forgotten: it is loaded when somebody looks at it.
  expect(statuses()).toEqual(['obsolete', 'succeeded']);
});

test('of two requests for a year the newer one counts, also when it is answered first', async () => {
  const held: (() => void)[] = [];
  user.network.answer = async (path) => {
    if (!path.includes('/schedule_wise_deduction_summary/')) return undefined;
    // Taken before the wait, so it tells the order of asking: the first request finds nothing held
    // and gets 1, the second gets 2.
    const total_deductions = held.length + 1;
    await new Promise<void>((resolve) => held.push(resolve));
    return json({
      sch_a_category_wise_data: [],
      sch_c_category_wise_data: [],
      sch_c_category_wise_data_monthly: [],
      total_deductions,
    });
  };
  const loads = [1, 2].map(() => dispatch(fetchItemizedData({ appYear: APP_CURR_YEAR })));
  await until(() => held.length === 2);
  // The second request is answered first and stores 2. The late reply to the first, with 1, must
  // then be dropped.
  held[1]();
  await loads[1];
  held[0]();
  await loads[0];
  expect(getState().transactionsData.itemizedData[APP_CURR_YEAR].total_deductions).toBe(2);
});
