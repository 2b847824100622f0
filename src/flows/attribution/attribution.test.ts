/*
 * Checks how a user's source and campaign are settled, by dispatching the thunks to the app's
 * shared store and then reading both the state and the calls recorded for analytics. Because the
 * store outlives a single test, a logout before each one clears what the last one left. The
 * affiliate test also follows the request that is sent for the first level.
 */
import { expectReports } from '@/platform/crashReporting/testing';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { answerRequests } from '@/services/api/testing';
import { setAuthToken } from '@/services/storage/authToken';
import { store } from '@/store';
import { selectChannelId } from '@/store/selectors/deeplinkInfo';
import {
  setDeeplinkInfo,
  setDeeplinkInfoPostLogin,
  shouldSwitchBucketForGigmoorAffiliates,
} from '.';

const { dispatch, getState } = store;
const logOut = () => dispatch({ type: 'USER_LOGOUT' });
const trafficSources = () =>
  recordedCalls('webengage')
    .filter(({ args }) => args[0] === 'TrafficSource')
    .map(({ args }) => args[1]);

// The logout comes first so that whatever it records is forgotten as well.
beforeEach(() => {
  logOut();
  forgetRecordedCalls();
});

test('the first link wins until the login, whose channel replaces source and campaign', () => {
  const link = { path: 'QTC', mediaSource: 'R', campaign: '7' };
  dispatch(setDeeplinkInfo(link));
  dispatch(setDeeplinkInfo({ mediaSource: 'late' }));
  expect(selectChannelId(getState())).toBe('R:7');
  // Splitting gives 'a', 'b' and 'c'. The third part is dropped, and `path` survives because the
  // login payload has no such key.
  dispatch(setDeeplinkInfoPostLogin({ channelId: 'a:b:c' }));
  expect(getState().deeplinkInfo).toMatchObject({ path: 'QTC', mediaSource: 'a', campaign: 'b' });
  // A null channel clears both values instead of keeping 'a' and 'b', and the empty source is
  // still sent to analytics.
  dispatch(setDeeplinkInfoPostLogin({ channelId: null }));
  expect(selectChannelId(getState())).toBe(':');
  expect(trafficSources()).toEqual(['R', 'a', '']);
});

test('a signed-in user keeps the traffic properties of before', () => {
  dispatch(setDeeplinkInfo({ mediaSource: 'ads' }, true));
  expect(getState().deeplinkInfo.mediaSource).toBe('ads');
  expect(trafficSources()).toEqual([]);
});

test('an affiliate user starts in the flow of the affiliate, until onboarding is complete', async () => {
  expectReports('GigmoorAffiliateWithNoLevel');
  await setAuthToken('token-of-the-user');
  const sent = answerRequests(() => ({}));
  expect(shouldSwitchBucketForGigmoorAffiliates()).toBe(false);

  dispatch(setDeeplinkInfoPostLogin({ channelId: 'gigmoor:gigmoor' }));
  expect(shouldSwitchBucketForGigmoorAffiliates()).toBe(true);
  expect(getState()).toMatchObject({
    levelsReached: { levelsReached: ['EnterName'] },
    bucketInfo: { connectStatementBucketId: 10 },
  });
  expect(getState().lastRestartedMachineTime).toBeGreaterThan(0);
  // The switch does not wait for its request, so the test yields until one has been recorded.
  while (sent.length === 0) await new Promise(setImmediate);
  expect(sent[0].data).toEqual({ level: 'EnterName', allow_duplicate: false });

  dispatch({ type: 'SET_LEVEL_REACHED', payload: ['tabBarScreens'] });
  expect(shouldSwitchBucketForGigmoorAffiliates()).toBe(false);
});
