/*
 * Tests which page the tracker opens with and how one gets from page to page. Three things in the
 * store decide this: whether the visitor knows the tracker, what is left to review, and when the
 * user last changed something. `before` sets them up ahead of the screen's opening. Further cases
 * cover failed, empty and pending requests and a change of year.
 */
import { act, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { REDUX_STATUS } from '@/constants/loadStatus';
import { APP_PREV_YEAR } from '@/constants/years';
import type { BreakdownEntry } from '@/contract/records/summaries';
import { expectReports } from '@/platform/crashReporting/testing';
import { setCurrentYear } from '@/services/actions/session';
import {
  SET_USER_VISITED_SCREEN,
  SET_USER_VISITED_SCREEN_FAILED,
  TXN_TOTAL_SUMMARY_SUCCEEDED,
} from '@/store/actionTypes';
import { dispatch, getState } from '@/store/storeRef';

jest.mock('@gorhom/bottom-sheet', () => require('@/kit/BottomSheet/kitForTests'));

const TRACKER = 'FinancialTracker';
const INTRO = 'FinancialTracker.Introduction';
const SUMMARY_TITLE = 'YOUR YEAR TO DATE SUMMARY';
const OUTDATED = 'Monthly Financial Tracker is out of date';
const SETUP = '3 simple steps to set up your financial planner';

/**
 * Marks the tracker as visited, which skips the introduction and the setup steps.
 */
const knowTracker = () =>
  dispatch({ type: SET_USER_VISITED_SCREEN, payload: { screenName: 'FINANCIAL_TRACKER' } });

/**
 * Defaults to an entry with nothing in it, so each constant below states only what matters to the
 * tests.
 */
const entry = (values: Partial<BreakdownEntry>): BreakdownEntry => ({
  classification_status: 'PS',
  state: 'READY',
  bucket: 'NORMAL',
  total: 0,
  count: 0,
  ...values,
});
/**
 * Still open for review, as are the deposits: 3 and 2 transactions make the 5 that the nudge
 * counts.
 */
const EXPENSES = entry({ total: 90, count: 3 });
const DEPOSITS = entry({ classification_status: 'PI', total: -120.4, count: 2 });
/**
 * Already accepted by the user, so it leaves nothing to review. Alongside open expenses it marks
 * somebody who has reviewed deposits.
 */
const INCOME = entry({ classification_status: 'IN', state: 'USER_ACCEPTED', total: -50, count: 1 });

/** The totals of the selected year have been loaded already. */
const haveTotals = (breakdown: BreakdownEntry[], changedAt = '2026-06-14') =>
  dispatch({
    type: TXN_TOTAL_SUMMARY_SUCCEEDED,
    data: [{ year: getState().appYear, last_user_modification_time: changedAt, breakdown }],
  });

// The introduction stays in the history below the tracker, yet a single back has to pass over it.
test('the introduction leads to the tracker, and back leaves both', async () => {
  const { press, pressBack, routes } = await openScreen(INTRO);
  await press('Continue');
  expect(routes()).toEqual(['tabBarScreens', INTRO, TRACKER]);
  screen.getByText(SUMMARY_TITLE);
  await pressBack();
  expect(routes()).toEqual(['tabBarScreens']);
});

// Here the introduction is replaced, so it is missing from the routes. The parameter has to
// survive that step for the setup to show despite the earlier visit.
test('who knows the tracker goes straight to it, and sees its steps when asked to', async () => {
  const params = { showThreeStepsJourney: true };
  const { routes } = await openScreen(INTRO, params, { before: knowTracker });
  expect(routes()).toEqual(['tabBarScreens', TRACKER]);
  screen.getByText(SETUP);
});

// The two rows for an old hand differ only in the date of the last change, and lie on either side
// of the limit for outdated figures. When the visits could not be loaded, the visitor is not taken
// for a newcomer.
test.each([
  ['a newcomer', [EXPENSES, DEPOSITS], {}, SETUP],
  ['a newcomer who reviews deposits', [EXPENSES, INCOME], {}, OUTDATED],
  ['a newcomer with nothing to review', [INCOME], {}, SUMMARY_TITLE],
  ['an old hand', [EXPENSES], { isKnown: true }, SUMMARY_TITLE],
  ['an old hand after 31 days', [EXPENSES], { isKnown: true, changedAt: '2026-05-15' }, OUTDATED],
  ['somebody whose visits are unknown', [EXPENSES], { isUnknown: true }, SUMMARY_TITLE],
])('%s sees the right page', async (_, breakdown, options, expected) => {
  // `changedAt` may stay undefined: `haveTotals` then falls back to its own default date.
  const { isKnown, isUnknown, changedAt } = {
    isKnown: false,
    isUnknown: false,
    changedAt: undefined,
    ...options,
  };
  await openScreen(TRACKER, undefined, {
    before: () => {
      if (isKnown) knowTracker();
      if (isUnknown) dispatch({ type: SET_USER_VISITED_SCREEN_FAILED });
      haveTotals(breakdown, changedAt);
    },
  });
  screen.getByText(expected);
});

test('the nudge shows what to review, and back returns to the figures', async () => {
  const { press, pressBack, routes, route } = await openScreen(TRACKER, undefined, {
    before: () => {
      knowTracker();
      haveTotals([EXPENSES, DEPOSITS]);
    },
  });
  // The number is the sum of both counts, 3 expenses and 2 deposits.
  await press('Update report by reviewing 5 transactions');
  screen.getByText('Potential deductions worth $90');
  await press(/^Deposits to review/);
  // The review itself is not played through; the test calls the callback that the review screen
  // was given for its end.
  const { params } = route() as { params: { onDoneReview: () => void } };
  await act(async () => params.onDoneReview());
  expect(routes()).toEqual(['tabBarScreens', TRACKER]);
  // The nudge is a page within the tracker's route, so this back changes the page and not the
  // routes.
  await pressBack();
  screen.getByText(SUMMARY_TITLE);
});

test('the setup ends with congratulations, from which every way leads to the tracker', async () => {
  const { press, pressBack, route, routes } = await openScreen(TRACKER, undefined, {
    before: () => haveTotals([EXPENSES, DEPOSITS]),
  });
  // The stored total is -120.4; the text drops the sign and the cents.
  screen.getByText('2 deposits totalling $120');
  await press('Continue');
  expect(route()?.name).toBe('IncomeModuleIntro');
  const { params } = route() as { params: { onDoneReview: () => void } };
  await act(async () => params.onDoneReview());
  screen.getByText('Your Monthly Financial Tracker is set up');
  // With the deposits accepted and no expenses left, nothing remains to nudge about, and back has
  // to show the figures.
  act(() => {
    haveTotals([INCOME]);
  });
  await pressBack();
  expect(routes()).toEqual(['tabBarScreens', TRACKER]);
  screen.getByText(SUMMARY_TITLE);
});

// A failure must not stick: coming back to the tracker has to repeat the request, and exactly
// once.
test('totals that failed to load are asked for again with each visit', async () => {
  const TOTALS = 'get_txn_total_summary';
  expectReports('fetchTxnsTotalSummaryError');
  const { container, failing, settled, sent } = await openScreen(TRACKER, undefined, {
    before: ({ failing }) => {
      knowTracker();
      failing.add(TOTALS);
    },
  });
  // Counts by address, since other requests are sent along with the totals.
  const asked = () => sent.filter(({ url }) => url.includes(TOTALS)).length;
  expect(getState().txnsTotalSummary.status).toBe(REDUX_STATUS.FAILED);
  screen.getByText('An Error Occurred');
  // Taken before leaving, so that the requests of the first visit do not count.
  const before = asked();
  failing.clear();
  // Going to another screen and back gives the tracker a new focus without mounting it afresh.
  act(() => container.navigate('IncomeTracker'));
  act(() => container.goBack());
  await settled();
  expect(asked()).toBe(before + 1);
  screen.getByText(SUMMARY_TITLE);
});

test('a year without totals has its figures too', async () => {
  await openScreen(TRACKER, undefined, {
    before: () => {
      knowTracker();
      // Loaded successfully but without an entry for the year, unlike the failure above.
      dispatch({ type: TXN_TOTAL_SUMMARY_SUCCEEDED, data: [] });
    },
  });
  screen.getByText(SUMMARY_TITLE);
});

test('the figures are called by their names while they load', async () => {
  await openScreen(TRACKER, undefined, {
    before: ({ hold }) => {
      knowTracker();
      // Keeps the request for the figures unanswered, so the button has to be found by its name
      // before there is an amount.
      hold('fin_tracker_details');
    },
  });
  screen.getByRole('button', { name: 'GROSS INCOME' });
});

test('another year brings its own figures', async () => {
  const { settled, session } = await openScreen(TRACKER, undefined, { before: knowTracker });
  // The expected amount comes from the test backend itself, so the test does not depend on a fixed
  // figure.
  const { ytd } = await session.get<{ ytd: { income_amount: number } }>(
    `/tax_engine/fin_tracker_details/?year=${APP_PREV_YEAR}`,
  );
  // Waiting inside `act` lets the requests set off by the new year finish and render before the
  // checks.
  await act(async () => {
    dispatch(setCurrentYear(APP_PREV_YEAR));
    await settled();
  });
  screen.getByText(`Till December, ${APP_PREV_YEAR}`);
  // Whole dollars with thousands separators: 1234.5 would be looked for as $1,235.
  const income = Math.round(ytd.income_amount).toLocaleString('en-US');
  screen.getByText(`$${income}`);
});
