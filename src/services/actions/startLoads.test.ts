/*
 * Runs two loaders against the real store with prepared replies, to check how many requests they
 * send and what the store keeps after a failure. Both tests share one store, so state set in the
 * first is still there in the second.
 */
import { expectReports } from '@/platform/crashReporting/testing';
import { answerRequests } from '@/services/api/testing';
import { setAuthToken } from '@/services/storage/authToken';
import { store } from '@/store';
import { SET_PRE_LOGIN_LEVEL } from '@/store/actionTypes';
import { fetchPendingAccountInfo } from './pendingAccounts';
import { fetchAllProfessionsIfNeeded } from './professions';

const { dispatch, getState } = store;

test('the professions are loaded once, and again only after a failure', async () => {
  expectReports('fetchAllProfessionsError');
  // Who has just signed in may not have the list yet either.
  dispatch({ type: SET_PRE_LOGIN_LEVEL, payload: ['Welcome', 'Login'] });
  // The reply function reads this variable at each request, so assigning it later changes the next
  // reply. This first value has no `professions`, which makes the load end as failed.
  let data: unknown = { wrong: true };
  const sent = answerRequests(() => ({ data }));
  await dispatch(fetchAllProfessionsIfNeeded());
  expect(getState().professions).toEqual({ allProfessions: [], status: 'failed' });

  data = { professions: [{ title: 'Baker' }] };
  // Two calls at once must share one request: the second finds the first still running.
  await Promise.all([
    dispatch(fetchAllProfessionsIfNeeded()),
    dispatch(fetchAllProfessionsIfNeeded()),
  ]);
  await dispatch(fetchAllProfessionsIfNeeded());
  expect(getState().professions.allProfessions).toEqual([{ title: 'Baker' }]);
  // One request for the failed load and one for the three calls after it.
  expect(sent).toHaveLength(2);
});

test('pending accounts stay known when a later load fails', async () => {
  expectReports('fetchPendingAccountInfo_failed');
  await setAuthToken('token-of-the-user');
  answerRequests(() => ({ data: { new_accounts: [{ id: 1 }] } }));
  await dispatch(fetchPendingAccountInfo());
  expect(getState().pendingAccountInfo.status).toBe('succeeded');
  answerRequests(() => ({ status: 500 }));
  await dispatch(fetchPendingAccountInfo());
  expect(getState().pendingAccountInfo).toMatchObject({
    status: 'failed',
    new_accounts: [{ id: 1 }],
  });
});
