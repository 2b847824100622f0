/*
 * Drives the category screen through the whole app and compares what it shows with the store.
 * `open` starts at a category, and the helpers read expected figures from the current state, so
 * few amounts are written out. Tests that change data outside the screen mark the itemized data
 * obsolete before they go back to it. The cases cover rejecting, details, months, gifts, empty
 * categories, income from other sources and adding expenses.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { wholeDollars } from '@/constants/helpers/money';
import { countOf } from '@/constants/helpers/texts';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { recordedCalls } from '@/platform/recorder';
import { setItemizedObsolete } from '@/services/transactions/loads';
import { getExpensesByIds, getSchCCategoryData } from '@/services/transactions/selectors';
import type { DeductionCategoryRow } from '@/shared/ExpenseSummary';
import { dispatch, getState } from '@/store/storeRef';
import { saveAnswers } from '@/taxProfile/testing';
import type { CategoryDeductionParams } from '../flow';

const BUSINESS = 'sch_c_category_wise_data';
const PERSONAL = 'sch_a_category_wise_data';

/**
 * The amount passed along is 0, so any other figure that a test finds on the screen cannot stem
 * from these params.
 */
const open = (
  category_display_name: string,
  options: Omit<CategoryDeductionParams, 'selectedCategoryInfo'> = {},
  deductionType: DeductionCategoryRow['deductionType'] = BUSINESS,
) =>
  openScreen('DeductionSummary', {
    screen: 'CategoryDeduction',
    params: {
      selectedCategoryInfo: { category_display_name, amount: 0, deductionType },
      ...options,
    },
  });

/**
 * Reads the state anew on each call, so a call after an action gives the new figures. It covers
 * business categories only.
 */
const figuresOf = (category: string) => {
  const { transactionsData, appYear } = getState();
  return getSchCCategoryData(transactionsData.itemizedData[appYear], category);
};
/**
 * A category without transaction ids yields no expenses.
 */
const expensesOf = (category: string) =>
  getExpensesByIds(getState(), figuresOf(category).txn_ids ?? []);
/**
 * Searches the serialized parameters for the description in quotes, so `non_deduction` does not
 * match a longer name that merely contains it.
 */
const clicks = (short_desc: string) =>
  recordedCalls('firebaseAnalytics').filter(({ args: [, params] }) =>
    JSON.stringify(params ?? {}).includes(`"${short_desc}"`),
  ).length;

// Checks two moments: the list changes before the server replies, and the deduction changes once
// it has.
test('rejected expenses leave at once, and the deduction follows', async () => {
  const { press, hold, release, settled } = await open('Business supplies');
  const [first, ...others] = expensesOf('Business supplies');
  // Rows are grouped by merchant, so ticking one takes all expenses of that merchant along. With
  // expenses of A, A and B, only B is left.
  const left = others.filter(({ merchant_name }) => merchant_name !== first.merchant_name);
  screen.getByText(`${countOf(others.length + 1, 'expense')} classified`);

  // Holds back the summary reply, so the next checks see the screen before new figures arrive.
  hold('/schedule_wise_deduction_summary/');
  await press('Select');
  await press(new RegExp(`^${first.merchant_name}, `), 'checkbox');
  await press(/non deduction/i);
  // The total of the remaining expenses, worked out here without the server's help.
  const total = left.reduce((sum, { current_amount }) => sum + current_amount, 0);
  screen.getByText(wholeDollars(total));
  expect(clicks('non_deduction')).toBe(1);

  // From here the reply may arrive, and the stored deduction should match the total computed
  // above.
  release();
  await settled();
  const { amount } = figuresOf('Business supplies');
  expect(amount).toBeCloseTo(total);
  expect(screen.getAllByText(wholeDollars(amount))).toHaveLength(2);
});

// Picking a detail must switch the amount, the count and the formula together; checking just one
// would miss a mix of the two levels.
test('one detail of the category has its own expenses, figures and breakdown', async () => {
  const { press } = await open('Rent');
  const home = figuresOf('Rent').l2_wise?.find(({ l2_name }) => l2_name === 'Home');
  // A detail that cannot be chosen still has its chip, but disabled.
  expect(screen.getByRole('radio', { name: 'Office' })).toBeDisabled();
  await press('Home', 'radio');
  screen.getByText(wholeDollars(home?.amount));
  screen.getByText(`${countOf(home?.txn_ids?.length ?? 0, 'expense')} classified`);
  await press('How this is calculated');
  screen.getByText(home?.formula ?? 'no formula');
  screen.getByText(`${Math.round(home?.avg_home_pct ?? 0)}%`);
});

// Months count from zero, so 2 is March and the label reads MAR with the last two digits of the
// year.
test('in the view of a month the category holds that month alone', async () => {
  const { press } = await openScreen('DeductionSummary', { month: 2 });
  await press('View all categories');
  const { transactionsData, appYear } = getState();
  const [row] = transactionsData.itemizedData[appYear].sch_c_category_wise_data_monthly[2];
  await press(row.category_display_name);
  screen.getByText(`Deductions\u00a0(MAR ${String(appYear).slice(-2)})`);
  screen.getByText(`${countOf(row.txn_ids?.length ?? 0, 'expense')} classified`);
  // Headline and expenses can show the same amount, so one match or more will do.
  expect(screen.getAllByText(wholeDollars(row.amount)).length).toBeGreaterThan(0);
});

// With `charityCap` the amount comes from the summary's `charity_cap`, without it from the
// category itself. Both give $60 here, while `isStandard` decides which rule is explained. After
// all gifts are rejected neither may keep showing the old amount.
test.each([
  [{ isStandard: true, charityCap: 60 }, /^The maximum deduction for charitable/],
  [{}, /^Only contributions to qualified organizations/],
])('gifts with %j are worth $60 until they are rejected', async (options, rule) => {
  const { press, settled } = await open('Charitable contributions', options, PERSONAL);
  expect(screen.getAllByText('$60').length).toBeGreaterThan(0);
  await press('How this is calculated');
  screen.getByText(rule);
  await press('Got it!');
  await press('Select');
  await press(/^Select All/, 'checkbox');
  await press(/non deduction/i);
  await settled();
  expect(screen.queryByText('$60')).toBeNull();
});

// Pending expenses decide the target: as there are some, the button leads to `PossibleCards` and
// not to linking an account.
test('an empty category leads to the expenses that are still to be reviewed', async () => {
  const { press, routes } = await open('Legal fees');
  screen.getByText('You’ve no Legal fees expenses marked as deductions.');
  screen.getByText(/ worth of expenses are yet to be reviewed$/);
  await press('Review pending expenses');
  expect(routes().at(-1)).toBe('PossibleCards');
});

// The category has an amount but no expenses. The button leads to the mortgages both before and
// after a loan exists, and only its title changes.
test('mortgage interest comes from mortgages, not from a review', async () => {
  const { press, routes, session } = await open('Home mortgage interest', {}, PERSONAL);
  await press('Connect related statements');
  expect(routes().at(-1)).toBe('Mortgage');
  const loan = { title: 'Beach house', loan_term: 306, start_date: '2020-05-01' };
  const year = getState().appYear;
  // The loan is sent straight to the server, so the app does not know of it until the itemized
  // data is marked obsolete below.
  await session.send('POST', '/mortgages/', { ...loan, interest_amount: 12_000, year });
  act(() => dispatch(setItemizedObsolete()));
  await press('Back');
  expect(routes().at(-1)).toBe('DeductionSummary');
  screen.getByText('$12,000');
  screen.getByText('This interest comes from your mortgages.');
  screen.getByRole('button', { name: 'View mortgages' });
});

// An answer of 100 is shown as $1,200, twelve times as much, and no expense is involved.
test('the state tax that an employer withholds counts without any expenses', async () => {
  const { press, pressBack } = await open('State and local income tax', {}, PERSONAL);
  await press('Review pending expenses');
  await saveAnswers({
    [Q.EARNING_STATES]: ['Oregon'],
    [Q.INCOME_SOURCES]: ['W2 income'],
    [Q.STATE_W2_WITHHELD]: { Oregon: 100 },
  });
  act(() => dispatch(setItemizedObsolete()));
  await pressBack();
  screen.getByText('$1,200');
  screen.getByText('This tax is withheld from your W-2 income.');
});

// `Advertising` is opened without a detail, so the picked rent expense must end up with an empty
// one.
test('an expense picked from the list joins the category without its old detail', async () => {
  const { press, routes, settled } = await open('Advertising', { showAddButton: true });
  const before = expensesOf('Advertising').length;
  const [rent] = expensesOf('Rent');
  await press('Add more deductions');
  await press(/^Add from all transactions/);
  await settled();
  expect(routes().at(-1)).toBe('SingleSelectTransaction');
  // The merchant may have several rows, and any of them serves, so the first is pressed.
  const rows = screen.getAllByRole('radio', { name: new RegExp(rent.merchant_name) });
  fireEvent.press(rows[0]);
  await press('Confirm');
  await settled();
  expect(routes().at(-1)).toBe('DeductionSummary');
  const now = expensesOf('Advertising');
  expect(now).toHaveLength(before + 1);
  // Looks the expense up by merchant, since its category is what has just changed.
  expect(now.find(({ merchant_name }) => merchant_name === rent.merchant_name)?.l2).toBe('');
});
