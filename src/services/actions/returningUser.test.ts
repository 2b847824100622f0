/*
 * Runs one new user through sign-in, profile load, time zone, reached levels, logout and a second
 * sign-in against the real backend code in memory. The steps depend on each other and share one
 * server, which is how the second session can find what the first one sent.
 */
import { postLevel } from '@/services/api/levels';
import { answerRequests, talkTo } from '@/services/api/testing';
import { sendOtp, sessionTokenOf, verifyOtp } from '@/services/api/users';
import { setAuthToken } from '@/services/storage/authToken';
import { persistor, store } from '@/store';

import { createServer } from '../../../backend/server';

import { restoreLevelsReached } from './levelsNavigation';
import { fetchProfile, setUserTimezoneNameIfNeeded } from './profile';
import { logoutUserAndSetInitialValues } from './session';

const { dispatch, getState } = store;

test('a new user signs in, gets a profile, and finds the reached levels after signing in again', async () => {
  // Waits for the saved state, so it cannot arrive in the middle of the steps below.
  await persistor.restored;
  const server = createServer({ scenario: 'new-user' });
  const signIn = async () => {
    talkTo(server);
    await sendOtp({ to: 'new@velmor.test', new_user: true });
    const reply = await verifyOtp({ to: 'new@velmor.test', otp: '123456', new_user: true });
    await setAuthToken(sessionTokenOf(reply));
  };

  await signIn();
  await dispatch(fetchProfile());
  expect(getState().profile).toMatchObject({ email: 'new@velmor.test', status: 'succeeded' });
  dispatch(setUserTimezoneNameIfNeeded());
  // The thunk returns no promise to wait for, so the loop yields until the reply has reached the
  // store.
  while (getState().profile.timeZoneName === null) await new Promise(setImmediate);
  expect(getState().profile.timeZoneName).toBe('America/Los_Angeles');

  await postLevel('EnterName');
  // Makes the next level fail to send. Its rejection is swallowed, and the restore after the
  // server is back must still list it.
  answerRequests(() => ({ status: 503 }));
  await postLevel('ConnectStatementsIntro', true).catch(() => undefined);
  talkTo(server);
  expect(await restoreLevelsReached(() => undefined)).toEqual([
    'EnterName',
    'ConnectStatementsIntro',
  ]);

  dispatch(logoutUserAndSetInitialValues());
  await signIn();
  // The callback ignores the levels, so the returned list is what counts, not the store.
  expect(await restoreLevelsReached(() => undefined)).toEqual([
    'EnterName',
    'ConnectStatementsIntro',
  ]);
});
