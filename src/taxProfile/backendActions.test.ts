/*
 * Checks the thunks that load and save the tax profile, run against the real store with the API
 * calls mocked. The store is one instance for all tests, so a logout is dispatched before each of
 * them. Tests then set the replies, dispatch a thunk, let it finish and look at the store.
 */
import { REDUX_STATUS } from '@/constants/loadStatus';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { captureSentryException } from '@/services/analytics/sinks';
import {
  getTaxProfile,
  getTaxProfileRules,
  postTaxProfileQuestion,
} from '@/services/api/taxEngine';
import { store } from '@/store';
import { USER_LOGOUT } from '@/store/actionTypes';
import { isTaxProfileLoaded } from '@/store/slices/taxProfile';
import { getChangedAnswers, saveTaxProfileQuestion } from './answerSaves';
import {
  fetchTaxProfileDetails,
  fetchTaxProfileRulesIfNeeded,
  reloadTaxProfileOfYear,
  saveTaxProfileAnswerToStore,
} from './backendActions';

jest.mock('@/services/api/taxEngine');
jest.mock('@/services/analytics/sinks', () => ({ captureSentryException: jest.fn() }));

const { FILED_TAXES, WFH, MEALS } = TAX_PROFILE_QUESTIONS;
/**
 * The cast to never lets one helper serve mocked calls whose data have different types.
 */
const reply = (data: unknown) => ({ status: 200, data: data as never, headers: {} });
/**
 * For thunks that return nothing to wait for: setImmediate fires after the pending promise
 * callbacks, so the mocked reply has been handled by then.
 */
const settle = () => new Promise(setImmediate);
const answerOf = (year: number, questionId: number) =>
  store.getState().taxProfile[year].details[questionId]?.answer;

beforeEach(() => {
  // Takes away the mocked replies too, not just the recorded calls, so a test has to set those it
  // needs.
  jest.resetAllMocks();
  store.dispatch({ type: USER_LOGOUT });
});

describe('loading the profile', () => {
  test('overlays both years, the later of two answers winning', async () => {
    jest.mocked(getTaxProfile).mockResolvedValue(
      reply({
        [APP_PREV_YEAR]: [
          { question_id: WFH, answer: 'No' },
          { question_id: WFH, answer: 'Yes' },
          { answer: 'of no question' },
        ],
      }),
    );
    // The reply says nothing about this question; its answer is read beforehand to show that a
    // load leaves it alone.
    const meals = answerOf(APP_PREV_YEAR, MEALS);
    const onLoaded = jest.fn();
    store.dispatch(fetchTaxProfileDetails(onLoaded));
    // The thunk runs up to its request before dispatch returns, so the status is pending without
    // any waiting.
    expect(store.getState().taxProfile.status).toBe(REDUX_STATUS.PENDING);
    await settle();

    expect(store.getState().taxProfile.status).toBe(REDUX_STATUS.SUCCEEDED);
    expect([WFH, MEALS].map((id) => answerOf(APP_PREV_YEAR, id))).toEqual(['Yes', meals]);
    // The callback gets what the backend sent, not what the store holds: the second WFH row
    // replaces the first, the row without a question is dropped, and a year missing from the reply
    // is an empty map.
    expect(onLoaded).toHaveBeenCalledWith(
      { [APP_PREV_YEAR]: { [WFH]: { answer: 'Yes' } }, [APP_CURR_YEAR]: {} },
      false,
    );
  });

  // Null means that the question is open, and counts like not having filed.
  test.each([
    [true, APP_CURR_YEAR],
    [false, APP_PREV_YEAR],
    [null, APP_PREV_YEAR],
  ])('with last year filed: %p the app works on %i', async (answer, year) => {
    jest
      .mocked(getTaxProfile)
      .mockResolvedValue(reply({ [APP_PREV_YEAR]: [{ question_id: FILED_TAXES, answer }] }));
    store.dispatch(fetchTaxProfileDetails());
    await settle();
    expect(store.getState().appYear).toBe(year);
  });

  test('fails with the request, not with what the caller does afterwards', async () => {
    jest.mocked(getTaxProfile).mockRejectedValueOnce(new Error('offline'));
    store.dispatch(fetchTaxProfileDetails());
    await settle();
    expect(store.getState().taxProfile.status).toBe(REDUX_STATUS.FAILED);

    // This time the load succeeds and the callback throws. The status has to stay succeeded, and
    // the error is reported instead.
    jest.mocked(getTaxProfile).mockResolvedValue(reply({}));
    const error = new Error('caller');
    store.dispatch(
      fetchTaxProfileDetails(() => {
        throw error;
      }),
    );
    await settle();
    expect(store.getState().taxProfile.status).toBe(REDUX_STATUS.SUCCEEDED);
    expect(captureSentryException).toHaveBeenCalledWith(error, expect.any(String));
  });
});

test('an answer that was saved during a load is newer than the loaded one', async () => {
  // Replaced at once by the promise's resolve, so that the test decides when the reply comes in.
  let answer = (_: ReturnType<typeof reply>) => {};
  jest.mocked(getTaxProfile).mockReturnValue(
    new Promise((resolve) => {
      answer = resolve as typeof answer;
    }),
  );
  // The order matters: the load notes the count of saves as it starts, and the answer is stored
  // while the request is still open.
  const loading = store.dispatch(reloadTaxProfileOfYear(APP_PREV_YEAR));
  store.dispatch(saveTaxProfileAnswerToStore({ questionId: WFH, answer: 'Yes' }, APP_PREV_YEAR));
  const isLoaded = () => isTaxProfileLoaded(store.getState(), APP_PREV_YEAR);
  expect(isLoaded()).toBe(false);
  answer(
    reply({
      [APP_PREV_YEAR]: [
        { question_id: WFH, answer: 'No' },
        { question_id: MEALS, answer: 'Never' },
      ],
    }),
  );
  await loading;
  // The reply's 'No' is older than the saved 'Yes' and loses; the other question was not touched
  // meanwhile and takes the loaded answer.
  expect([WFH, MEALS].map((id) => answerOf(APP_PREV_YEAR, id))).toEqual(['Yes', 'Never']);
  expect(isLoaded()).toBe(true);
  expect(isTaxProfileLoaded(store.getState(), APP_CURR_YEAR)).toBe(false);
});

test('the rules are requested again only after a failure', async () => {
  const load = () => store.dispatch(fetchTaxProfileRulesIfNeeded());
  jest.mocked(getTaxProfileRules).mockRejectedValueOnce(new Error('offline'));
  // The first call sets the status to pending before it waits, so the second one finds it pending
  // and sends nothing.
  await Promise.all([load(), load()]);
  expect(getTaxProfileRules).toHaveBeenCalledTimes(1);
  expect(store.getState().taxProfile.ruleStatus).toBe(REDUX_STATUS.FAILED);

  jest.mocked(getTaxProfileRules).mockResolvedValue(reply({ [WFH]: true }));
  await load();
  await load();
  // One request failed and one succeeded; the last load finds the rules there and adds none.
  expect(getTaxProfileRules).toHaveBeenCalledTimes(2);
  expect(store.getState().taxProfile.rules).toEqual({ [WFH]: true });
});

test('an answer is stored for its year once the backend has accepted it', async () => {
  const save = (answer: string) =>
    store.dispatch(saveTaxProfileQuestion({ questionId: WFH, answer, appYear: APP_PREV_YEAR }));
  // A text has no parts to merge, so nothing is reloaded before the post and no reply is needed
  // for getTaxProfile.
  jest.mocked(postTaxProfileQuestion).mockResolvedValueOnce(reply(null));
  await save('Yes');
  jest.mocked(postTaxProfileQuestion).mockRejectedValueOnce(new Error('offline'));
  await expect(save('No')).rejects.toThrow('offline');

  expect(postTaxProfileQuestion).toHaveBeenCalledWith({
    question_id: WFH,
    answer: 'Yes',
    years: [APP_PREV_YEAR],
  });
  // The refused 'No' has left the accepted 'Yes' in place.
  expect(answerOf(APP_PREV_YEAR, WFH)).toBe('Yes');
  expect(answerOf(APP_CURR_YEAR, WFH)).not.toBe('Yes');
});

test('guesses at a year are saved as they are only when a tax return has asked for them', () => {
  // Both answers equal the known ones, but the first is still a guess, so confirming gives that
  // one alone.
  const known = { [WFH]: { answer: 'Yes', isEstimate: true }, [MEALS]: { answer: 'Never' } };
  const answers = [
    { question_id: WFH, answer: 'Yes' },
    { question_id: MEALS, answer: 'Never' },
  ];
  const changed = (confirmsEstimates: boolean) =>
    getChangedAnswers(answers, { known, appYear: APP_PREV_YEAR, confirmsEstimates });
  expect(changed(false)).toEqual([]);
  expect(changed(true)).toEqual([answers[0]]);
});
