import { route } from '@/common/navigation/route';
import type { RouteSettings } from '@/common/navigation/types';

/** A route whose screen is still to come, with what people read there until then. */
const soon = <Params extends object | undefined = undefined>(
  promise: string,
  settings?: RouteSettings<Params>,
) => route<Params>({ ...settings, promise });

/**
 * Every route that has no screen yet. Whoever builds one moves its line into the `routes.ts` of the
 * feature, with `route` in the place of `soon`. Who opens one with parameters names them here.
 */
export const planned = {
  // Accountants

  // Sharing
  'SharableStories.IntroLanding': soon<{ entryPoint?: string } | undefined>(
    'Stories about your savings will wait for you here.',
    { screenView: 'SharableStories.IntroLanding' },
  ),
  'SharableStories.StoriesList': soon('Your stories will be listed here.', {
    screenView: 'SharableStories.StoriesList',
  }),
  'SharableStories.StoryCameraView': soon('You will take a picture for your story here.', {
    screenView: 'SharableStories.StoryCameraView',
  }),
  'SharableStories.SharableStoryNotificationRedirect': soon(
    'Your newest story will wait for you here.',
    { screenView: 'SharableStories.SharableStoryNotificationRedirect' },
  ),
};
