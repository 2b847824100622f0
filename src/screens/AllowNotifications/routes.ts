import type { RouteRegistration } from '@/common/navigation/types';

export const routes: RouteRegistration[] = [
  { name: 'AllowNotifications', load: () => import('./AllowNotifications') },
];
