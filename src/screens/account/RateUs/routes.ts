/*
 * Declares the two rating screens, both of which can be opened without params, and imports their
 * components when load is called.
 */
import { route } from '@/kit/navigation/route';
import type { RatingsFlow } from './data/flows';

export const routes = {
  AppRateAndFeedback: route<{ flowType?: RatingsFlow; withBack?: boolean } | undefined>({
    screenView: 'AppRateAndFeedback',
  }),
  RateFiveStarThanking: route<{ flowType?: RatingsFlow } | undefined>({
    screenView: 'RateFiveStarThanking',
  }),
};

export const load = () => import('./screens');
