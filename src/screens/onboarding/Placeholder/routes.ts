/*
 * Declares the placeholder's route; its screen is imported only on `load`.
 */
import { route } from '@/kit/navigation/route';

export const routes = { ComingSoon: route({ screenView: 'ComingSoon' }) };

export const load = () => import('./screens');
