/*
 * Runs the detail flow from end to end: answering the office question, adding details, closing,
 * and entering from the tax filing or the export. `before` prepares the store, and `failing` names
 * the requests that are to fail. Once the screen is open the timers are fake, so the wrapped
 * `press` has to advance them itself.
 */
import { act, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { expectReports } from '@/platform/crashReporting/testing';
import { updateExpense } from '@/services/transactions/changes';
import { expense, expenses } from '@/services/transactions/testing';
import { SET_TAX_PROFILE_FAILED, TRANSACTIONS_RECEIVED } from '@/store/actionTypes';
import { getTaxProfileQuestionDetailsFromGivenYear } from '@/store/slices/taxProfile';
import { initialState } from '@/store/slices/transactionsData';
import { dispatch, getState } from '@/store/storeRef';
import { saveTaxProfileQuestionByIdForBothYears } from '@/taxProfile/backendActions';

const questionId = 54;
const HOSTING = 'Online services and software';

const answerOffice = (answer: string) =>
  dispatch(saveTaxProfileQuestionByIdForBothYears({ questionId, answer }));

/**
 * Previous year first, then the current one; a saved answer has to turn up in both.
 */
const officeAnswers = () =>
  [APP_PREV_YEAR, APP_CURR_YEAR].map(
    (year) => getTaxProfileQuestionDetailsFromGivenYear(year, getState(), questionId).answer,
  );

/** Of all deductions only these three lack their detail; two are of one merchant. */
const leaveThreeWithoutDetail = () => {
  const [first, second, third, ...others] = expenses().map(({ id }) => id);
  // The others get some detail, or they could add further categories and amounts to the cards.
  void dispatch(updateExpense(others, { l2: 'Known' }));
  void dispatch(
    updateExpense([first, second, third], {
      classification_status: 'DE',
      irs_category: HOSTING,
      l2: null,
    }),
  );
  return [first, second, third];
};

type Options = Parameters<typeof openScreen<'L2FlowPreviousUsers'>>[2];
const open = async (
  params?: Parameters<typeof openScreen<'L2FlowPreviousUsers'>>[1],
  options?: Options,
) => {
  const app = await openScreen('L2FlowPreviousUsers', params, options);
  // Installed after opening, so the app starts on real timers; the exempt functions let promises
  // settle while the clock stands still.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  const press: typeof app.press = async (...target) => {
    // A button takes the next press only after a while.
    await act(() => jest.advanceTimersByTimeAsync(500));
    await app.press(...target);
  };
  // Listed last, so the waiting `press` replaces the one from `app`.
  return { ...app, press };
};

// `open` installs fake timers, which would otherwise still be in place when the next test opens
// its screen.
afterEach(() => jest.useRealTimers());

test('from the office to the last detail, and home', async () => {
  let ids: number[] = [];
  const { press, failing, routes } = await open(undefined, {
    before: () => {
      answerOffice('');
      ids = leaveThreeWithoutDetail();
    },
  });
  // A refused save must keep the question on the screen and leave the answers of both years as
  // they were.
  failing.add('save_tax_profile_question');
  await press('No', 'radio');
  await press('Continue');
  screen.getByText('Do you have a separate office?');
  expect(officeAnswers()).toEqual(['', '']);
  failing.clear();
  await press('Continue');
  expect(officeAnswers()).toEqual(['no', 'no']);

  await press(/Add Details/);
  const [first] = ids.map(expense);
  // Nothing is selected yet, so there is nothing to confirm.
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  await press(new RegExp(first.merchant_name), 'checkbox');
  await press('Hosting & domains', 'radio');
  await press('Confirm');
  expect(expense(first.id).l2).toBe('Hosting & domains');
  // The first expense has left the list, so this takes the remaining two and empties the category.
  await press(/^Select All/, 'checkbox');
  await press('Other software', 'radio');
  await press('Confirm');
  screen.getByText(`Details successfully added for all deductions in ${HOSTING}.`);
  // Done goes back to the cards, and with no category missing they give way to the closing screen.
  await press('Done');
  screen.getByText('Awesome!');
  await press('Home');
  expect(routes()).toEqual(['tabBarScreens']);
});

test('nothing is called complete before the expenses and the tax profile have arrived', async () => {
  expectReports('fetchTransactions-transactionData_ER', 'refreshTransactions');
  const { press, failing } = await open(undefined, {
    before: ({ failing }) => {
      answerOffice('no');
      leaveThreeWithoutDetail();
      // These parts of the initial state put the expenses back to how they are before loading.
      const { allYearsExpenses, allYearsParentExpenses, allYearsDeposits } = initialState;
      const never = { allYearsExpenses, allYearsParentExpenses, allYearsDeposits };
      dispatch({ type: TRANSACTIONS_RECEIVED, ...never });
      dispatch({ type: SET_TAX_PROFILE_FAILED });
      failing.add('/transaction/list');
    },
  });
  await press('Retry');
  await press('Retry');
  // The list request still fails here, and expenses that never arrived must not pass for complete
  // ones.
  expect(screen.queryByText('Awesome!')).toBeNull();
  failing.clear();
  await press('Retry');
  screen.getByText('Details needed');
});

test('who came from the tax filing goes on there', async () => {
  const onDone = jest.fn();
  // Parameters without `screen` describe the end of the flow and reach `DetailsNeeded` as its
  // initial ones.
  const { press, routes } = await open(
    { onDone, doneButtonTitle: 'Continue', resetOnBackPress: false },
    { before: () => answerOffice('no'), below: 'DeductionSummary' },
  );
  await press('Continue');
  expect(onDone).toHaveBeenCalledTimes(1);
  // `resetOnBackPress: false` returns to the screen below instead of the home.
  await press('Back');
  expect(routes()).toEqual(['DeductionSummary']);
});

test('the export leads past the question, and back to its beginning', async () => {
  // A named screen is the first route at once, so the answer to the question is not consulted.
  const { pressBack, routes } = await open(
    { screen: 'DetailsNeeded', params: { appFlow: 'isExportData' } },
    {
      before: () => {
        answerOffice('');
        leaveThreeWithoutDetail();
      },
      below: 'ExportData',
    },
  );
  screen.getByText('Details needed');
  await pressBack();
  expect(routes()).toEqual(['ExportData']);
});
