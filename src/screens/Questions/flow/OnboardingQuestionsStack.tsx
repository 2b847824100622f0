import { QuestionStack } from './QuestionStack';
import { QUESTION_ROUTES } from './questionRoutes';
import { useInitialOnboardingQuestion } from './useInitialOnboardingQuestion';

/** What a newcomer is asked before the sign-up. */
export const OnboardingQuestionsStack = () => (
  <QuestionStack value={useInitialOnboardingQuestion()} routes={QUESTION_ROUTES} />
);

export default OnboardingQuestionsStack;
