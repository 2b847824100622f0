/*
 * Maps each question route to its stack; the type ties the keys to the route table, which is
 * imported as a type only.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { OnboardingQuestionsStack as OnboardingQuestions } from './flow/OnboardingQuestionsStack';
import { PostSignUpQuestionsStack as PostSignUpQuestions } from './flow/PostSignUpQuestionsStack';
import { TaxInfoQuestionsStack as TaxInfoQuestions } from './flow/taxInfo/TaxInfoQuestionsStack';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = {
  OnboardingQuestions,
  PostSignUpQuestions,
  TaxInfoQuestions,
};
