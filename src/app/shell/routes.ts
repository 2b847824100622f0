import { route } from '@/common/navigation/route';

export const routes = { ErrorScreen: route({ screenView: 'ErrorScreen' }) };

export const load = () => import('./screens');
