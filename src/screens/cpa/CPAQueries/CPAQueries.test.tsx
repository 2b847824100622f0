/*
 * Plays through the CPA question screens in the running app. The tests call begin, which opens the
 * tab bar screens, hands expenses to the CPA, asks one general and one expense question and waits
 * for the answers; then they navigate, press and read texts. What is shown is checked through
 * screen, what the backend holds through statusOf. Requests are made to fail by adding a name to
 * failing, and the reports that follow must be announced with expectReports before they occur.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { BUCKET, CLASSIFICATION_STATUS } from '@/constants/classification';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import type { CpaQuery } from '@/contract/records/cpa';
import type { TransactionRecord } from '@/contract/records/transactions';
import { expectReports } from '@/platform/crashReporting/testing';
import { setCurrentYear } from '@/services/actions/session';
import { classifyExpense } from '@/services/transactions/changes';
import { getExpensesByIds } from '@/services/transactions/selectors';
import { dispatch, getState } from '@/store/storeRef';

/**
 * Passed to the session after both questions are sent; a question asked later than that is still
 * AWAITING_RESPONSE.
 */
const ANSWERED = 60_000;

/**
 * Expenses of the selected year that nobody has decided or handed over yet. The state is read at
 * the call, so after begin has classified its group those expenses are no longer found here.
 */
const undecided = () =>
  getState().transactionsData.allYearsExpenses[getState().appYear].filter(
    ({ classification_status, bucket }: TransactionRecord) =>
      classification_status === CLASSIFICATION_STATUS.POSSIBLE && bucket === BUCKET.NORMAL,
  );
/**
 * Reads the store anew at the call, so it shows the bucket after the latest action or undo.
 */
const bucketOf = (id: number) => getExpensesByIds(getState(), [id])[0].bucket;

/** A user whose questions were answered: one in general, one about the given number of expenses. */
const begin = async ({ expenses = 1 } = {}) => {
  const app = await openScreen('tabBarScreens');
  const { session, settled, container } = app;
  // With fewer undecided expenses than asked for, slice returns a shorter group without complaint,
  // and the tests would then fail at texts such as 2 EXPENSES TO REVIEW.
  const group = undecided().slice(0, expenses);
  const ids = group.map(({ id }) => id);
  const ask = async (query: string, type: string, txn_ids: number[] | null) => {
    // The question belongs to the year selected at this moment. The test about the other year
    // depends on that: it switches the year only after begin has asked.
    const app_year = getState().appYear;
    const { data } = await session.send<number>('POST', '/cpa_question/', {
      query,
      app_year,
      type,
      txn_ids,
    });
    return data;
  };
  // The expenses must be in the CPA bucket before the question about them is sent. The undo test
  // expects them back in exactly this bucket.
  await act(() => dispatch(classifyExpense({ expenseIds: ids, action: 'CPA' })));
  // The angle brackets belong to the text: two tests look for the whole sentence, so a screen that
  // took them for markup would fail.
  const general = await ask('May I deduct <see attached> a bike?', 'GENERAL', null);
  const related = await ask('And this?', 'TXN_RELATED', ids);
  // Both questions must be sent before this step, or they would have no answer when a test opens
  // them. The tests start from answered questions, which become PENDING_ACTION once they are
  // opened.
  session.pass(ANSWERED);
  await settled();
  return {
    ...app,
    general,
    related,
    ids,
    open: async (name: 'CPAQueries' | 'CPAResponse', params: object) => {
      // Navigating starts requests in the opened screen, so the helper waits until the app has
      // settled before a test looks at it.
      act(() => container.navigate('CPAQueries', { screen: name, params }));
      await settled();
    },
    // Fetches the question from the session instead of reading the store, so a change that was
    // shown but not sent does not pass.
    statusOf: async (id: number) => (await session.get<CpaQuery>(`/cpa_question/${id}/`)).status,
  };
};

test('the list shows one type, narrows to a status, and opening an answer reads it', async () => {
  const { open, press, statusOf, general, pressBack } = await begin();
  await open('CPAQueries', { type: 'GENERAL' });
  screen.getByText('GENERAL QUERY');
  // The expense question exists as well, so its absence shows that the list was narrowed to
  // GENERAL.
  expect(screen.queryByText('1 EXPENSE TO REVIEW')).toBeNull();
  // Nothing is resolved yet, so this filter leaves the list empty. The filter bar has to stay all
  // the same, as the next press goes to Unread.
  await press('Resolved', 'radio');
  screen.getByText('No CPA questions');
  expect(screen.queryByText(/so far/)).toBeNull();
  await press('Unread', 'radio');
  await press(/GENERAL QUERY/);
  screen.getByText('May I deduct <see attached> a bike?');
  // The question was found under Unread just before; opening it is what moved it on to
  // PENDING_ACTION.
  expect(await statusOf(general)).toBe('PENDING_ACTION');
  await press('Mark as resolved');
  expect(await statusOf(general)).toBe('RESOLVED');
  expect(screen.queryByRole('button', { name: 'Mark as resolved' })).toBeNull();
  await pressBack();
  screen.getByText('CPA questions');
});

test('among all questions those about taxes say what they want, and open in the CPA center', async () => {
  const { open, press, pressBack, session, routes } = await begin();
  const query = 'Did you pay in April?';
  const app_year = getState().appYear;
  // QTC is neither a general nor an expense question, so its card leads out of this stack.
  await session.send('POST', '/cpa_question/', { query, app_year, type: 'QTC', txn_ids: null });
  await open('CPAQueries', {});
  // In a pattern the question mark would be a quantifier for the letter before it, so it is
  // removed. The pattern may match a part of the card's label.
  await press(new RegExp(query.replace('?', '')));
  expect(routes().at(-1)).toBe('CPACenter');
  await pressBack();
  screen.getByText(query);
});

test('a follow-up that fails stays in its field, and the question as it is', async () => {
  expectReports('faultOnPostMessage');
  const { open, press, failing, general, statusOf } = await begin();
  await open('CPAResponse', { id: general });
  const field = () => screen.getByLabelText('Write an additional question...');
  // Spaces at the start are dropped while typing, so a blank entry leaves the field empty. The
  // space at the end stays, as the next word may follow it: ' And a helmet? ' becomes 'And a
  // helmet? '.
  fireEvent.changeText(field(), '   ');
  expect(field().props.value).toBe('');
  fireEvent.changeText(field(), ' And a helmet? ');
  failing.add('save_message');
  await press('Submit');
  // Closes the error overlay. The conversation stays open beneath it, and so does the text that
  // was not sent.
  await press('Go Back');
  expect(field().props.value).toBe('And a helmet? ');
  expect(await statusOf(general)).toBe('PENDING_ACTION');
  failing.clear();
  // A new button, which has no press behind it.
  fireEvent.changeText(field(), '');
  fireEvent.changeText(field(), ' And a helmet? ');
  await press('Submit');
  screen.getByText('And a helmet?');
  expect(field().props.value).toBe('');
  // A follow-up that was sent puts the question back to waiting, from PENDING_ACTION to
  // AWAITING_RESPONSE.
  expect(await statusOf(general)).toBe('AWAITING_RESPONSE');
});

test('rejecting the only expense closes its question, and the undo opens both again', async () => {
  const { open, press, related, ids, statusOf } = await begin();
  await open('CPAResponse', { id: related });
  screen.getByText('1 EXPENSE TO REVIEW');
  // While an expense is undecided the question cannot be closed by hand; the decision closes it.
  expect(screen.queryByRole('button', { name: 'Mark as resolved' })).toBeNull();
  await press('Reject');
  screen.getByText('EXPENSE CLASSIFIED AS NON-DEDUCTION');
  expect(await statusOf(related)).toBe('RESOLVED');
  // The undo has to take back two things, the bucket of the expense and the status of the
  // question.
  await press('UNDO');
  expect(bucketOf(ids[0])).toBe(BUCKET.CPA);
  expect(await statusOf(related)).toBe('PENDING_ACTION');
});

test('who asks on after all is decided keeps the question open until the answer', async () => {
  const { open, press, related, statusOf } = await begin();
  await open('CPAResponse', { id: related });
  await press('Reject');
  expect(await statusOf(related)).toBe('RESOLVED');
  fireEvent.changeText(screen.getByLabelText('Write an additional question...'), 'Really?');
  // The rejection had resolved the question, and the follow-up opens it again. No expense is left
  // whose decision could close it, so the button must be offered now.
  await press('Submit');
  expect(await statusOf(related)).toBe('AWAITING_RESPONSE');
  screen.getByRole('button', { name: 'Mark as resolved' });
});

test('a link opens a question of any type, whatever was listed last', async () => {
  const { open, general, pressBack } = await begin();
  // Loads the list with expense questions only, so the general one has to be found without it. The
  // link passes question_id instead of id, which CpaResponse takes as the sign of a link.
  await open('CPAQueries', { type: 'TXN_RELATED' });
  await pressBack();
  await open('CPAResponse', { question_id: general });
  screen.getByText('May I deduct <see attached> a bike?');
});

test('a link to a question of the other year selects that year, for as long as it is read', async () => {
  const { open, related, statusOf, settled } = await begin();
  // The question was asked in the current year, so opening it has to switch the year back before
  // its expense can be found.
  act(() => dispatch(setCurrentYear(APP_PREV_YEAR)));
  await open('CPAResponse', { question_id: related });
  screen.getByText('1 EXPENSE TO REVIEW');
  // As the tax profile does when it comes late.
  expectReports('NoExpenseWithIdFound');
  // While the other year is selected the expense is not found, which Card reports. The open
  // conversation must then select its own year again.
  act(() => dispatch(setCurrentYear(APP_PREV_YEAR)));
  await settled();
  expect(getState().appYear).toBe(APP_CURR_YEAR);
  screen.getByText('1 EXPENSE TO REVIEW');
  expect(await statusOf(related)).toBe('PENDING_ACTION');
});

test('who accepts chooses a category, and may leave the expense to the CPA after all', async () => {
  const { open, press, related, ids, statusOf } = await begin();
  await open('CPAResponse', { id: related });
  // Accept alone settles nothing: a category has to follow. Leaving with Close keeps the expense
  // in the CPA bucket and the question open.
  await press('Accept');
  await press('Services & fees');
  await press('Contract labor', 'radio');
  await press('Continue');
  await press('Close');
  screen.getByText('1 EXPENSE TO REVIEW');
  expect(bucketOf(ids[0])).toBe(BUCKET.CPA);
  expect(await statusOf(related)).toBe('PENDING_ACTION');
});

test('a decision that the backend refuses closes no question', async () => {
  expectReports('bulkPartialUpdateFailed');
  const { open, press, related, failing, statusOf } = await begin();
  await open('CPAResponse', { id: related });
  // Refuses the change of the expense. The card must then ask for the decision again, and the
  // question must not be resolved on the strength of a change that did not happen.
  failing.add('bulk_partial_update');
  await press('Reject');
  screen.getByText('1 EXPENSE TO REVIEW');
  expect(await statusOf(related)).toBe('PENDING_ACTION');
});

test('a question about expenses of which none is known is closed by hand', async () => {
  const { open, press, session, statusOf } = await begin();
  // Sent after begin has passed the time for answers, so this question is still waiting. The id -1
  // belongs to no expense, which leaves its group empty.
  const { data: id } = await session.send<number>('POST', '/cpa_question/', {
    query: 'What about these?',
    app_year: getState().appYear,
    type: 'TXN_RELATED',
    txn_ids: [-1],
  });
  expectReports('NoExpenseWithIdFound');
  await open('CPAResponse', { question_id: id });
  expect(await statusOf(id)).toBe('AWAITING_RESPONSE');
  // With an empty group there is no decision that could close the question, so without this button
  // it would stay open.
  await press('Mark as resolved');
  expect(await statusOf(id)).toBe('RESOLVED');
});

test('several expenses are decided in a list, and the review goes on from the questions', async () => {
  // Two expenses are needed here, as a single one is decided on its card and offers no list.
  const { open, press, pressBack, related, statusOf } = await begin({ expenses: 2 });
  const onDoneReview = jest.fn();
  await open('CPAQueries', { type: 'TXN_RELATED', onDoneReview });
  await press(/2 EXPENSES TO REVIEW/);
  await press('Classify your expenses');
  screen.getByText(/^2 expenses under /);
  await press(/Select All/, 'checkbox');
  await press('NON DEDUCTION');
  screen.getByText('ALL EXPENSES CLASSIFIED');
  expect(await statusOf(related)).toBe('RESOLVED');
  // Everything is decided, but the conversation is in front. The callback waits until the list of
  // questions has the focus again, and then runs once.
  expect(onDoneReview).not.toHaveBeenCalled();
  await pressBack();
  expect(onDoneReview).toHaveBeenCalledTimes(1);
});

test('what cannot be loaded says so, and counts neither as empty nor as reviewed', async () => {
  expectReports('fetchQueryER', 'fetchConversationER');
  const { open, press, failing, general } = await begin();
  const onDoneReview = jest.fn();
  // Set after begin, which needs the same path to create its questions. From here on both the list
  // and the conversation fail to load.
  failing.add('/cpa_question/');
  await open('CPAQueries', { onDoneReview });
  // The list is empty because of the failure, and an empty list must not pass for a finished
  // review.
  expect(onDoneReview).not.toHaveBeenCalled();
  await press('Go Back');
  await open('CPAResponse', { id: general });
  await press('Go Back');
  expect(screen.queryByText('CPA response')).toBeNull();
});
