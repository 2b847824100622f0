/*
 * Dispatches recommendations to the real store with image preloading mocked, and checks which
 * addresses are requested and that a failed preload is reported without keeping the data out of
 * the state.
 */
import { expectReports } from '@/platform/crashReporting/testing';
import { preloadImages } from '@/platform/images';
import { type Action, dispatch, getState } from './storeRef';
import '.';

jest.mock('@/platform/images', () => ({ preloadImages: jest.fn(async () => true) }));
const preload = jest.mocked(preloadImages);
beforeEach(() => preload.mockClear());

/**
 * The second card has an empty address, which must not reach the preloader.
 */
const LINK_LATER: Action = {
  type: 'LINK_LATER_RECOMMENDATIONS_RECEIVED',
  recommendationsData: {
    recommendations: ['https://x.test/3.png', ''].map((illustration_url, id) => ({
      id,
      illustration_url,
      type: 'missing_category',
      can_show: true,
      card_content: { l1: 'Most freelancers claim', l2: 'Phone', l3: 'and save about' },
      remove_options: [],
    })),
  },
};

const recommended = (illustration_url: string): Action => ({
  type: 'RECOMMENDATIONS_RECEIVED',
  recommendationsData: {
    count: 1,
    recommendations: [{ id: 1, bucket: 'NORMAL', can_show: true, illustration_url }],
  },
});

test('pictures of recommendations load as these arrive, and hold nothing up when they fail', async () => {
  dispatch(LINK_LATER);
  expect(preload.mock.calls).toEqual([[['https://x.test/3.png']]]);
  dispatch(recommended(''));
  expect(preload).toHaveBeenCalledTimes(1);

  expectReports('CatCacheError');
  preload.mockRejectedValueOnce(new Error('no cache'));
  // The preload rejects, yet the recommendation must be in the state right after this dispatch.
  dispatch(recommended('a'));
  expect(preload).toHaveBeenLastCalledWith(['a']);
  expect(getState().transactionsData.topFiveRecommendations.size).toBe(1);
  // Gives the rejection handler its turn, so the report is made before the test ends.
  await Promise.resolve();
});
