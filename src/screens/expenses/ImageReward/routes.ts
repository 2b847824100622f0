/*
 * Declares the reward route and loads its screen on demand.
 */
import { route } from '@/kit/navigation/route';

export const routes = { ImageReward: route({ screenView: 'ImageRewardScreen' }) };

export const load = () => import('./screens');
