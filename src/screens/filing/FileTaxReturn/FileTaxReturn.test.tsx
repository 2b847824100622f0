/*
 * Runs the filing flow against a simulated backend and checks which steps lie on the stack, what
 * was sent and which year is selected. The tests open the app through the helpers below,
 * optionally with a step already recorded, then press buttons by their names. Requests are made to
 * fail or wait by a piece of their address. Since the clock is faked, time passes only when a test
 * moves it, and pending work has to be settled before the stack is compared.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR } from '@/constants/years';
import type { PendingAccountInfo } from '@/contract/records/pendingAccounts';
import type { AppRoutes } from '@/kit/navigation/types';
import { expectReports } from '@/platform/crashReporting/testing';
import { setCurrentYear } from '@/services/actions/session';
import type { TestSession } from '@/services/testing';
import { updateExpense } from '@/services/transactions/changes';
import { fetchPossibleTxns, fetchTransactions } from '@/services/transactions/loads';
import { TRANSACTIONS_RECEIVED } from '@/store/actionTypes';
import { initialState } from '@/store/slices/transactionsData';
import { dispatch, getState } from '@/store/storeRef';
import { saveTaxProfileAnswerToStore } from '@/taxProfile/backendActions';
import { TAX_FILING_YEAR } from './data/vocabulary';
import { openFiling, unhurried } from './testing';

jest.mock('@gorhom/bottom-sheet', () => require('@/kit/BottomSheet/kitForTests'));

// The three queues named here stay real, so awaited promises can still settle while the timers
// stand still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

const UPDATE = '/tax_engine/tax_filing_status/update_or_create_v2/';

/** Has the backend record a step before the filing opens. */
const isAt =
  (completed_return_status?: number, completed_return_sub_status?: number) =>
  ({ send }: TestSession) => {
    // Nobody waits for this answer. With isAt(3) the sub status stays undefined, so only the step
    // itself is recorded.
    void send('PATCH', UPDATE, {
      app_year: TAX_FILING_YEAR,
      completed_return_status,
      completed_return_sub_status,
    });
  };

/**
 * Passes its arguments on unchanged and swaps only press for its unhurried form; the other tools
 * come through as they are.
 */
const open = async (...how: Parameters<typeof openFiling>) => {
  const app = await openFiling(...how);
  return { ...app, press: unhurried(app.press) };
};

const openScreenOfThisYear = (
  screen: 'FileTaxReturnLinkAccount' | 'FileTaxReturnSummary' | undefined,
  isFiled: boolean,
) =>
  open(screen && { screen }, () => {
    // The answer about filed taxes is stored before the year is switched, so it is already there
    // when the selected year changes.
    countsAsFiled(isFiled);
    dispatch(setCurrentYear(APP_CURR_YEAR));
  });

/**
 * Reads the store at each call, so a test sees the list as it stands then.
 */
const yearExpenses = () => getState().transactionsData.allYearsExpenses[TAX_FILING_YEAR];

test('a filing starts once the backend knows of it, and both steps can be tried again', async () => {
  expectReports('TaxFilingStatusNotSaved');
  const { failing, press, steps, sent } = await open();
  expect(steps()).toEqual(['FileTaxReturnIntro']);
  // The first press on the introduction fails, so the stack must not move; the second succeeds and
  // leads to the choice of accounts.
  failing.add(UPDATE);
  await press('Next');
  expect(steps()).toEqual(['FileTaxReturnIntro']);
  screen.getByText('This could not be saved. Please try again.');

  failing.clear();
  await press('Next');
  // No choice is made yet on the new screen, so there is nothing to go on with.
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  await press('Link another account', 'radio');
  await press('Next');
  // It has begun: nothing leads back to its introduction.
  expect(steps()).toEqual(['FileTaxProgressStatus']);
  expect(getState().app.plaidActiveAppFlow).toBe('FileTaxReturn');
  // Failed requests are listed too. The first entry is the one that failed, the second its
  // repetition, and the third comes from the account choice with step 1 and part 1.
  expect(sent.filter(({ url }) => url.endsWith(UPDATE)).map(({ data }) => data)).toEqual([
    { app_year: TAX_FILING_YEAR },
    { app_year: TAX_FILING_YEAR },
    { app_year: TAX_FILING_YEAR, completed_return_status: 1, completed_return_sub_status: 1 },
  ]);
});

test('expenses that have not come yet do not count as reviewed', async () => {
  const { press, steps, routes, failing, settled } = await open({
    screen: 'FileTaxReturnLinkAccount',
  });
  // One expense is changed first, so that the backend holds a decision while others still wait for
  // one.
  const [first] = yearExpenses();
  await act(() => dispatch(updateExpense([first.id], { classification_status: 'PS' })));
  await settled();
  expectReports('fetchTransactions-transactionData_ER');
  failing.add('/transaction/list');
  act(() => {
    // Empties the lists in the store while loading them fails. An empty list must not be taken for
    // a year with nothing left to review.
    dispatch({ type: TRANSACTIONS_RECEIVED, ...initialState, allTxns: [] });
  });
  await press('All accounts are linked', 'radio');
  await press('Next');
  // Closing the error leaves the person on the same screen. The next press tries the load again
  // and fails again, which brings 'Retry' back.
  act(() => void fireEvent(screen.getByText('Retry'), 'requestClose'));
  expect(routes().at(-1)).toBe('FileTaxReturn');
  expect(screen.queryByText('Retry')).toBeNull();
  await press('Next');
  expect(steps()).toEqual(['FileTaxReturnLinkAccount']);
  failing.clear();
  await press('Retry');
  // The reloaded list still holds expenses without a decision, so the flow stops at their review.
  expect(steps()).toEqual(['FileTaxProgressStatus', 'FileTaxFinishReview']);
});

/**
 * Used further up, inside a function that runs only during a test, when this constant has long
 * been set.
 */
const countsAsFiled = (answer: boolean) =>
  dispatch(
    saveTaxProfileAnswerToStore(
      { questionId: TAX_PROFILE_QUESTIONS.FILED_TAXES, answer },
      TAX_FILING_YEAR,
    ),
  );

// The columns are the case, the target screen, whether this year counts as filed, and the step
// that must open.
test.each([
  ['a start without a target asks for the year', undefined, false, 'FiledTaxesPrevYear'],
  ['a target selects it', 'FileTaxReturnLinkAccount', false, 'FileTaxReturnLinkAccount'],
  ['a filed year is asked for', 'FileTaxReturnLinkAccount', true, 'FiledTaxesPrevYear'],
  ['from the upload on it is selected', 'FileTaxReturnSummary', true, 'FileTaxReturnSummary'],
] as const)('with this year selected, %s', async (_, target, isFiled, step) => {
  const { steps, settled } = await openScreenOfThisYear(target, isFiled);
  await settled();
  expect(steps()).toEqual([step]);
  const isAsked = step === 'FiledTaxesPrevYear';
  // When the question is asked, the selected year stays as it was until it is answered. Otherwise
  // the app moves to the filing year by itself.
  expect(getState().appYear).toBe(isAsked ? APP_CURR_YEAR : TAX_FILING_YEAR);
  // The notice needs a moment of the faked clock before it can be looked for.
  act(() => jest.advanceTimersByTime(100));
  expect(screen.queryAllByText(`Year switched to ${TAX_FILING_YEAR}`)).toHaveLength(
    isAsked ? 0 : 1,
  );
});

test('another year selected above an open filing is put right on the way back', async () => {
  const { steps, settled } = await open({ screen: 'FileTaxProgressStatus' }, isAt(3));
  expect(steps()).toEqual(['FileTaxProgressStatus']);
  // This year does not count as filed yet, so the filing year comes back without a question and
  // the stack stays the same.
  act(() => dispatch(setCurrentYear(APP_CURR_YEAR)));
  await settled();
  expect([getState().appYear, ...steps()]).toEqual([TAX_FILING_YEAR, 'FileTaxProgressStatus']);

  // Now the same switch is a real choice between two years: the selection stays and the question
  // is put on top of the status.
  countsAsFiled(true);
  act(() => dispatch(setCurrentYear(APP_CURR_YEAR)));
  await settled();
  expect([getState().appYear, ...steps()]).toEqual([
    APP_CURR_YEAR,
    'FileTaxProgressStatus',
    'FiledTaxesPrevYear',
  ]);
});

test('the status names what comes next, leads there, and says when it cannot be read', async () => {
  const { press, steps, failing, settled, routes, session, container } = await open(
    { screen: 'FileTaxProgressStatus' },
    isAt(3),
  );
  // Opens the documents from outside the screens, since the error that is showing at that point
  // offers no link to them.
  const openDocuments = () =>
    act(async () => container.navigate('FileTaxReturn', { screen: 'FileTaxMailDocuments' }));
  screen.getByRole('header', { name: `${TAX_FILING_YEAR} Tax filing status` });
  await press('Resume filing');
  expect(steps()).toEqual(['FileTaxProgressStatus', 'FileTaxChoosePersonalDeduction']);
  // The answer goes straight to the backend, past the screen. The title found after 'Back'
  // therefore shows that the status was read anew and not kept from before.
  const answer = { question_id: 15, answer: 'STANDARDIZE', years: [TAX_FILING_YEAR] };
  await session.send('POST', '/tax_engine/save_tax_profile_question_v2/', answer);
  await press('Back');
  screen.getByRole('button', { name: 'Upload documents' });
  await press('View documents');
  expect(steps().at(-1)).toBe('FileTaxMailDocuments');

  expectReports('TaxFilingDataError');
  // A piece of the address is enough to make the request fail. It covers the reading of the
  // status, while updates still work.
  failing.add('get_tax_filing_data_v2');
  await press('Got it');
  await settled();
  screen.getByText('An Error Occurred');
  await openDocuments();
  failing.clear();
  await press('Got it');
  await press('View documents');
  failing.add('get_tax_filing_data_v2');
  // The second failure is left through 'Go Back', which closes the whole filing and not just the
  // status.
  await press('Got it');
  await press('Go Back');
  expect(routes()).toEqual(['tabBarScreens']);
});

test('with the tax profile looked through, the filing goes on with the deductions alone', async () => {
  const { press, steps, routes, sent } = await open({ screen: 'FileTaxReviewTaxProfile' });
  await press('Continue');
  expect([...routes(), ...steps()]).toEqual([
    'tabBarScreens',
    'FileTaxReturn',
    'FileTaxChoosePersonalDeduction',
  ]);
  // The empty object keeps the destructuring from throwing when no update was sent, so the
  // comparison below reports it instead.
  const { data } = sent.findLast(({ url }) => url.endsWith(UPDATE)) ?? {};
  expect(data).toEqual({ app_year: TAX_FILING_YEAR, completed_return_status: 3 });
});

test('the deductions are chosen once, also when word of the reviewed profile was lost', async () => {
  const { press, steps, failing } = await open({ screen: 'FileTaxReviewTaxProfile' }, isAt(2));
  // The update after the profile review is lost, yet the flow goes on. The title at the end shows
  // that the later choice was recorded all the same.
  failing.add(UPDATE);
  await press('Continue');
  expect(steps()).toEqual(['FileTaxChoosePersonalDeduction']);
  failing.clear();
  await press('Proceed with Standard');
  await press('Continue');
  await press('Continue');
  await press('Back');
  screen.getByRole('button', { name: 'Upload documents' });
});

test('a link to the pending expenses goes on when there are none', async () => {
  const { steps } = await open({ screen: 'FileTaxFinishReview' });
  // The review of the expenses is missing from the stack, so going back leads to the introduction
  // and not to an empty review.
  expect(steps()).toEqual(['FileTaxReturnIntro', 'FileTaxMissingInformation']);
});

describe('after another bank was linked', () => {
  /** As the end of the analysis does it, whose lists are still on their way. */
  const comeBack = async ({ container, settled }: Awaited<ReturnType<typeof open>>) => {
    const filing = { name: 'FileTaxReturn', params: { doneLinkNewAccount: true } };
    // Both loads start in the same act as the reset, so the filing mounts while its lists are
    // under way.
    act(() => {
      dispatch(fetchTransactions());
      dispatch(fetchPossibleTxns());
      container.reset({ index: 1, routes: [{ name: 'tabBarScreens' }, filing] });
    });
    await settled();
  };

  test('the filing waits for its expenses, and goes on when they are reviewed', async () => {
    const app = await open({ screen: 'FileTaxProgressStatus' }, isAt(1, 1));
    const { steps, routes, container, settled, session, pass, hold, release } = app;
    const { data } = await session.send<PendingAccountInfo>('POST', '/plaid_item/create_v2/', {
      institution: { institution_id: 'ins_4', name: 'Wells Fargo' },
      accounts: [{ name: 'Checking', mask: '5150', subtype: 'checking' }],
    });
    const accounts = data.new_accounts.map(({ id }) => ({ id, card_usage_type: 'PL_BU' }));
    await session.send('POST', '/plaid_account/', { accounts });
    pass(60_000);

    // Holding back the list keeps the app in the state between linking and knowing the new
    // expenses.
    hold('/transaction/list');
    await comeBack(app);
    expect(routes().at(-1)).toBe('PossibleCards');
    // The cards screen is open but has nothing to add up until the held answer is released.
    expect(screen.queryByText('Total deductions')).toBeNull();
    await act(async () => release());
    await settled();
    screen.getByText('Total deductions');

    const review = container.getCurrentRoute()?.params as AppRoutes['PossibleCards'];
    // Calls what the filing handed to the cards screen, in place of deciding on every card by
    // hand.
    act(() => review?.onDoneReview?.());
    await settled();
    expect(routes().at(-1)).toBe('FileTaxReturn');
    expect(steps().at(-1)).toBe('FileTaxFinishReview');
  });

  test('that brought nothing to review, the filing goes on at once', async () => {
    const app = await open({ screen: 'FileTaxProgressStatus' }, isAt(1, 1));
    await comeBack(app);
    expect(app.routes().at(-1)).toBe('FileTaxReturn');
    // With no new expenses the cards screen is skipped and the flow goes on from the status.
    expect(app.steps()).toEqual(['FileTaxProgressStatus', 'FileTaxMissingInformation']);
  });
});
