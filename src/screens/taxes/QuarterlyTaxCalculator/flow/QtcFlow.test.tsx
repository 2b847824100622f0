/*
 * Plays the calculator through as a user would: each test prepares the store, opens the flow by
 * way of openScreen and checks the texts, the routes, the stored state or the requests sent. Time
 * is faked throughout, so waits are skipped by moving the clock and seasons are chosen with
 * setSystemTime. The tests cover the way to an estimate, how long a stored one is kept, the choice
 * of the tax year, and failed loading.
 */
import { act, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { QTC_FLOW_TYPE } from '@/constants/quarterlyTax';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import type { TransactionRecord } from '@/contract/records/transactions';
import { expectReports } from '@/platform/crashReporting/testing';
import { setCurrentYear } from '@/services/actions/session';
import type { TestSession } from '@/services/testing';
import { updateExpense } from '@/services/transactions/changes';
import { expenses } from '@/services/transactions/testing';
import { TRANSACTIONS_RECEIVED } from '@/store/actionTypes';
import { initialState } from '@/store/slices/transactionsData';
import { dispatch, getState } from '@/store/storeRef';
import { postTaxProfileBulkDetails, saveTaxProfileQuestion } from '@/taxProfile/answerSaves';
import { saveTaxProfileAnswerToStore } from '@/taxProfile/backendActions';
import { setQtcFlowType, setQtcManualCategoryExpense, setQtcResult } from './actions';
import { getEstimateBasis } from './estimateBasis';
import type { QtcScreen } from './flow';

// The kit is required inside the factory because jest lifts this call above the imports, where an
// imported name would not be ready.
jest.mock('@gorhom/bottom-sheet', () => require('@/kit/BottomSheet/kitForTests'));

// These three stay real so that promises and pending work still finish while the clock stands
// still. Date is faked too, which setSystemTime relies on.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

type Patch = Parameters<typeof updateExpense>[1];
const isPossible = ({ classification_status }: TransactionRecord) => classification_status === 'PS';
/**
 * Changes the expenses that `isMeant` picks, by default those with status 'PS'. The ids are
 * collected first, as the patch may alter the very field they are picked by.
 */
const change = async (patch: Patch, isMeant = isPossible) => {
  const ids = expenses()
    .filter(isMeant)
    .map(({ id }) => id);
  await dispatch(updateExpense(ids, patch));
};

/**
 * Opens the calculator, at the step `first` if one is given and otherwise where the flow itself
 * begins.
 */
const open = async (before?: (session: TestSession) => void, first?: QtcScreen) => {
  const params = first && { screen: first };
  const app = await openScreen('QtcFlow', params, { before });
  const press = async (...button: Parameters<typeof app.press>) => {
    // A button ignores a second press for a moment.
    act(() => jest.advanceTimersByTime(1000));
    await app.press(...button);
  };
  // Comes after the spread so that this press replaces the app's own.
  return { ...app, press };
};

/**
 * Has no state tax. Its June deadline is what the tests on keeping an estimate play against.
 */
const result = {
  federal_quarterly_tax: 900,
  quarter_info: {
    start_date: '2026-04-01',
    end_date: '2026-05-31',
    payment_deadline: '2026-06-15',
  },
};
/**
 * Says that last year's return is still open, which makes last year payable in January.
 */
const isNotFiled = () =>
  dispatch(
    saveTaxProfileAnswerToStore({ questionId: Q.FILED_TAXES, answer: false }, APP_PREV_YEAR),
  );

/** What the user of the scenario has not answered yet. */
const completeProfile = () =>
  postTaxProfileBulkDetails({
    appYear: APP_CURR_YEAR,
    newAnswerDetails: [
      { question_id: Q.HOME_OFFICE_AREA, answer: { home_area: '900', office_area: '90' } },
      { question_id: Q.MILES, answer: { total_miles: '9000', business_miles: '900' } },
    ],
  });

test('with all expenses reviewed the way leads over categories and deductions to the estimate', async () => {
  const { press, routes } = await open();
  await act(completeProfile);
  // Settles the undecided expenses, so that no review of them stands in the way.
  await act(() => change({ classification_status: 'ND' }));
  const [first] = expenses().filter(({ classification_status }) => classification_status === 'DE');
  // One deduction loses its category, which is what brings up the step with "Expenses to
  // categorize: 1".
  await act(() => change({ irs_category: '' }, ({ id }) => id === first.id));
  // Amounts typed in long ago do not count any more.
  act(() => void dispatch(setQtcFlowType(QTC_FLOW_TYPE.MANUAL_DEDUCTION)));

  screen.getByText('Pay by Jun 15 to avoid penalties');
  await press('Next');
  await press('Next');
  expect(getState().qtcFlow.qtcFlowType).toBe('REVIEW_EXPENSE');
  screen.getByText('Expenses to categorize: 1');
  // Gives the category back, so that the next press can lead on to the tax profile.
  await act(() => change({ irs_category: first.irs_category }, ({ id }) => id === first.id));
  await press('Categorize expenses');
  expect(routes()).toEqual(['tabBarScreens', 'QtcFlow', 'ReviewTaxProfile']);
  screen.getByText('This information is crucial for quarterly taxes.');
  await press('Continue');
  expect(routes()).toEqual(['tabBarScreens', 'QtcFlow']);

  // Both choices are tried in turn to see that the later one replaces the earlier in the store.
  await press('Proceed with Itemized');
  expect(getState().qtcFlow.personalDeductionOption).toBe('SCHEDULE_A');
  await press('Back');
  await press('Proceed with Standard');
  expect(getState().qtcFlow.personalDeductionOption).toBe('STANDARDIZE');
  await press('Continue');
  // Eight seconds of fake time let the calculation and its waits run out.
  await act(async () => jest.advanceTimersByTime(8000));
  screen.getByText('Your quarterly tax estimates');
  expect(getState().qtcFlow).toMatchObject({ qtcResultYear: APP_CURR_YEAR });
});

test('a stored estimate is shown again, but not as that of another year', async () => {
  // Without a year the estimate is stored for the selected one, so it counts as current.
  await open(() => dispatch(setQtcResult(result)));
  expect(screen.queryByText('Quarterly Tax Calculator')).toBeNull();
  expect(getState().qtcFlow.qtcResult).toBe(result);
  // The first app has to go, or its texts would still be found after the second is opened.
  screen.unmount();
  await open(() => dispatch(setQtcResult(result, APP_PREV_YEAR)));
  screen.getByText('Quarterly Tax Calculator');
});

test('once answers or deductions have changed, the calculator asks again by the same method', async () => {
  // The method and its amount are both needed: 8000 of deductions in all, with no split by
  // category.
  const enterAmounts = () => {
    dispatch(setQtcFlowType(QTC_FLOW_TYPE.MANUAL_DEDUCTION));
    dispatch(setQtcManualCategoryExpense(8000, {}));
  };
  const { container, sent, settled } = await open(enterAmounts, 'ShowQTCalculation');
  // Counts the requests for an estimate; a stored one that is shown again adds none.
  const estimates = () => sent.filter(({ url }) => url.includes('calc_income_tax')).length;
  const finish = () => act(async () => void (await jest.advanceTimersByTimeAsync(8000)));
  // Puts a fresh QtcFlow route in place of the old one, since a changed basis only matters when
  // the calculator is entered anew.
  const reopen = async () => {
    act(() => container.resetRoot({ routes: [{ name: 'tabBarScreens' }, { name: 'QtcFlow' }] }));
    await settled();
  };
  const federal = () => getState().qtcFlow.qtcResult?.federal_quarterly_tax ?? 0;
  await finish();
  const before = federal();
  await reopen();
  screen.getByText('Your quarterly tax estimates');
  // Nothing has changed since the first estimate, so reopening it sends no second request.
  expect(estimates()).toBe(1);

  const income = { questionId: Q.FREELANCE_INCOME, answer: 150_000, appYear: APP_CURR_YEAR };
  await act(() => dispatch(saveTaxProfileQuestion(income)));
  // What is on the screen stays, and a method that was only looked at does not count.
  screen.getByText('Your quarterly tax estimates');
  act(() => void dispatch(setQtcFlowType(QTC_FLOW_TYPE.LAST_YEAR_TAX)));
  await reopen();
  expect(screen.queryByText('Your quarterly tax estimates')).toBeNull();
  await finish();
  expect(estimates()).toBe(2);
  // The method of the stored estimate was used, not the last year's one that was set in between.
  expect(sent.at(-1)?.url).not.toContain('prev_year');
  // More income with the same deductions has to give a higher tax.
  expect(federal()).toBeGreaterThan(before);

  // New deductions alter the amounts in the basis while the answers stay, so this alone must lead
  // to a third request.
  await act(() => change({ classification_status: 'DE', irs_category: 'Advertising' }));
  await reopen();
  await finish();
  expect(estimates()).toBe(3);
});

test('an estimate from last year’s taxes stays until its quarter is paid', async () => {
  // No basis is stored here, so the estimate cannot count as outdated and the deadline alone
  // decides.
  const remember = () => {
    dispatch(setQtcFlowType(QTC_FLOW_TYPE.LAST_YEAR_TAX));
    dispatch(setQtcResult(result));
  };
  await open(remember);
  screen.getByText('Your quarterly tax estimates');
  screen.unmount();
  // By 20 August the June deadline in `result` is over: the estimate is dropped and the intro
  // names the next one, 15 September.
  jest.setSystemTime(new Date(`${APP_CURR_YEAR}-08-20T08:00`));
  await open(remember);
  screen.getByText('Pay by Sep 15 to avoid penalties');
});

test('an estimate from last year’s taxes begins anew once a payment is entered', async () => {
  const { container, settled } = await open(() => {
    dispatch(setQtcFlowType(QTC_FLOW_TYPE.LAST_YEAR_TAX));
    // Must follow the line above, because getEstimateBasis reads the method from the store. With
    // the method of last year's taxes it keeps just the answers about payments.
    dispatch(setQtcResult(result, APP_CURR_YEAR, getEstimateBasis(getState())));
  });
  // Saves one answer and then reopens the calculator, so that the stored estimate is checked
  // against it.
  const answer = async (questionId: number, value: unknown) => {
    const answered = { questionId, answer: value, appYear: APP_CURR_YEAR };
    await act(() => dispatch(saveTaxProfileQuestion(answered)));
    act(() => container.resetRoot({ routes: [{ name: 'tabBarScreens' }, { name: 'QtcFlow' }] }));
    await settled();
  };
  // Income is not part of that basis, so the estimate stays.
  await answer(Q.FREELANCE_INCOME, 150_000);
  screen.getByText('Your quarterly tax estimates');
  // A federal payment is part of it. The estimate is dropped and not redone, as last year's taxes
  // have to be typed in again.
  await answer(Q.FEDERAL_TAX, { first_quarter_tax: 900 });
  screen.getByText('Quarterly Tax Calculator');
});

test('the steps of an estimate that there is not yet lead to its beginning', async () => {
  // The breakdown is asked for with no estimate stored, so there is nothing it could show.
  await open(undefined, 'QtcResultBreakDown');
  screen.getByText('Quarterly Tax Calculator');
});

test('in January last year is still paid for, unless its return is filed', async () => {
  // 15 January is itself the last day to pay for the year before, so even in the evening that
  // payment is still open.
  jest.setSystemTime(new Date(`${APP_CURR_YEAR}-01-15T20:00`));
  const { press } = await open(isNotFiled);
  screen.getByText(
    `The ${APP_CURR_YEAR} quarterly estimated tax payment window has not yet opened.`,
  );
  await press(`Switch to ${APP_PREV_YEAR}`);
  expect(getState().appYear).toBe(APP_PREV_YEAR);
  screen.getByText('Pay by Jan 15 to avoid penalties');
  // Stored before the choice is shown, so that the radio button has a method to start from.
  act(() => void dispatch(setQtcFlowType(QTC_FLOW_TYPE.LAST_YEAR_TAX)));
  await press('Next');
  expect(screen.getByRole('radio', { name: /^Using last year’s taxes/ })).toBeChecked();
  screen.unmount();

  expectReports('QtcTaxIntroData');
  // Opened without isNotFiled this time, so no payment for last year is offered.
  await open();
  screen.getByText('Quarterly Tax Calculator');
  expect(screen.queryByText(/^Pay by/)).toBeNull();
});

test('without static data the selected year is estimated', async () => {
  expectReports('useQtcFlow');
  // Requests to the names in `failing` fail, here the one for the static data.
  await open(({ failing }) => failing.add('get_static_data'));
  screen.getByText('Quarterly Tax Calculator');
});

test('the calculator waits for the expenses, and says when they do not come', async () => {
  expectReports('fetchTransactions-transactionData_ER');
  const { press, failing } = await open(({ failing }) => {
    // Puts the lists back to their initial values, as if no transactions had ever been received;
    // otherwise the calculator would have no need to wait.
    const { allYearsExpenses, allYearsParentExpenses, allYearsDeposits } = initialState;
    const never = { allYearsExpenses, allYearsParentExpenses, allYearsDeposits };
    dispatch({ type: TRANSACTIONS_RECEIVED, ...never });
    dispatch(setCurrentYear(APP_PREV_YEAR));
    isNotFiled();
    failing.add('/transaction/list');
  });
  screen.getByText('An Error Occurred');
  // Lets the request through again, so that Retry can succeed.
  failing.clear();
  await press('Retry');
  expect(screen.queryByText('An Error Occurred')).toBeNull();
});

// The route list must hold one entry: the redirect replaces the history instead of adding to it.
test.each([
  ['returning', 'QtcFlow'],
  ['onboarding', 'QTCReengagement'],
] as const)('for a %s user the link to the estimate opens %s alone', async (scenario, route) => {
  const { routes } = await openScreen('QTCReengagementRedirect', undefined, { scenario });
  expect(routes()).toEqual([route]);
});
