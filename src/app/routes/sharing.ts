/*
 * Lists the routes for app rating, the image reward, sharable stories and referral as plain data,
 * pairing each name with a screen view label. The two can differ: ReferAndEarnInvite carries
 * referral_home_seen, and it is the one entry here that sets isRecorded.
 */
import type { RouteRegistration } from '@/common/navigation/types';

export const sharingRoutes: RouteRegistration[] = [
  { name: 'AppRateAndFeedback', screenView: 'AppRateAndFeedback' },
  { name: 'RateFiveStarThanking', screenView: 'RateFiveStarThanking' },
  { name: 'ImageReward', screenView: 'ImageRewardScreen' },
  { name: 'SharableStories.IntroLanding', screenView: 'SharableStories.IntroLanding' },
  { name: 'SharableStories.StoriesList', screenView: 'SharableStories.StoriesList' },
  { name: 'SharableStories.StoryCameraView', screenView: 'SharableStories.StoryCameraView' },
  {
    name: 'SharableStories.SharableStoryNotificationRedirect',
    screenView: 'SharableStories.SharableStoryNotificationRedirect',
  },
  { name: 'ReferAndEarnInvite', screenView: 'referral_home_seen', isRecorded: true },
  { name: 'ReferAndEarnPossibleComplete', screenView: 'ReferAndEarnPossibleComplete' },
];
