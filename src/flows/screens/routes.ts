import type { RouteRegistration } from '@/common/navigation/types';

const fantasticWork = {
  load: () => import('./FantasticWork'),
  screenView: 'FantasticWork',
  recordingTag: 'FantasticWork',
};

export const routes: RouteRegistration[] = [
  {
    name: 'DynamicWebFlow',
    load: () => import('./DynamicWebFlow'),
    screenView: 'DynamicWebFlow',
  },
  {
    name: 'SendDeductionToCpa',
    load: () => import('./SendToCpa'),
    screenView: 'SendDeductionToCpa',
  },
  { name: 'FantasticWork', ...fantasticWork },
  { name: 'PostSignUpFantasticWork', ...fantasticWork, initialParams: { isPostSignUp: true } },
];
