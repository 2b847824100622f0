/*
 * Walks through the export by pressing buttons and changing expenses in the store, then checks the
 * open routes, the requests sent and the state left behind. `open` starts a test on the export
 * with the remaining profile answers saved, and `change` edits expenses while a screen is showing,
 * so a test can watch the screen react. Timers are fake, and the tests advance them by hand where
 * a delay matters.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { APP_CURR_YEAR, APP_PREV_YEAR, createAppYearMap } from '@/constants/years';
import type { TransactionRecord } from '@/contract/records/transactions';
import { expectReports } from '@/platform/crashReporting/testing';
import { recordedCalls } from '@/platform/recorder';
import { setCurrentYear } from '@/services/actions/session';
import type { TestSession } from '@/services/testing';
import { updateExpense } from '@/services/transactions/changes';
import { expenses } from '@/services/transactions/testing';
import { TRANSACTIONS_RECEIVED } from '@/store/actionTypes';
import { initialState } from '@/store/slices/transactionsData';
import { dispatch, getState } from '@/store/storeRef';
import { REMAINING_ANSWERS, saveAnswers } from '@/taxProfile/testing';

type Patch = Parameters<typeof updateExpense>[1];

/**
 * The ids are picked when the call runs, so the filter sees the effect of earlier changes.
 * Awaiting `act` lets the screens render the new state before the next assertion.
 */
const change = (patch: Patch, isMeant: (expense: TransactionRecord) => boolean) =>
  act(async () => {
    const ids = expenses()
      .filter(isMeant)
      .map(({ id }) => id);
    await dispatch(updateExpense(ids, patch));
  });
const isPossible = ({ classification_status }: TransactionRecord) => classification_status === 'PS';
const isDeduction = ({ classification_status }: TransactionRecord) =>
  classification_status === 'DE';
/**
 * The flag is kept per year. The step after the review clears it, so it tells whether the user
 * would still be led back to the export.
 */
const isWantedBack = () => getState().resumeActionPopUp.showResumeExportPopUp[APP_CURR_YEAR];

const type = (text: string) =>
  fireEvent.changeText(screen.getByLabelText('Send to others (optional)'), text);
const sendButton = () => screen.getByRole('button', { name: 'Send my summary' });

// These three stay real because awaited work has to settle while the clock stands still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

/**
 * `before` runs after the answers are saved and before the screen opens, so it can prepare the
 * store or make requests fail for the first render.
 */
const open = async (before?: (session: TestSession) => void) => {
  const app = await openScreen('ExportData', undefined, {
    before: (session) => {
      void saveAnswers(REMAINING_ANSWERS);
      before?.(session);
    },
  });
  const pressLater = async (name: string | RegExp) => {
    // A button ignores a second press for a moment.
    act(() => jest.advanceTimersByTime(1000));
    await app.press(name);
  };
  return { ...app, press: pressLater };
};

test('each gate is passed once, and the report goes to the address that was given', async () => {
  const { press, sent, routes } = await open();
  await press('Next');
  screen.getByText(`First, finish reviewing your ${APP_CURR_YEAR} expenses`);
  expect(isWantedBack()).toBe(true);

  // Null and an empty string must both count as a missing category, hence one expense of each kind
  // and the expected count of 2.
  const [first, second] = expenses().filter(isDeduction);
  await change({ irs_category: null }, ({ id }) => id === first.id);
  await change({ irs_category: '' }, ({ id }) => id === second.id);
  await change({ classification_status: 'ND' }, isPossible);
  screen.getByText('Expenses to categorize: 2');
  expect(isWantedBack()).toBe(false);

  // Of the export, only the introduction lies below an opened step. Back therefore ends there, and
  // Next works out the steps anew.
  await press('Back');
  await press('Next');
  // Both incomplete deductions get the category of the first one, since the filter matches null as
  // well as the empty string.
  await change(
    { irs_category: first.irs_category },
    (one) => isDeduction(one) && !one.irs_category,
  );
  await press('Categorize expenses');
  await press('Continue');
  // The chain has ended in `showAlone`, so the flows passed on the way are gone from the stack.
  expect(routes()).toEqual(['tabBarScreens', 'ExportData']);

  // `sister@example` is not accepted and keeps the button disabled. The padded address is trimmed
  // on input, so it goes out as `sister%40example.com`.
  type('sister@example');
  expect(sendButton()).toBeDisabled();
  type(' sister@example.com ');
  await press('Send my summary');
  screen.getByText('Your report was sent');
  expect(sent.map(({ url }) => url).at(-1)).toMatch(
    `export_data/?year=${APP_CURR_YEAR}&other_email=sister%40example.com`,
  );
  expect(getState().fileTaxNudge.hasUserExportedData).toBe(true);
  // The recorded calls may tell that a second address was given, but not which one.
  expect(JSON.stringify(recordedCalls())).not.toContain('sister');

  await press('Back to profile');
  expect(routes()).toEqual(['tabBarScreens']);
  screen.getByRole('button', { name: 'Account details' });
});

test('who skips the review is advised against it, and can go on all the same', async () => {
  const { press } = await open();
  await press('Next');
  await press('Skip');
  screen.getByText('You have not reviewed all your expenses');
  // With every expense set to READY the offer to skip disappears. One accepted deduction is enough
  // to bring it back, with another text.
  await change({ state: 'READY' }, () => true);
  screen.getByText('To export data, you must review your expenses.');
  expect(screen.queryByRole('button', { name: 'Skip anyway' })).toBeNull();
  const [decided] = expenses().filter(isDeduction);
  await change({ state: 'USER_ACCEPTED' }, ({ id }) => id === decided.id);
  screen.getByText('You have reviewed very few expenses');
  await press('Skip anyway');
  await press('Continue');
  // `getByRole` throws when nothing matches, so the call is itself the assertion.
  sendButton();
});

test('whoever has reviewed the possible deductions comes back for what else is open', async () => {
  const { press, routes } = await open();
  // `last` remains the one possible deduction in the NORMAL bucket and `later` waits in LATER.
  // Deciding a single expense then finishes the cards while something else is still open.
  const [last, later] = expenses().filter(isPossible);
  await change({ bucket: 'LATER' }, ({ id }) => id === later.id);
  await change(
    { classification_status: 'ND' },
    (one) => isPossible(one) && one.bucket === 'NORMAL' && one.id !== last.id,
  );
  await press('Next');
  await press(/^Possible/);
  expect(routes().at(-1)).toBe('PossibleCards');
  await change({ classification_status: 'ND' }, ({ id }) => id === last.id);
  // The cards close by themselves after a delay, and 5000 ms of fake time is enough for it to run
  // out.
  act(() => jest.advanceTimersByTime(5000));
  expect(routes()).toEqual(['tabBarScreens', 'ExportData']);
  await press(/Classify 1 expense marked for Later/);
  expect(routes()).toEqual(['tabBarScreens', 'ExportData', 'LaterScreen']);
});

test('a report that could not be sent ends in an error, and tells nobody the address', async () => {
  // Announces the report that the failed request makes; the name must match the one passed to
  // `captureSentryException` in `useSendSummary`.
  expectReports('ExportDataSendEmailFailure');
  const { press, pressBack, failing, routes } = await open();
  await press('Next');
  await press('Skip');
  await press('Skip anyway');
  await press('Continue');
  type('sister@example.com');
  failing.add('export_data');
  await press('Send my summary');
  screen.getByText('An Error Occurred');
  expect(getState().fileTaxNudge.hasUserExportedData).toBe(false);
  expect(JSON.stringify(recordedCalls())).not.toContain('sister');
  await pressBack();
  expect(routes()).toEqual(['tabBarScreens']);
});

test('the export waits for the expenses of a year that was left out so far', async () => {
  expectReports('fetchTransactions-transactionData_ER');
  // Puts the maps back to their initial values and selects the previous year while its list cannot
  // be fetched. The introduction then has no expenses to work with and offers a retry.
  const { press, failing } = await open(({ failing }) => {
    const { allYearsExpenses, allYearsParentExpenses, allYearsDeposits } = initialState;
    const never = { allYearsExpenses, allYearsParentExpenses, allYearsDeposits };
    dispatch({ type: TRANSACTIONS_RECEIVED, ...never });
    dispatch(setCurrentYear(APP_PREV_YEAR));
    failing.add('/transaction/list');
  });
  failing.clear();
  await press('Retry');
  expect(screen.queryByRole('button', { name: 'Retry' })).toBeNull();
  expect(getState().transactionsData.allYearsExpenses[APP_PREV_YEAR]).not.toEqual([]);
});

// Empty lists count as loaded, unlike the initial values in the test before: a length of 0 brings
// up the year switch, not the waiting state.
test('without expenses last year can be exported, although its return counted as filed', async () => {
  const { press, failing, sent } = await open(() =>
    dispatch({
      type: TRANSACTIONS_RECEIVED,
      allYearsExpenses: createAppYearMap(() => []),
      allYearsParentExpenses: createAppYearMap(() => []),
      allYearsDeposits: createAppYearMap(() => ({})),
    }),
  );
  const switchYear = async () => {
    await press(`Switch to ${APP_PREV_YEAR}`);
    act(() => jest.advanceTimersByTime(0));
    await press('Switch year');
  };
  screen.getByText(`No expenses found for ${APP_CURR_YEAR}`);
  // The first attempt fails on saving the answer, so the year must stay as it was. The second goes
  // through and sends `answer: false` for the previous year.
  failing.add('save_tax_profile_question');
  await switchYear();
  expect(getState().appYear).toBe(APP_CURR_YEAR);

  failing.clear();
  await switchYear();
  screen.getByText(`Export data for ${APP_PREV_YEAR}`);
  expect(sent.map(({ data }) => data)).toContainEqual({
    question_id: 39,
    years: [APP_PREV_YEAR],
    answer: false,
  });
  expect(getState().transactionsData.allYearsExpenses[APP_PREV_YEAR]).not.toEqual([]);
});
