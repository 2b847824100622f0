/*
 * Registers three question flows by route name. Each is imported inside a function, so its module
 * is loaded on demand and not together with this list.
 */
import type { RouteRegistration } from '@/common/navigation/types';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';

const { OnboardingQuestions, PostSignUpQuestions, TaxInfoQuestions } = APP_ROUTE_NAMES.Levels;

/** The flows that ask a newcomer. */
export const routes: RouteRegistration[] = [
  { name: OnboardingQuestions, load: () => import('./flow/OnboardingQuestionsStack') },
  { name: PostSignUpQuestions, load: () => import('./flow/PostSignUpQuestionsStack') },
  { name: TaxInfoQuestions, load: () => import('./flow/taxInfo/TaxInfoQuestionsStack') },
];
