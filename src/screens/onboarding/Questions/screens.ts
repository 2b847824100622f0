import type { ScreensOf } from '@/kit/navigation/types';
import OnboardingQuestions from './flow/OnboardingQuestionsStack';
import PostSignUpQuestions from './flow/PostSignUpQuestionsStack';
import TaxInfoQuestions from './flow/taxInfo/TaxInfoQuestionsStack';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = {
  OnboardingQuestions,
  PostSignUpQuestions,
  TaxInfoQuestions,
};
