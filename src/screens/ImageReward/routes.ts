/*
 * Declares the picture reward's route and loads its screens on demand.
 */
import { route } from '@/common/navigation/route';

export const routes = { ImageReward: route({ screenView: 'ImageRewardScreen' }) };

export const load = () => import('./screens');
