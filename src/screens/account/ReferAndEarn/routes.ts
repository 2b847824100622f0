/*
 * Declares the two referral routes, which take no params, and imports their screens on demand.
 */
import { route } from '@/kit/navigation/route';

export const routes = {
  ReferAndEarnInvite: route({ screenView: 'referral_home_seen', isRecorded: true }),
  ReferAndEarnPossibleComplete: route({ screenView: 'ReferAndEarnPossibleComplete' }),
};

export const load = () => import('./screens');
