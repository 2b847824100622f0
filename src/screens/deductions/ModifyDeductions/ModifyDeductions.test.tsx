/*
 * Runs the screens for changing deductions against a test session whose backend can be told to
 * fail. Most tests press through the interface and then compare the store: the shares on the phone
 * expenses, the answer in the tax profile and the requests sent. Fake timers come on only after a
 * screen has opened and go off again before waiting for things to settle, so the order of these
 * calls matters.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { expectReports } from '@/platform/crashReporting/testing';
import { updateExpense } from '@/services/transactions/changes';
import { getCurrentAppYearTaxProfileQuestionDetails } from '@/store/slices/taxProfile';
import { dispatch, getState } from '@/store/storeRef';
import { saveTaxProfileQuestion } from '@/taxProfile/answerSaves';
import type { ModifyPercentageParams } from './data/params';

jest.mock('@gorhom/bottom-sheet', () => require('@/kit/BottomSheet/kitForTests'));

const PHONE: ModifyPercentageParams = {
  category: 'Phone',
  expensePctType: 'BIZ_USAGE_PCT',
  primaryButtonTitle: 'Change',
  flow: 'MyPhone',
};

/**
 * The two exceptions stay real, so that asynchronous work relying on them can still finish while
 * the clock stands still.
 */
const useClock = () => jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
// Restores the real clock even when a test fails halfway, so the next one does not start with a
// frozen one.
afterEach(() => jest.useRealTimers());

/** A button takes the next press only after a while. */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

/**
 * The distinct business shares among the deducted phone expenses of the current year. One entry
 * means that they all agree; an expense without a share counts as 0.
 */
const phoneShares = () => {
  const { transactionsData, appYear } = getState();
  const phone = transactionsData.allYearsExpenses[appYear].filter(
    (expense) => expense.irs_category === 'Phone' && expense.classification_status === 'DE',
  );
  return [...new Set(phone.map(({ biz_usage_pct }) => biz_usage_pct ?? 0))].sort();
};
const profileShare = () =>
  getCurrentAppYearTaxProfileQuestionDetails(getState(), TAX_PROFILE_QUESTIONS.PHONE_PCT).answer;

/**
 * Answers the question in the tax profile directly, as opposed to changing the share through the
 * screen.
 */
const savePhoneShare = (answer: number) =>
  saveTaxProfileQuestion({
    questionId: TAX_PROFILE_QUESTIONS.PHONE_PCT,
    answer,
    appYear: getState().appYear,
  });

const amount = () => screen.getByPlaceholderText('Enter amount');
const slideTo = (percentage: number) => {
  // The sign gives the direction and the size the number of actions: from 60 to 37 makes -23, so
  // 23 decrements. This counts on one action moving the slider by one.
  const steps = percentage - screen.getByRole('adjustable').props['aria-valuenow'];
  // The slider is looked up again at each step, because every action may render it anew.
  for (let step = 0; step < Math.abs(steps); step += 1)
    fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', {
      nativeEvent: { actionName: steps > 0 ? 'increment' : 'decrement' },
    });
};

test('the business share of all phone expenses changes, here, in the summary and in the tax profile', async () => {
  const onPressBack = jest.fn();
  const { press, pressBack, session, sent, routes } = await openScreen('ModifyPercentage', {
    ...PHONE,
    onPressBack,
  });
  useClock();
  // With nothing selected there is nothing to change yet.
  expect(screen.getByRole('button', { name: 'Change' })).toBeDisabled();
  await press(/^Select All/, 'checkbox');
  await press('Change');

  // An amount above the total must bring the message and block Confirm; an empty field must block
  // it as well.
  fireEvent.changeText(amount(), '99999');
  screen.getByText('Phone expenses used for business can’t be more than total amount');
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  fireEvent.changeText(amount(), '');
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  slideTo(37);
  // Forgets the requests made so far, so that the count below covers just what Confirm sets off.
  sent.length = 0;
  await press('Confirm');

  expect(phoneShares()).toEqual([37]);
  expect(profileShare()).toBe(37);
  screen.getByText(/^\(~37%\)/);
  const summary = sent.filter(({ url }) => url.includes('schedule_wise'));
  // One fetch of the summary is enough for the whole bulk change; a second would mean that it is
  // fetched more than once.
  expect(summary).toHaveLength(1);
  const { transactionsData, appYear } = getState();
  // Compares the summary in the store with what the session answers now, which fails if the store
  // kept figures from before the change.
  expect(
    await session.get(`/transaction/schedule_wise_deduction_summary/?year=${appYear}`),
  ).toEqual(transactionsData.itemizedData[appYear]);

  // Lets the pause after the previous press run out; otherwise the next presses would be ignored.
  await pass(500);
  await press(/^Select All/, 'checkbox');
  await press('Change');
  // Opened again, the slider has to start from the saved share.
  expect(screen.getByRole('adjustable').props['aria-valuenow']).toBe(37);
  // Closes the sheet without confirming, so the callback below still reports the 37 saved earlier.
  act(() => screen.getByTestId('bottomSheetKit').props.onClose());
  await pressBack();
  expect(routes()).toEqual(['tabBarScreens']);
  // The whole list of calls is compared, so a second call on the way back would fail the test too.
  expect(onPressBack.mock.calls).toEqual([[{ percentage: 37 }]]);
});

test('a share that is set here follows the next answer, one that was set on an expense does not', async () => {
  const { press, settled } = await openScreen('ModifyPercentage', PHONE);
  // The first phone expense gets a share of its own below, while the others keep following the tax
  // profile.
  const [own] = getState().transactionsData.allYearsExpenses[getState().appYear].filter(
    ({ irs_category }) => irs_category === 'Phone',
  );
  await act(() => dispatch(updateExpense([own.id], { biz_usage_pct: 15 })));
  await settled();
  // 15 is the single expense, 60 the share that the rest had from the start.
  expect(phoneShares()).toEqual([15, 60]);
  await act(() => dispatch(savePhoneShare(45)));
  await settled();
  // The answer of 45 replaces the 60 but leaves the 15 alone.
  expect(phoneShares()).toEqual([15, 45]);

  useClock();
  await press(/^Select All/, 'checkbox');
  await press('Change');
  slideTo(37);
  // Setting 37 for the full selection also covers the expense that had 15, which ends its
  // exception.
  await press('Confirm');
  await pass(500);
  jest.useRealTimers();
  await act(() => dispatch(savePhoneShare(50)));
  await settled();
  // So the next answer reaches every phone expense, and a single share of 50 remains.
  expect(phoneShares()).toEqual([50]);

  // One of them alone is no answer for all.
  await press(/^Clearwave Mobile/);
  useClock();
  // Picks one expense by its amount; if several match, the first is taken.
  const [row] = screen.getAllByRole('checkbox', { name: /\$65/ });
  fireEvent.press(row);
  await press('Change');
  slideTo(20);
  await press('Confirm');
  jest.useRealTimers();
  await settled();
  // The one expense now has 20, the rest keep 50, and the tax profile stays at 50.
  expect(phoneShares()).toEqual([20, 50]);
  expect(profileShare()).toBe(50);
});

test('what the backend refuses is put back, and the person is told', async () => {
  // Announces the crash report that the refused update is going to cause.
  expectReports('bulkPartialUpdateFailed');
  const { press, failing } = await openScreen('ModifyPercentage', PHONE);
  useClock();
  // Read before the change, since the test asks for these very shares to return.
  const before = phoneShares();
  // Both requests have to fail: one carries the shares of the expenses, the other the answer in
  // the tax profile.
  failing.add('bulk_partial_update').add('save_tax_profile');
  await press(/^Select All/, 'checkbox');
  await press('Change');
  slideTo(10);
  await press('Confirm');
  await pass(10);
  expect(phoneShares()).toEqual(before);
  expect(profileShare()).not.toBe(10);
  screen.getByText('Your latest changes could not be saved. Please try again.');
});

test('without expenses, the review of what is open comes next', async () => {
  // The empty list of ids stands for a category without deducted expenses, whatever the session
  // holds.
  const { press, route } = await openScreen('ModifyPercentage', { ...PHONE, txnIds: [] });
  screen.getByText('You’ve no phone expenses marked as deductions.');
  screen.getByText(/^\$[\d,]+ worth of expenses are yet to be reviewed$/);
  await press('Review pending expense');
  expect(route()?.name).toBe('PossibleCards');
});

test('without expenses, mortgage interest leads to the mortgages', async () => {
  const category = 'Home mortgage interest';
  // The same empty start, but this category offers statements to connect instead of a review.
  const { press, route } = await openScreen('ModifyPercentage', { category, txnIds: [] });
  await press('Connect related statements');
  expect(route()?.name).toBe('Mortgage');
});

test('a personal deduction shows its expenses, once its figures have come', async () => {
  expectReports('fetchItemizedData_failed');
  const { press, failing } = await openScreen(
    'ModifyExpenses',
    { optionId: 'Medical & dental' },
    { before: (session) => session.failing.add('schedule_wise') },
  );
  // While the figures are missing, the screen must not claim that there are no deductions.
  expect(screen.queryByText(/marked as deductions/)).toBeNull();
  // The backend answers again from here on, so Retry can bring the figures.
  failing.clear();
  await press('Retry');
  const { transactionsData, appYear } = getState();
  // The expected number of rows comes from the loaded summary, so the test does not depend on a
  // fixed count.
  const row = transactionsData.itemizedData[appYear].sch_a_category_wise_data.find(
    ({ category_display_name }) => category_display_name === 'Medical & dental',
  );
  // The bar, the card, and a row for each expense.
  expect(screen.getAllByText('Medical & dental')).toHaveLength(2 + (row?.txn_ids?.length ?? 0));
  await press('About Medical & dental');
  screen.getByText(row?.info ?? '');
});
