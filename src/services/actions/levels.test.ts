/*
 * Checks the onboarding decisions against the real store, with the backend's replies faked by
 * answerRequests. The first tests call plain conditions; the later ones run services whose
 * fulfilled or rejected promise is the result, which outcome turns into a string for the tables.
 * The last ones cover how reached levels survive failed requests. The store is shared by all
 * tests, so each sets the state it depends on before it acts.
 */
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { expectReports } from '@/platform/crashReporting/testing';
import { postLevel } from '@/services/api/levels';
import { answerRequests } from '@/services/api/testing';
import { setAuthToken } from '@/services/storage/authToken';
import { persistor, store } from '@/store';
import { SAVE_FILE_TAX_QUESTION } from '@/store/actionTypes';
import { savePersistedData } from '@/store/slices/persistedUserData';
import { setLevelReached } from './bookkeeping';
import { setHistoricalTxns } from './historicalTxns';
import {
  canShowAllowNotifications,
  isAnyPostSignUpQuestionNotPreAnswered,
  shouldShowGivenPostSignUpQuestion,
} from './levelsConditions';
import { getPossibleEventsForPrevScreen, restoreLevelsReached } from './levelsNavigation';
import {
  checkLessExpensesOrNavigateFwdLocal,
  checkStatementsErrorsOrMoveToLessExpenses,
  onTaxInfoQuestionComplete,
  shouldShowAnalyzingExpensesScreen,
} from './levelsServices';
import { setCurrentYear } from './session';

const { dispatch, getState } = store;

beforeEach(async () => {
  // Waiting here keeps the restore of persisted data from landing in the middle of a test.
  await persistor.restored;
  await setAuthToken('token-of-the-user');
});
// Done after each test, so that a failed expectation cannot leave the next test with a frozen
// clock.
afterEach(() => jest.useRealTimers());

/**
 * A rejection is a regular answer of these services, so its message is compared like a value and
 * does not fail the test.
 */
const outcome = (service: () => Promise<void>) =>
  service().then(
    () => 'resolved',
    (error: Error) => error.message,
  );

const answerFiledTaxes = (answer: boolean | null) =>
  dispatch({
    type: SAVE_FILE_TAX_QUESTION,
    payload: { questionId: TAX_PROFILE_QUESTIONS.FILED_TAXES, answer, appYear: APP_PREV_YEAR },
  });

/**
 * The extra second keeps the age just past the full hour: 24 gives 24 h 1 s, which counts as 24
 * whole hours, and 23 stays at 23 however long the tests take to start.
 */
const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000 - 1000).toISOString();

// The fifth row has never seen the prompt, but permission 2 is already the granted one. In the
// last row the time is unreadable, so the difference is NaN and the comparison false.
test.each([
  [1, null, 0, true],
  [1, hoursAgo(23), 0, false],
  [1, hoursAgo(24), 1, true],
  [2, hoursAgo(168), 0, false],
  [0, null, 2, false],
  [1, 'yesterday', 0, false],
])('shown %i times, last at %p, with permission %i: may ask is %p', (count, at, status, may) => {
  expect(canShowAllowNotifications(count, at, status)).toBe(may);
});

// Only a non-empty string, list or object is an answer. That is why 0 and true are asked again
// just like null.
test.each([
  [[], true],
  [[1], false],
  ['', true],
  ['Yes', false],
  [{}, true],
  [0, true],
  [true, true],
  [null, true],
])('a question answered with %j is asked: %p', (answer, isAsked) => {
  expect(shouldShowGivenPostSignUpQuestion(21, { 21: { answer } })).toBe(isAsked);
});

test('no question is missing from an empty list', () => {
  expect(isAnyPostSignUpQuestionNotPreAnswered([])).toBe(false);
  expect(isAnyPostSignUpQuestionNotPreAnswered(['WFH'])).toBe(true);
});

test('screens are returned to by an event of their own', () => {
  expect(getPossibleEventsForPrevScreen({ PlaidComp: 'a' })).toEqual({ BACK_TO_PLAIDCOMP: 'a' });
});

const TOO_FEW = 'LessExpensesOrStatementsErrors';

// 9 and 40 together are below the limit, 30 and 30 are not. With 0 and 60 the total is enough, but
// the empty previous year still leads to the screen unless last year's taxes are filed; null
// counts as not filed. Skipping helps with 49 expenses, not with none.
test.each([
  // status, previous year, current year, skips the screen, filed last year, outcome
  [200, 9, 40, false, null, TOO_FEW],
  [200, 9, 40, true, null, 'resolved'],
  [200, 0, 0, true, null, TOO_FEW],
  [200, 0, 60, false, null, TOO_FEW],
  [200, 0, 60, false, true, 'resolved'],
  [200, 30, 30, false, null, 'resolved'],
  [202, 0, 0, false, null, 'resolved'],
  [206, 0, 0, false, null, 'resolved'],
  [500, 0, 0, false, null, 'resolved'],
])('status %i with %i and %i expenses, skipping %p, filed %p: %s', async (...row) => {
  // The report comes from the row with status 500, whose request is rejected.
  expectReports('HistoricalTxnsFetchingFailed');
  const [status, previous, current, skips, filed, expected] = row;
  dispatch(setCurrentYear(APP_PREV_YEAR));
  dispatch(savePersistedData('skipLessExpenseScreen', skips));
  answerFiledTaxes(filed);
  // Kept to compare by identity: after any status but 200 the slice must be the very same object.
  const before = getState().historicalTransactions;
  const total_expenses = { [APP_PREV_YEAR]: previous, [APP_CURR_YEAR]: current };
  answerRequests(() => ({ status, data: { total_expenses } }));

  expect(await outcome(checkLessExpensesOrNavigateFwdLocal)).toBe(expected);
  const after = getState().historicalTransactions;
  if (status === 200) expect(after.total_expenses).toEqual(total_expenses);
  else expect(after).toBe(before);
});

// 'resolved' means that every statement failed. One parsed statement is enough to reject, and so
// is an empty list.
test.each([
  [['ERROR', 'ERROR'], ['UploadStatements', 'FetchingExpenses'], 'resolved'],
  [['ERROR', 'PARSED'], ['UploadStatements', 'FetchingExpenses'], 'LessExpenses'],
  [[], ['UploadStatements', 'FetchingExpenses'], 'LessExpenses'],
  [['ERROR'], ['UploadStatements', 'FetchingExpenses', 'LinkMoreAccounts'], 'LessExpenses'],
])('statements %j after the levels %j: %s', async (statuses, levels, expected) => {
  // Counts left by an earlier test would end the check before it asks for the statements.
  dispatch(setHistoricalTxns({ ...getState().historicalTransactions, total_expenses: {} }));
  dispatch(setLevelReached(levels));
  const sent = answerRequests(() => ({ data: statuses.map((status, id) => ({ id, status })) }));
  expect(await outcome(checkStatementsErrorsOrMoveToLessExpenses)).toBe(expected);
  // A linked account settles the question from the store, so the statements are not requested.
  expect(sent).toHaveLength(levels.includes('LinkMoreAccounts') ? 0 : 1);
});

// Only the first row lies after the last deadline with no answer given. A false is an answer too,
// so the second row saves nothing and keeps the year.
test.each([
  ['11-20', null, 1, APP_CURR_YEAR],
  ['11-20', false, 0, APP_PREV_YEAR],
  ['06-20', null, 0, APP_PREV_YEAR],
])('on %s with last year filed %p, %i answers are saved', async (day, filed, calls, year) => {
  // The date stands still, but nextTick and setImmediate stay real so that the faked request can
  // still finish.
  jest.useFakeTimers({
    now: new Date(`${APP_CURR_YEAR}-${day}T12:00:00Z`),
    doNotFake: ['nextTick', 'setImmediate'],
  });
  dispatch(setCurrentYear(APP_PREV_YEAR));
  answerFiledTaxes(filed);
  const sent = answerRequests(() => ({}));
  expect(await outcome(onTaxInfoQuestionComplete)).toBe('resolved');
  expect(sent.map(({ data }) => data)).toEqual(
    Array(calls).fill({ question_id: 39, answer: true, years: [APP_PREV_YEAR] }),
  );
  expect(getState().appYear).toBe(year);
});

// The message 'true' marks a rejection. Levels that are undefined are treated like an empty list.
test.each([
  [['LinkMoreAccounts'], 'resolved'],
  [['EnterName'], 'true'],
  [undefined, 'true'],
])('expenses are analysed after the levels %j: %s', async (levels, expected) => {
  dispatch(setLevelReached(levels));
  expect(await outcome(shouldShowAnalyzingExpensesScreen)).toBe(expected);
});

test('levels that could not be sent are kept, sent again in order, and never lost', async () => {
  const known = ['EnterName'];
  let isOnline = false;
  // While offline, only the POST requests fail; a GET still returns what the backend knows.
  answerRequests(({ method, data }) => {
    if (!isOnline && method === 'POST') return { status: 503 };
    if (method === 'POST') known.push(String(data.level));
    return { data: [...known] };
  });
  const restored = jest.fn();

  await expect(postLevel('LinkMoreAccounts', true)).rejects.toMatchObject({
    response: { status: 503 },
  });
  await expect(postLevel('TaxInfoQuestions')).rejects.toBeDefined();
  const all = ['EnterName', 'LinkMoreAccounts', 'TaxInfoQuestions'];
  // The two unsent levels are appended to the backend's list in the order they were reached,
  // although the backend itself still knows one.
  expect(await restoreLevelsReached(restored)).toEqual(all);
  expect(known).toEqual(['EnterName']);

  isOnline = true;
  expect(await restoreLevelsReached(restored)).toEqual(all);
  expect(known).toEqual(all);
  // A further restore must not send them again: a repeated POST would add a duplicate to known.
  expect(await restoreLevelsReached(restored)).toEqual(all);
  expect(known).toEqual(all);
  expect(restored).toHaveBeenCalledTimes(3);
});

test('a level reached during a restore is part of what is restored', async () => {
  answerRequests(({ method }) => ({ data: method === 'GET' ? ['EnterName'] : null }));
  // The restore starts before the level is posted, and the faked GET never contains JourneySetup,
  // so it can only come from the device.
  const restoring = restoreLevelsReached(() => undefined);
  const posting = postLevel('JourneySetup');
  expect(await restoring).toEqual(['EnterName', 'JourneySetup']);
  await posting;
});

test('without a reply the known levels stay', async () => {
  answerRequests(() => ({ status: 500 }));
  const restored = jest.fn();
  expect(await restoreLevelsReached(restored)).toBeNull();
  expect(restored).not.toHaveBeenCalled();
});
