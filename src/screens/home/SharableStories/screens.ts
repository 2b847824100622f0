/*
 * Maps the route names of the stories to the components that draw them. The type is derived from
 * routes, so the keys must match the names declared there, and load imports this module only when
 * it is called.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { StoryCameraView } from './camera/StoryCameraView';
import { IntroLanding } from './IntroLanding';
import type { routes } from './routes';
import { SharableStoryNotificationRedirect } from './SharableStoryNotificationRedirect';
import { StoriesList } from './StoriesList';

export const screens: ScreensOf<typeof routes> = {
  'SharableStories.IntroLanding': IntroLanding,
  'SharableStories.StoriesList': StoriesList,
  'SharableStories.StoryCameraView': StoryCameraView,
  'SharableStories.SharableStoryNotificationRedirect': SharableStoryNotificationRedirect,
};
