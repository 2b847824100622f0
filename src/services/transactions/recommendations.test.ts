/*
 * Checks that a reply for a year that is no longer selected is not kept, and that the list of the
 * selected year is fetched instead.
 */
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { setCurrentYear } from '@/services/actions/session';
import { startSession } from '@/services/testing';
import { dispatch, getState } from '@/store/storeRef';
import { fetchRecommendations } from './recommendations';

const first = () => getState().transactionsData.recommendationsData.recommendations?.[0];

test('a list of another year than the selected one makes way for the right one', async () => {
  const { hold, release, settled } = await startSession({ scenario: 'returning' });
  dispatch(setCurrentYear(APP_CURR_YEAR));
  await dispatch(fetchRecommendations());
  const wanted = first();
  dispatch(setCurrentYear(APP_PREV_YEAR));
  // Holding the reply leaves time to select the other year while the request is under way.
  hold('get_recommendations');
  const asked = dispatch(fetchRecommendations(true));
  await settled();
  dispatch(setCurrentYear(APP_CURR_YEAR));
  release();
  // The first call resolves only after the second request it made itself, so the right list is
  // already stored here.
  expect(await asked).toBe(true);
  expect(wanted).toBeDefined();
  expect(first()).toEqual(wanted);
});
