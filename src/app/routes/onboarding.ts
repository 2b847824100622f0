import type { RouteRegistration } from '@/common/navigation/types';

export const onboardingRoutes: RouteRegistration[] = [
  { name: 'DynamicWebFlow', screenView: 'DynamicWebFlow' },
  { name: 'SendDeductionToCpa', screenView: 'SendDeductionToCpa' },
  { name: 'FantasticWork', screenView: 'FantasticWork', recordingTag: 'FantasticWork' },
  {
    name: 'PostSignUpFantasticWork',
    screenView: 'FantasticWork',
    recordingTag: 'FantasticWork',
    initialParams: { isPostSignUp: true },
  },
];
