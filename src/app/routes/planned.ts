import { route } from '@/common/navigation/route';
import type { RouteSettings } from '@/common/navigation/types';
import type { StoryCameraParams } from '@/screens/SharableStories/routes';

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
  'SharableStories.StoryCameraView': soon<StoryCameraParams>(
    'You will take a picture for your story here.',
    {
      screenView: 'SharableStories.StoryCameraView',
    },
  ),
};
