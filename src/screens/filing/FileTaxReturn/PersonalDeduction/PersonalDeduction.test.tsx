/*
 * Drives the deduction steps of the filing through the screen, against a backend whose answers can
 * be failed or held back, and then checks getChosenDeductions on its own. The screen tests share
 * open, which starts at the choice of the method; the test of failed loading opens each step
 * directly, since it has to prepare the store first. Requests are matched by parts of their url,
 * and the results are read from the route stack, the sent requests and the texts on the screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { wholeDollars } from '@/constants/helpers/money';
import { expectReports } from '@/platform/crashReporting/testing';
import { TRANSACTIONS_RECEIVED } from '@/store/actionTypes';
import { initialState } from '@/store/slices/transactionsData';
import { dispatch, getState } from '@/store/storeRef';
import { TAX_FILING_YEAR } from '../data/vocabulary';
import { openFiling, unhurried } from '../testing';
import { getChosenDeductions } from './chosenDeductions';

// These three stay real so that promises can still settle while the clock stands still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

const SAVE = '/tax_engine/save_tax_profile_question_v2/';
/**
 * A function, so that each call reads the store as it is then and not as it was when the file was
 * loaded.
 */
const figures = () => getState().transactionsData.itemizedData[TAX_FILING_YEAR];

const open = async () => {
  const app = await openFiling({ screen: 'FileTaxChoosePersonalDeduction' });
  return { ...app, press: unhurried(app.press) };
};

test('the deduction method is saved before the filing goes on, and the total follows it', async () => {
  const { press, steps, failing, sent } = await open();
  // With the save failing, the step must stay the only one on the stack and the message must
  // appear.
  failing.add(SAVE);
  await press('Proceed with Itemized');
  expect(steps()).toEqual(['FileTaxChoosePersonalDeduction']);
  screen.getByText('This could not be saved. Please try again.');

  failing.clear();
  await press('Proceed with Itemized');
  const answer = { question_id: 15, answer: 'SCHEDULE_A', years: [TAX_FILING_YEAR] };
  // The first press used the same url, so the last matching request is the one to compare.
  expect(sent.findLast(({ url }) => url.endsWith(SAVE))?.data).toEqual(answer);
  await press('Continue');
  expect(steps().at(-1)).toBe('FileTaxTotalDeduction');
  const { business_deductions, sch_a_deductions, standard_deductions } = figures();
  // Each part is rounded before the sum, as getChosenDeductions does it: 345.5 and 700 give 346 +
  // 700 = 1046. Rounding only the sum could differ by a dollar from what the screen shows.
  const [business, itemized] = [business_deductions, sch_a_deductions].map((amount) =>
    Math.round(amount ?? 0),
  );
  // The other one is higher, but was not chosen.
  expect(itemized).toBeLessThan(standard_deductions ?? 0);
  screen.getByText('(Itemized)');
  screen.getByText(wholeDollars(business + itemized));

  await press('Continue');
  // The whole stack is compared here, so the deduction steps must be gone from it and not merely
  // covered.
  expect(steps()).toEqual(['FileTaxReturnIntro', 'FileTaxDocumentIntro']);
});

test('who leaves while the choice is being saved is not called back', async () => {
  const { press, hold, release, settled, routes } = await open();
  // The answer is held until the user has left. If it still navigated when it came, a filing route
  // would stand on top of the tabs.
  hold(SAVE);
  await press('Proceed with Standard');
  await press('Back');
  release();
  await settled();
  expect(routes()).toEqual(['tabBarScreens']);
});

test('the details of a method lead to the expenses behind it', async () => {
  const { press, settled, steps, routes } = await open();
  const viewDetails = async (card: number) => {
    act(() => jest.advanceTimersByTime(1000));
    // Both cards have a button of the same name, so the position tells them apart: 0 is the
    // standard deduction, 1 the itemized one.
    fireEvent.press(screen.getAllByRole('button', { name: 'View details' })[card]);
    await settled();
  };
  await viewDetails(0);
  expect(steps().at(-1)).toBe('StandardDeductions');
  screen.getByText('Married filing jointly');
  await press('Back');
  await viewDetails(1);
  expect(steps().at(-1)).toBe('ScheduleADeduction');
  screen.getByText('State and local taxes');
  await press(/^Medical & dental/);
  expect(routes().at(-1)).toBe('DeductionSummary');
});

test.each(['StandardDeductions', 'ScheduleADeduction', 'FileTaxTotalDeduction'] as const)(
  '%s shows no zero for deductions that could not be loaded',
  async (step) => {
    expectReports('fetchItemizedData_failed');
    const app = await openFiling({ screen: step }, ({ failing }) => {
      failing.add('/schedule_wise_deduction_summary/');
      // Puts the slice back to its initial state with an empty list of transactions, so no earlier
      // amounts can stand in for the failed summary.
      dispatch({ type: TRANSACTIONS_RECEIVED, ...initialState, allTxns: [] });
    });
    expect(screen.queryByText(/\$/)).toBeNull();
    app.failing.clear();
    await unhurried(app.press)('Retry');
    // The first digit must not be zero, so a "$0" after the retry would not pass for loaded
    // amounts.
    expect(screen.getAllByText(/^\$[1-9]/).length).toBeGreaterThan(0);
  },
);

test.each([
  ['', 1500.4, 'the larger one', { isItemized: true, personal: 1500, total: 1846 }],
  ['', 700, 'the larger one', { isItemized: false, personal: 1200, total: 1546 }],
  ['STANDARDIZE', 1500, 'the chosen one', { isItemized: false, personal: 1200, total: 1546 }],
  ['SCHEDULE_A', 700, 'the chosen one', { isItemized: true, personal: 700, total: 1046 }],
])('with the method "%s" and %d itemized, %s counts', (method, sch_a_deductions, _, expected) => {
  const amounts = { standard_deductions: 900, charity_cap: 300, business_deductions: 345.5 };
  expect(getChosenDeductions({ ...amounts, sch_a_deductions }, method)).toMatchObject(expected);
});
