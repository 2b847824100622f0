import type { RouteRegistration } from '@/common/navigation/types';

export const routes: RouteRegistration[] = [
  { name: 'DynamicWebFlow', load: () => import('./DynamicWebFlow') },
  { name: 'SendDeductionToCpa', load: () => import('./SendToCpa') },
  { name: 'FantasticWork', load: () => import('./FantasticWork') },
  { name: 'PostSignUpFantasticWork', load: () => import('./FantasticWork') },
];
