/*
 * Runs the reducers of several slices through short lists of actions and checks the state that
 * comes out. Nearly all cases go through `stateAfter`, which begins at a slice's initial state, so
 * no test depends on what another one dispatched. The one piece of shared state is the mocked
 * platform flag, which the bucket cases set before each use.
 */
import { PRE_SIGNUP_BUCKETS, USER_TYPE } from '@/constants/buckets';
import { REDUX_STATUS } from '@/constants/loadStatus';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR, APP_DEFAULT_YEAR, APP_PREV_YEAR } from '@/constants/years';
import type { UserRecord } from '@/contract/records/userProfile';
import * as types from '../actionTypes';
import { stateAfter } from '../testing';
import { appYear } from './appYear';
import { calendlyResponseTime } from './calendlyResponseTime';
import { type DynamicWebFlowAction, dynamicWebFlow } from './dynamicWebFlow';
import { fileTaxNudge } from './fileTaxNudge';
import { historicalTransactions } from './historicalTransactions';
import {
  initialOnboardingQuestions,
  setInitialPreSignupQuestion,
} from './initialOnboardingQuestions';
import { levelsReached } from './levelsReached';
import { type PreSignUpQuestionsAction, preSignUpQuestions } from './preSignUpQuestions';
import { type ProfileAction, profile } from './profile';
import { type ResumeActionPopUpAction, resumeActionPopUp } from './resumeActionPopUp';
import { taxEngineStaticData } from './taxEngineStaticData';
import { userVisitedScreens } from './userVisitedScreens';

/**
 * Jest moves `jest.mock` above the imports and lets its factory refer to an outer variable only
 * when the name begins with "mock".
 */
const mockDevice = { isIOS: true };
// The getter reads the flag at each access, so a test can switch the platform without loading the
// modules again. A plain value would be fixed once the factory has run.
jest.mock('@/platform/device', () => ({
  get isIOS() {
    return mockDevice.isIOS;
  },
}));

describe('profile', () => {
  // The id goes in as the number 12 and is expected back as the string '12'.
  const fulfilled = (record: Partial<UserRecord>): ProfileAction => ({
    type: types.SET_PROFILE_FULFILLED,
    payload: { id: 12, ...record },
  });

  // Only the first letter is raised: 'mary ann' gives 'Mary ann'. An empty name stays empty, and a
  // missing one becomes null rather than undefined.
  test.each([
    ['mary ann', 'Mary ann'],
    ['', ''],
    [null, null],
    [undefined, null],
  ])('keeps the first name %p of the backend as %p', (first_name, firstName) => {
    expect(stateAfter(profile, fulfilled({ first_name }))).toMatchObject({
      id: '12',
      firstName,
      lastName: null,
      status: REDUX_STATUS.SUCCEEDED,
    });
  });

  test('a user counts as real from the first e-mail address on', () => {
    const emails = ['', 'a@b.co', ''];
    const kinds = emails.map(
      (_, index) =>
        stateAfter(profile, ...emails.slice(0, index + 1).map((email) => fulfilled({ email })))
          .userType,
    );
    // The last REAL is the point: an empty address that comes later does not turn the user back
    // into NONE.
    expect(kinds).toEqual([USER_TYPE.NONE, USER_TYPE.REAL, USER_TYPE.REAL]);
  });

  test('single fields are kept as typed, whatever status and kind come with them', () => {
    const action: ProfileAction = {
      type: types.SET_PROFILE_MULTIPLE_FIELDS,
      payload: { id: 7, firstName: 'mary', status: 'failed', userType: USER_TYPE.DUMMY },
    };
    // The status 'failed' and the kind DUMMY of the payload leave no trace, and 'mary' keeps its
    // small letter, unlike a name that comes with SET_PROFILE_FULFILLED.
    expect(stateAfter(profile, action)).toMatchObject({
      id: '7',
      firstName: 'mary',
      status: REDUX_STATUS.SUCCEEDED,
      userType: USER_TYPE.NONE,
    });
    // The second payload has no id, so the '7' of the first must remain.
    const { id } = stateAfter(profile, action, {
      type: types.SET_PROFILE_MULTIPLE_FIELDS,
      payload: { firstName: 'Ann' },
    });
    expect(id).toBe('7');
  });
});

// 'PossibleCardsIntro' does not count although it contains 'PossibleCards': the whole name has to
// match.
test.each<[string[] | null, boolean]>([
  [['Login', 'OnboardingQuestions', 'PossibleCards'], true],
  [['tabBarScreens'], true],
  [['PossibleCardsIntro', 'Login'], false],
  [[], false],
  [null, false],
])('with the levels %p onboarding is complete: %p', (levels, complete) => {
  // The first action completes the onboarding, so the rows with false also show that completion is
  // worked out anew from the latest levels and does not stick.
  const progress = stateAfter(
    levelsReached,
    { type: types.SET_LEVEL_REACHED, payload: ['PossibleCards'] },
    { type: types.SET_LEVEL_REACHED, payload: levels },
  );
  expect(progress.isOnboardingComplete).toBe(complete);
  // A null list is held as undefined, and `toEqual` tells the two apart at the top level.
  expect(progress.levelsReached).toEqual(levels ?? undefined);
});

// The year before the previous one is out of range and falls back to the default instead of being
// stored.
test.each([
  [APP_CURR_YEAR, APP_CURR_YEAR],
  [APP_PREV_YEAR - 1, APP_DEFAULT_YEAR],
])('choosing the year %p gives %p', (payload, year) => {
  expect(stateAfter(appYear, { type: types.SET_CURRENT_YEAR, payload })).toBe(year);
});

test('a reply of the tax engine or of the expense count replaces only what it names', () => {
  const payload = { [APP_CURR_YEAR]: { std_deductions: 1 } };
  const staticData = stateAfter(taxEngineStaticData, {
    type: types.SET_TAX_ENGINE_STATIC_DATA,
    payload,
  });
  // The reply names the current year only; the previous one keeps its initial empty object.
  expect(staticData).toEqual({ ...payload, [APP_PREV_YEAR]: {} });

  const total_expenses = { [APP_PREV_YEAR]: 3, [APP_CURR_YEAR]: 4 };
  const counts = stateAfter(historicalTransactions, {
    type: types.SET_HISTORICAL_TXNS,
    payload: { total_expenses },
  });
  expect(counts).toMatchObject({ status: REDUX_STATUS.SUCCEEDED, total_expenses });
  // The reply had no `possible_cards`, so the zeros of the initial state are still there.
  expect(counts.possible_cards).toEqual({ [APP_PREV_YEAR]: 0, [APP_CURR_YEAR]: 0 });
});

test('visited screens are held once each', () => {
  const names = ['Home', 'Home', 'Profile'].map((screen_name) => ({ screen_name }));
  const visits = stateAfter(
    userVisitedScreens,
    { type: types.SET_USER_VISITED_SCREEN_DATA, payload: names },
    { type: types.SET_USER_VISITED_SCREEN, payload: { screenName: 'Tips' } },
  );
  // A set iterates in the order of insertion, so the array also proves that the later visit is
  // added at the end.
  expect([...visits.data]).toEqual(['Home', 'Profile', 'Tips']);
});

test('a resume flag changes one year of one flow', () => {
  const on = (type: ResumeActionPopUpAction['type'], year: number) => ({
    type,
    payload: { year, value: true },
  });
  const flags = stateAfter(
    resumeActionPopUp,
    on(types.SET_SHOW_RESUME_QTC_POPUP_VALUE, APP_CURR_YEAR),
    on(types.SET_SHOW_RESUME_EXPORT_POPUP_VALUE, APP_PREV_YEAR),
  );
  // Both years start as false in all four flows. The two actions differ in flow and in year, so a
  // value that spilled over into another flow or year would break the comparison.
  const none = { [APP_PREV_YEAR]: false, [APP_CURR_YEAR]: false };
  expect(flags).toEqual({
    showResumeQTCPopUp: { ...none, [APP_CURR_YEAR]: true },
    showResumeExportPopUp: { ...none, [APP_PREV_YEAR]: true },
    showResumeTaxReportPopUp: none,
    showResumeFileTaxPopUp: none,
  });
});

test('coming back to the app is the first home-screen visit', () => {
  const visit = { type: types.SET_HOME_SCREEN_VISIT } as const;
  const back = { type: types.RESET_HOME_SCREEN_VISIT } as const;
  // Three visits and a return give 1, not 4 and not 0: the reset itself counts as a visit. The
  // next line goes on from there, 1 after the return and 2 after one more visit.
  expect(stateAfter(fileTaxNudge, visit, visit, visit, back).homeScreenVisit.count).toBe(1);
  expect(stateAfter(fileTaxNudge, visit, back, visit).homeScreenVisit.count).toBe(2);
});

test('without an answer the booking page last answered two minutes before the slice began', () => {
  jest.useFakeTimers({ now: new Date('2025-03-05T12:00:00Z') });
  // The second state is created 60,000 ms after the first. A default computed once at loading
  // would make its gap 60,000 ms longer; equal gaps show that the time is taken when the state is
  // created.
  const began = [0, 60_000].map((wait) => {
    jest.advanceTimersByTime(wait);
    return Date.now() - Date.parse(stateAfter(calendlyResponseTime).lastResponse);
  });
  // The real clock returns before the check, so a failure here leaves no fake timers to the tests
  // after it.
  jest.useRealTimers();
  expect(began).toEqual([120_000, 120_000]);
});

test('an answer before sign-up leaves the others alone', () => {
  const { WFH, MEALS, SSN } = TAX_PROFILE_QUESTIONS;
  const start = stateAfter(preSignUpQuestions);
  const answer = (questionId: number, value: string): PreSignUpQuestionsAction => ({
    type: types.SAVE_SINGLE_PRE_SIGNUP_ANSWER_BY_ID,
    payload: { questionId, answer: value },
  });
  const bulk: PreSignUpQuestionsAction = {
    type: types.SAVE_BULK_PRE_SIGNUP_ANSWER,
    payload: { [MEALS]: { answer: 'No' } },
  };
  // Spreading `start` first makes every question that was not answered part of the comparison, so
  // neither the single answers nor the bulk one may drop or alter another entry.
  expect(stateAfter(preSignUpQuestions, answer(WFH, 'Yes'), answer(SSN, 'x'), bulk)).toEqual({
    ...start,
    [WFH]: { answer: 'Yes' },
    [SSN]: { answer: 'x' },
    [MEALS]: { answer: 'No' },
  });
});

// Bucket M is the only row in which the platforms differ; without a bucket both start with INTENT.
test.each([
  [PRE_SIGNUP_BUCKETS.M, 'WORK_TYPE', 'INTENT'],
  [PRE_SIGNUP_BUCKETS.K, 'WORK_TYPE', 'WORK_TYPE'],
  [PRE_SIGNUP_BUCKETS.L, 'INTENT', 'INTENT'],
  [undefined, 'INTENT', 'INTENT'],
] as const)('bucket %p starts with %s on iOS and %s on Android', (bucket, ios, android) => {
  // Sets the platform, runs the thunk with a mocked dispatch and feeds the first action it
  // dispatched to the reducer. The flag has to be set before the thunk runs, as the thunk's choice
  // depends on it.
  const firstQuestion = (isIOS: boolean) => {
    mockDevice.isIOS = isIOS;
    const dispatch = jest.fn();
    setInitialPreSignupQuestion(bucket)(dispatch, jest.fn());
    return stateAfter(initialOnboardingQuestions, dispatch.mock.calls[0][0]).currentQuestionId;
  };
  expect([firstQuestion(true), firstQuestion(false)]).toEqual([
    TAX_PROFILE_QUESTIONS[ios],
    TAX_PROFILE_QUESTIONS[android],
  ]);
});

test('a new web flow shows every screen from its first view and keeps fetched animations', () => {
  const flow = (dynamicScreens?: string[]): DynamicWebFlowAction => ({
    type: types.SET_DYNAMIC_WEB_FLOW,
    payload: { dynamicScreens },
  });
  const actions: DynamicWebFlowAction[] = [
    flow(['one', 'two']),
    { type: types.SET_DYNAMIC_WEB_FLOW_CACHED_FILES, payload: { key: 'a.json', value: { v: 1 } } },
    {
      type: types.UPDATE_DYNAMIC_WEB_FLOW_SCREEN_VIEW,
      payload: { screenName: 'two', viewType: 'thirdView' },
    },
  ];
  // Only 'two' moved on; 'one' still has the view that the flow gave it.
  expect(stateAfter(dynamicWebFlow, ...actions).screenViews).toEqual({
    one: 'firstView',
    two: 'thirdView',
  });
  // The second flow starts 'two' over at 'firstView' and drops 'one', yet the cached file outlives
  // the change of flow.
  expect(stateAfter(dynamicWebFlow, ...actions, flow(['two']))).toMatchObject({
    screenViews: { two: 'firstView' },
    cachedFiles: { 'a.json': { v: 1 } },
  });
  // A flow without a list of screens empties the views instead of keeping the old ones.
  expect(stateAfter(dynamicWebFlow, ...actions, flow()).screenViews).toEqual({});
});
