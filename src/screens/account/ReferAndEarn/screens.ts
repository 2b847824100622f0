/*
 * Ties the two referral route names to their components, with ScreensOf checking the object
 * against the routes.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { ReferAndEarnInvite } from './ReferAndEarnInvite';
import { ReferAndEarnPossibleComplete } from './ReferAndEarnPossibleComplete';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = {
  ReferAndEarnInvite,
  ReferAndEarnPossibleComplete,
};
