/*
 * Checks the lasting flags, the app state time, the web sign-up flow and the tax profile through
 * their exported reducers, action creators and selectors. States are mostly made by running
 * actions, and many checks compare a whole record, so an unwanted change to a neighbouring field
 * or year fails too. Selectors get a partial root state that is cast to the full type.
 */
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import * as types from '../actionTypes';
import type { RootState } from '../rootState';
import { stateAfter } from '../testing';
import { app, setLastAppStateChangeTime } from './app';
import * as flags from './persistedUserData';
import * as profile from './taxProfile';
import { setAllWebBucketInfo, webBucketInfo } from './webBucketInfo';

describe('lasting flags', () => {
  // Builds the action and reduces it in one go; the third argument lets a test start from a
  // restored record instead of the defaults.
  const save = (path: flags.PersistedDataPath, data: unknown, state = flags.initialState) =>
    flags.persistedUserData(state, flags.savePersistedData(path, data));

  // Each row gives a path, the data and the top-level fields that must then differ from the
  // defaults. A path may be a plain name, an array or a name with a year in brackets.
  test.each<[flags.PersistedDataPath, unknown, object]>([
    ['pendingDeeplinkPath', 'home', { pendingDeeplinkPath: 'home' }],
    [['skipLessExpenseScreen'], true, { skipLessExpenseScreen: true }],
    [
      `homeOffice_userSelectedHomeOfficeIds[${APP_CURR_YEAR}]`,
      [7],
      { homeOffice_userSelectedHomeOfficeIds: { [APP_PREV_YEAR]: [], [APP_CURR_YEAR]: [7] } },
    ],
  ])('%s is written, and a reset brings its default back', (path, data, changed) => {
    const state = save(path, data);
    // This spread is shallow, so the home office row has to list both years, the untouched empty
    // one included.
    expect(state).toEqual({ ...flags.initialState, ...changed });
    expect(flags.persistedUserData(state, { type: types.RESET_PERSISTED_DATA, path })).toEqual(
      flags.initialState,
    );
  });

  // The names 'constructor' and '__proto__' exist on every plain object by inheritance, so a
  // lookup with `in` or a bare index would wrongly take them for known.
  test.each([
    'mistyped',
    'constructor',
    `homeOffice_userSelectedHomeOfficeIds[${APP_PREV_YEAR - 1}]`,
    'homeOffice_userSelectedHomeOfficeIds[__proto__]',
  ])('an unknown path (%s) changes nothing', (path) => {
    // toBe asks for the very same object, so an equal copy would fail. The cast lets a wrong path
    // past the type check.
    expect(save(path as flags.PersistedDataPath, 1)).toBe(flags.initialState);
  });

  test('a year is written although the restored record lacks it', () => {
    const key = 'homeOffice_userSelectedHomeOfficeIds';
    // The restored map knows only 2019. The write has to add the current year without finding its
    // key there, and 2019 has to stay.
    const restored = { ...flags.initialState, [key]: { 2019: [1] } };
    const state = save(`${key}[${APP_CURR_YEAR}]`, [7], restored);
    expect(state[key]).toEqual({ 2019: [1], [APP_CURR_YEAR]: [7] });
  });

  test('a refused intervention joins those refused before', () => {
    const persistedUserData = save('blacklistedBusinessInterventions', { INTERNET: true });
    const dispatch = jest.fn();
    // The thunk is called directly with a fake dispatch and getState. The expected action already
    // carries INTERNET and PHONE, so the merge happens in the thunk, before the reducer sees
    // anything.
    flags.blacklistIntervention('PHONE')(dispatch, () => ({ persistedUserData }) as RootState);
    expect(dispatch).toHaveBeenCalledWith(
      flags.savePersistedData('blacklistedBusinessInterventions', { INTERNET: true, PHONE: true }),
    );
  });
});

test('the time of the last app state change is that of the action', () => {
  // The clock must stand at 5000 before the action is created, or the expected time could not be
  // known.
  jest.useFakeTimers({ now: 5000 });
  expect(app(undefined, setLastAppStateChangeTime()).lastAppStateChangeTime).toBe(5000);
  jest.useRealTimers();
});

test('the web sign-up flow is kept as it comes, or forgotten', () => {
  const known = webBucketInfo(undefined, setAllWebBucketInfo({ webSignupFlow: 'CALC_1099' }));
  expect(known).toEqual({ webSignupFlow: 'CALC_1099' });
  // A missing payload clears the known flow to null instead of keeping it.
  expect(webBucketInfo(known, setAllWebBucketInfo())).toEqual({ webSignupFlow: null });
});

describe('tax profile', () => {
  const rootOf = (taxProfile: profile.TaxProfileSliceState, appYear = APP_PREV_YEAR) =>
    ({ taxProfile, appYear }) as RootState;
  const profileAfter = (action: profile.TaxProfileAction) => stateAfter(profile.taxProfile, action);

  test('both years start with the unanswered form of 57 questions', () => {
    const { details } = profile.initialYearSpecificState;
    expect(Object.keys(details)).toHaveLength(57);
    // Collects the vocabulary ids that have no entry in the form. A question added to the
    // vocabulary but not to the form makes this list grow and the test fail.
    const withoutEntry = Object.values(Q).filter((id) => !(id in details));
    expect(withoutEntry).toEqual([49, 50, 51, 52, 100006, 100007]);
    expect(profile.initialState[APP_PREV_YEAR]).toEqual(profile.initialState[APP_CURR_YEAR]);
  });

  test('an answer of a batch replaces the whole entry of its question, and no other', () => {
    const taxProfileAnswerBatch = { [Q.HOME_ADDRESS]: { answer: { city: 'Reno' } } };
    const payload = { taxProfileAnswerBatch, appYear: APP_PREV_YEAR };
    const state = profileAfter({ type: types.SAVE_FILE_TAX_QUESTION_BATCH, payload });
    // The address entry must be exactly the one sent, with nothing merged in from the unanswered
    // form.
    expect(state[APP_PREV_YEAR].details).toEqual({
      ...profile.initialYearSpecificState.details,
      ...taxProfileAnswerBatch,
    });
    expect(state[APP_CURR_YEAR]).toBe(profile.initialState[APP_CURR_YEAR]);
  });

  test('a fetched profile that lacks a year leaves it as it was and counts as loaded', () => {
    const allYeartaxProfileDetails = { [APP_PREV_YEAR]: { [Q.SSN]: { answer: '1' } } };
    const state = profileAfter({
      type: types.SAVE_ALL_YEAR_TAX_PROFILE_DETAILS,
      payload: { allYeartaxProfileDetails },
    });
    expect(state.status).toBe('succeeded');
    // The payload names only the previous year; the current one must not be emptied by its
    // absence.
    expect(state[APP_CURR_YEAR]).toEqual(profile.initialState[APP_CURR_YEAR]);
    expect(state[APP_PREV_YEAR].details[Q.SSN]).toEqual({ answer: '1' });
  });

  test('a question without an entry gets one, in one year or in both', () => {
    const questionId = Q.SCHEDULE_A_DEDUCTIONS;
    const one = profileAfter({
      type: types.SAVE_FILE_TAX_QUESTION,
      payload: { questionId, answer: 1, appYear: 2001 },
    });
    // The year 2001 has no record beforehand. It gets one holding just this answer, not the whole
    // unanswered form.
    expect(one[2001].details).toEqual({ [questionId]: { answer: 1 } });
    const both = profileAfter({
      type: types.SAVE_FILE_TAX_QUESTION_FOR_BOTH_YEAR,
      payload: { questionId, answer: 2 },
    });
    for (const year of [APP_PREV_YEAR, APP_CURR_YEAR])
      expect(both[year].details[questionId]).toEqual({ answer: 2 });
  });

  test('whether last year is filed can be told apart from unanswered', () => {
    const unanswered = rootOf(profile.initialState);
    // The second argument is what an unanswered question reads as: false by default, or null for a
    // caller that must tell "no" from "not answered".
    expect(profile.getFiledTaxesAnswerForPrevYear(unanswered)).toBe(false);
    expect(profile.getFiledTaxesAnswerForPrevYear(unanswered, null)).toBeNull();
    const payload = { questionId: Q.FILED_TAXES, answer: true, appYear: APP_PREV_YEAR };
    // The root works on the current year while the answer belongs to the previous one, which shows
    // that the selector does not follow appYear.
    const filed = rootOf(
      profileAfter({ type: types.SAVE_FILE_TAX_QUESTION, payload }),
      APP_CURR_YEAR,
    );
    expect(profile.getFiledTaxesAnswerForPrevYear(filed, null)).toBe(true);
  });

  test('a year that the app does not work on reads as unanswered', () => {
    const state = rootOf(profile.initialState, 2001);
    expect(profile.getCurrentAppYearTaxProfileDetails(state)).toBe(
      profile.initialYearSpecificState.details,
    );
    expect(profile.getCurrentAppYearTaxProfileCompletePercentage(state)).toBe(0);
    // An unknown year gives an empty object, so callers can read fields from it without a check.
    expect(profile.getCurrentAppYearTaxProfileQuestionDetails(state, Q.PHONE_PCT)).toEqual({});
  });

  test('the post-sign-up answers are one record until one of them changes', () => {
    const select = profile.getCurrentAppYearPostSignUpQuestionsTaxProfileDetails;
    const first = select(rootOf(profile.initialState));
    // JavaScript lists integer-like keys in ascending order, so this checks which questions are
    // picked, not the order in which they were picked.
    expect(Object.keys(first).map(Number)).toEqual([21, 22, 23, 27, 29, 40, 58]);
    // The root and the slice are new objects here, but the year records inside are the same. The
    // selector must return its earlier record, as a fresh one would look like a change to
    // subscribers.
    expect(select(rootOf({ ...profile.initialState }))).toBe(first);
    const payload = { questionId: Q.WFH, answer: 'Yes', appYear: APP_PREV_YEAR };
    const answered = select(rootOf(profileAfter({ type: types.SAVE_FILE_TAX_QUESTION, payload })));
    expect(answered[Q.WFH]).toEqual({ answer: 'Yes' });
  });
});
