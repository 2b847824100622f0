import { commonNavigationScreenOptions } from '@/common/navigation/options';
import { route } from '@/common/navigation/route';
import type { RouteSettings } from '@/common/navigation/types';
import type { ReviewFormParams, SetUpParams } from '@/screens/ManageReminder/routes';

/** A route whose screen is still to come, with what people read there until then. */
const soon = <Params extends object | undefined = undefined>(
  promise: string,
  settings?: RouteSettings<Params>,
) => route<Params>({ ...settings, promise });

const options = commonNavigationScreenOptions;

/**
 * Every route that has no screen yet. Whoever builds one moves its line into the `routes.ts` of the
 * feature, with `route` in the place of `soon`. Who opens one with parameters names them here.
 */
export const planned = {
  // Accountants

  // Reminders
  'velmor.ManageReminder.ExpenseHabitForm': soon<SetUpParams>(
    'You will choose how often to be reminded of your expenses here.',
    { screenView: 'ReminderFrequency', options },
  ),
  'velmor.ManageReminder.ReviewDeductionForm': soon<ReviewFormParams>(
    'You will choose when to review your deductions here.',
    { screenView: 'ReminderDetails', options },
  ),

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
