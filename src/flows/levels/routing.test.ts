/*
 * Checks at which level a returning user goes on and where the machine starts, for several kinds
 * of user, buckets and reached levels.
 */
import { expectReports } from '@/platform/crashReporting/testing';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { persistor, store } from '@/store';
import { SET_PRE_LOGIN_LEVEL, SET_PRE_SIGNUP_BUCKET_ID } from '@/store/actionTypes';
import { getInitialRouteName, getInitialStateForMachine } from './routing';

beforeAll(() => persistor.restored);
beforeEach(forgetRecordedCalls);

// The order in which levels were reached does not decide: in the third row EmailSent wins although
// EnterName came after it, and the unknown last level is passed over.
test.each([
  [['EnterName', 'PostSignUpQuestions', 'ConnectStatementsIntro'], 'ConnectStatementsIntro'],
  [['EnterName', 'ConnectStatementsIntro', 'EmailSent'], 'EmailSent'],
  [['EmailSent', 'EnterName', 'Unheard'], 'EmailSent'],
  [['ConnectStatementsIntro', 'ExpenseGlimpse'], 'ClassificationComplete'],
  [[], 'EnterName'],
])('after the levels %j a returning user goes on at %s', (levelsReached, expected) => {
  expect(getInitialRouteName({ levelsReached, isUserLoggedIn: true })).toBe(expected);
});

test.each([
  ['none', 12, ['Welcome', 'Login'], '', 'Login'],
  ['none', 13, ['Welcome', 'Login'], '', 'Welcome'],
  ['dummy', 6, ['OnboardingQuestions'], ['EnterName'], 'OnboardingQuestions'],
  ['none', 6, [], '', 'Welcome'],
  ['none', 3, ['Login'], '', 'Welcome'],
  ['real', 6, ['Login'], '', 'LandingLogin'],
  ['real', 6, [], ['EnterName', 'tabBarScreens'], 'tabBarScreens'],
  ['real', 6, [], ['Unheard'], 'Welcome'],
  ['real', 3, [], ['Unheard'], 'EnterName'],
] as const)('a "%s" user in bucket %i, levels %j and %j, starts at %s', (...row) => {
  expectReports('getInitialStateForMachine1');
  const [userType, bucketId, preLoginLevels, levelsReached, expected] = row;
  // The bucket has to be in the store as well as in the argument, because the fallback to the
  // welcome screen reads it from there.
  store.dispatch({ type: SET_PRE_SIGNUP_BUCKET_ID, bucketId });
  store.dispatch({ type: SET_PRE_LOGIN_LEVEL, payload: [...preLoginLevels] });
  expect(getInitialStateForMachine(bucketId, levelsReached, userType)).toEqual({
    machineState: expected,
    navigationPath: expected,
  });
  // Only the last row, a real user in a bucket without a welcome screen and with an unknown level,
  // finds no start; it is reported and sent to EnterName.
  const reports = recordedCalls().filter(({ operation }) => operation === 'captureException');
  expect(reports).toHaveLength(expected === 'EnterName' ? 1 : 0);
});
