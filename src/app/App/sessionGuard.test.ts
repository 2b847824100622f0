/*
 * Checks when a refused request or a missing token ends the session, and what becomes of unsaved
 * decisions and the chosen year afterwards. The tests sign in through the real login code against
 * a mocked network, have the session refused or end it directly, then read the store and the sent
 * requests. One guard serves them all, and a logout before each test clears the person in the
 * store.
 */
import { REDUX_STATUS } from '@/constants/loadStatus';
import { APP_CURR_YEAR } from '@/constants/years';
import { getInitialStateForMachine } from '@/flows/levels/routing';
import { allowReports } from '@/platform/crashReporting/testing';
import { credentialStore } from '@/platform/credentialStore';
import { signInWithCode } from '@/screens/onboarding/Login/code/data/signInWithCode';
import { logOut } from '@/services/actions/logOut';
import { setProfileMultipleFields } from '@/services/actions/profile';
import { endSession } from '@/services/actions/session';
import { getProfile } from '@/services/api/users';
import { removeAuthToken, setAuthToken } from '@/services/storage/authToken';
import { updateExpense } from '@/services/transactions/changes';
import {
  expenses,
  startAsReturningUser,
  unsavedChanges,
  until,
} from '@/services/transactions/testing';
import { store } from '@/store';
import { getFiledTaxesAnswerForPrevYear } from '@/store/slices/taxProfile';
import { returnToPrevYear } from '@/taxProfile/returnToPrevYear';
import { KNOWN_USER } from '../../../backend/scenarios';
import { endRefusedSessions } from './sessionGuard';
import { endSessionWithoutToken } from './sessionToken';

const { dispatch, getState } = store;
/**
 * Works out from the stored levels and user type which screen the app would open on now.
 */
const opensWith = () => {
  const { levelsReached, profile } = getState();
  return getInitialStateForMachine(6, levelsReached.levelsReached, profile.userType).navigationPath;
};

beforeEach(() => {
  store.dispatch({ type: 'USER_LOGOUT' });
});
// The guard stays for the whole file; void drops the function that would remove it.
beforeAll(() => void endRefusedSessions());

const signInAs = (numberOrEmail: string, createNewUser = false) =>
  signInWithCode({
    setOverlay: () => {},
    send: () => {},
    currentScreenName: 'LandingLogin',
    numberOrEmail,
    otp: '123456',
    onIncorrectOtp: () => {},
    createNewUser,
    userAuthenticatedFrom: 'LANDING_LOGIN',
  });

/** The backend forgets the session while two decisions are on their way. */
const loseSession = async () => {
  const user = await startAsReturningUser();
  await signInAs(KNOWN_USER);
  const [first, second] = expenses();
  // From here every answer is a refusal, until the override is taken away below.
  user.network.answer = async () => Response.json({ detail: 'Sign in first.' }, { status: 401 });
  // Neither change is awaited, so both are under way when the first 401 ends the session.
  void dispatch(updateExpense([first.id], { note: 'first' }));
  void dispatch(updateExpense([second.id], { note: 'second' }));
  await until(() => getState().app.hasSessionEnded);
  expect(getState().profile.id).toBeNull();
  expect(opensWith()).toBe('LandingLogin');
  user.network.answer = undefined;
  // Emptied so that notes counts just what is sent after the loss. The refused attempts would
  // otherwise be counted as deliveries.
  user.sent.length = 0;
  const notes = () =>
    user.sent.filter(({ url }) => url.includes('bulk_partial')).map(({ data }) => data.patch_data);
  // The function is returned rather than a list, as callers poll it while requests go out.
  return notes;
};

test('an ended session opens the login, and its decisions arrive with the next sign-in', async () => {
  allowReports();
  const notes = await loseSession();
  await signInAs(KNOWN_USER);
  // Nobody sends the decisions again by hand; the sign-in itself has to bring both, in their old
  // order.
  await until(() => notes().length === 2);
  expect(notes()).toEqual([{ note: 'first' }, { note: 'second' }]);
});

test('they wait for their person while somebody else signs in, decides and logs out', async () => {
  allowReports();
  const notes = await loseSession();
  await signInAs('new@velmor.test', true);
  void dispatch(updateExpense([1], { note: 'of somebody else' }));
  // One request means that just the newcomer's own change went out, and the two waiting ones were
  // not sent under the wrong account.
  await until(() => notes().length === 1);
  await logOut();
  // Logging out the second person must not wipe what the first one has left.
  expect((await unsavedChanges()).map(({ patch }) => patch.note)).toEqual(['first', 'second']);
  await signInAs(KNOWN_USER);
  await until(() => notes().length === 3);
  // Three requests in all: the first is the newcomer's, so slice(1) leaves the two that waited.
  expect(notes().slice(1)).toEqual([{ note: 'first' }, { note: 'second' }]);
});

test('who only looked at a filed year when the session ended works on this year again', async () => {
  allowReports();
  await startAsReturningUser();
  await signInAs(KNOWN_USER);
  expect(await dispatch(returnToPrevYear())).toBe(true);
  // Ends the session without a refused request, since this test is about the year and not the
  // guard.
  dispatch(endSession());
  await signInAs(KNOWN_USER);
  // The sign-in does not wait for the tax profile, and the answer about the filed year is read
  // from it.
  await until(() => getState().taxProfile.status === REDUX_STATUS.SUCCEEDED);
  expect(getFiledTaxesAnswerForPrevYear(getState())).toBe(true);
  expect(getState().appYear).toBe(APP_CURR_YEAR);
});

test('a late answer to an older session ends nothing', async () => {
  const user = await startAsReturningUser();
  dispatch(setProfileMultipleFields({ id: 7 }));
  user.network.answer = async () => {
    // The stored token changes before the 401 arrives, so it differs from the one the request was
    // sent with and the guard leaves the new session alone.
    await setAuthToken('token-of-the-next-session');
    return Response.json({}, { status: 401 });
  };
  // The guard passes the error on after its check, so the caller still has to catch it.
  await getProfile().catch(() => undefined);
  expect(getState().profile.id).toBe('7');
});

test('a token that is gone ends the session; one that cannot be read now does not', async () => {
  await setAuthToken('token-of-the-user');
  dispatch(setProfileMultipleFields({ id: 7 }));
  // A single failed read: a locked store does not prove that the token is gone, so the person
  // stays signed in. The second call reads normally, finds none and ends the session.
  jest.spyOn(credentialStore, 'get').mockRejectedValueOnce(new Error('locked'));
  await endSessionWithoutToken();
  expect(getState().profile.id).toBe('7');
  removeAuthToken();
  await endSessionWithoutToken();
  expect(getState().profile.id).toBeNull();
  expect(opensWith()).toBe('LandingLogin');
});
