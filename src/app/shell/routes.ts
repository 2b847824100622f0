/*
 * Declares the error route and loads its screen on demand.
 */
import { route } from '@/kit/navigation/route';

export const routes = { ErrorScreen: route({ screenView: 'ErrorScreen' }) };

export const load = () => import('./screens');
