/*
 * Tests the session thunks and the profile thunks against the real store with canned network
 * replies. They cover what a logout clears and keeps, how late replies and token writes behave
 * around it, when a profile counts as fresh, the rollback of a phone number, and the choice of
 * year.
 */
import { PRE_SIGNUP_BUCKETS } from '@/constants/buckets';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { expectReports } from '@/platform/crashReporting/testing';
import { answerRequests } from '@/services/api/testing';
import { getAuthToken, setAuthToken } from '@/services/storage/authToken';
import { persistor, store } from '@/store';
import { setPreSignupBucketId } from '@/store/buckets/setters';
import { savePersistedData } from '@/store/slices/persistedUserData';
import { backendAndReduxSetPhoneNumber, fetchProfile, fetchProfileIfNeeded } from './profile';
import { logoutUserAndSetInitialValues, setCurrentYear } from './session';

const { dispatch, getState } = store;

beforeEach(async () => {
  await persistor.restored;
  await setAuthToken('token-of-the-user');
});
// Only one test fakes the timers, but the reset has to happen even when that test fails.
afterEach(() => jest.useRealTimers());

test('a logout ends the session but keeps what belongs to the device', async () => {
  answerRequests(() => ({ data: { id: 7, email: 'ada@example.com' } }));
  await dispatch(fetchProfile());
  dispatch(setPreSignupBucketId(PRE_SIGNUP_BUCKETS.K));
  dispatch(savePersistedData('isAppFirstOpened', true));
  dispatch(savePersistedData('referralLink', 'https://example.com/r'));
  expect(getState().profile).toMatchObject({ id: '7', userType: 'real' });

  // Started but not awaited, so the logout happens while the request is on its way.
  const late = dispatch(fetchProfile());
  dispatch(logoutUserAndSetInitialValues());
  // Without this wait the checks could run before the late reply had its chance to fill the
  // profile again.
  await late;

  // The first-opened flag is among those the logout writes back; the referral link is not, so it
  // falls to its initial value.
  expect(getState()).toMatchObject({
    profile: { id: null, email: null, userType: 'none' },
    bucketInfo: { preSignupBucketId: PRE_SIGNUP_BUCKETS.K },
    initialOnboardingQuestions: { currentQuestionId: TAX_PROFILE_QUESTIONS.WORK_TYPE },
    taxInfoRTOnboardingQuestions: {
      currentQuestionId: TAX_PROFILE_QUESTIONS.MEANWHILE_INTRO_SCREEN,
    },
    app: { appInForegroundAtleastOnce: true },
    persistedUserData: { isAppFirstOpened: true, referralLink: '' },
  });
  expect(await getAuthToken()).toBeNull();
});

test('a token stored right after a logout stays', async () => {
  // The logout starts removing the token without waiting for it, so the removal must not overtake
  // the write that follows.
  dispatch(logoutUserAndSetInitialValues());
  await setAuthToken('token-of-the-next-user');
  expect(await getAuthToken()).toBe('token-of-the-next-user');
});

// The count includes the first load: 1 means that the stored profile was still fresh, 2 that it
// was fetched again. The first and last rows sit on either side of the six-hour limit.
test.each([
  [21_600, 1],
  // The clock was set back since.
  [-86_400, 2],
  [21_601, 2],
])('%i seconds after the last load the profile was asked for %i times', async (age, calls) => {
  // The real nextTick stays, since a faked one would hold back its callbacks until the test
  // advanced them.
  jest.useFakeTimers({ now: new Date('2025-03-01T12:00:00Z'), doNotFake: ['nextTick'] });
  const sent = answerRequests(() => ({ data: { id: 7 } }));
  await dispatch(fetchProfile());
  // Moves the clock only; no timer fires through it.
  jest.setSystemTime(Date.now() + age * 1000);
  await dispatch(fetchProfileIfNeeded());
  expect(sent).toHaveLength(calls);
});

test('a phone number that the backend refuses is taken back', async () => {
  // Refuses just the update with this number, so the load before it still succeeds.
  answerRequests(({ method, data }) =>
    method === 'PATCH' && data.phone_number === '123'
      ? { status: 400 }
      : { data: { id: 7, phone_number: '2025550123' } },
  );
  await dispatch(fetchProfile());
  const saving = dispatch(backendAndReduxSetPhoneNumber('123'));
  // Checked before the reply is awaited: the new number shows at once.
  expect(getState().profile.phoneNumber).toBe('123');
  await expect(saving).rejects.toMatchObject({ response: { status: 400 } });
  expect(getState().profile.phoneNumber).toBe('2025550123');
});

test('only a supported year is selected', () => {
  expectReports('YEAR_NOT_SUPPORTED');
  // Passed as a string on purpose; the thunk converts it, and the store must hold the number.
  dispatch(setCurrentYear(String(APP_CURR_YEAR)));
  expect(getState().appYear).toBe(APP_CURR_YEAR);
  // The thunk reports an unsupported year but dispatches it all the same, so this checks that the
  // store turns it down.
  dispatch(setCurrentYear(APP_PREV_YEAR - 1));
  expect(getState().appYear).toBe(APP_CURR_YEAR);
});
