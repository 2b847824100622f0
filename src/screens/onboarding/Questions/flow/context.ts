import { createContext, useContext } from 'react';
import type { OnboardingQuestionFlowValue } from './types';

/** Filled by the question stacks, so every question in them has a value. */
export const OnboardingQuestionsContext = createContext<OnboardingQuestionFlowValue>(
  undefined as unknown as OnboardingQuestionFlowValue,
);

export const useQuestionFlowValue = () => useContext(OnboardingQuestionsContext);
