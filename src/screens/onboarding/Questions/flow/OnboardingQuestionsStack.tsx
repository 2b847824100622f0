/*
 * Runs the shared question routes, with personal deductions added at the end, on the state from
 * `useInitialOnboardingQuestion`.
 */
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { QuestionStack } from './QuestionStack';
import { QUESTION_ROUTES } from './questionRoutes';
import { useInitialOnboardingQuestion } from './useInitialOnboardingQuestion';
import { QuestionPersonalDeductionsFC } from './wrappers';

/**
 * Built outside the component, so the list stays the same object from render to render.
 */
const ROUTES = [
  ...QUESTION_ROUTES,
  {
    name: APP_ROUTE_NAMES.OnboardingQuestions.QuestionPersonalDeductions,
    component: QuestionPersonalDeductionsFC,
    screenOpen: 'OnboardingQuestionPersonalDeductions',
    isTagged: true,
  },
];

/** What a newcomer is asked before the sign-up. */
export const OnboardingQuestionsStack = () => (
  <QuestionStack value={useInitialOnboardingQuestion()} routes={ROUTES} />
);
