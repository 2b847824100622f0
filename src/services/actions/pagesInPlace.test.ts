/*
 * Checks that an HTML page arriving in place of JSON is treated as a failure by the profile load
 * and the reached levels. Each test first fills the store with good data, then swaps the replies
 * and compares the store with what it held before.
 */
import { httpClient } from '@/services/api/http';
import { postLevel } from '@/services/api/levels';
import { answerRequests } from '@/services/api/testing';
import { startSession } from '@/services/testing';
import { store } from '@/store';

import { setLevelReached } from './bookkeeping';
import { restoreLevelsReached } from './levelsNavigation';
import { fetchProfile } from './profile';

const { dispatch, getState } = store;

// A network with a sign-in page of its own answers everything with it.
const answerWithPage = () =>
  answerRequests(() => ({ data: '<!doctype html><title>Sign in to this network</title>' }));

test('a page in place of the profile is a failed load that changes nothing', async () => {
  await startSession();
  await dispatch(fetchProfile());
  const { profile } = getState();
  expect(profile.status).toBe('succeeded');
  answerWithPage();
  await dispatch(fetchProfile());
  // Built from the earlier profile, so a change to any field but the status fails the test.
  expect(getState().profile).toEqual({ ...profile, status: 'failed' });
});

test('a page in place of the reached levels leaves the known ones, and keeps a new one to be sent', async () => {
  await startSession();
  const { adapter } = httpClient.defaults;
  dispatch(setLevelReached(['EnterName']));
  const { levelsReached } = getState();
  const restore = () => restoreLevelsReached((levels) => dispatch(setLevelReached(levels)));
  answerWithPage();
  await expect(postLevel('FetchingExpenses')).rejects.toThrow();
  expect(await restore()).toBeNull();
  // Compares identity: even an equal copy put into the store would fail.
  expect(getState().levelsReached).toBe(levelsReached);

  // Brings back the replies from before the page; the level refused above must now turn up.
  httpClient.defaults.adapter = adapter;
  expect(await restore()).toContain('FetchingExpenses');
});
