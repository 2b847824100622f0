import type { RouteRegistration } from '@/common/navigation/types';

export const appShellRoutes: RouteRegistration[] = [
  { name: 'ComingSoon', screenView: 'ComingSoon' },
  { name: 'ErrorScreen', screenView: 'ErrorScreen' },
];
