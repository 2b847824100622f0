import type { RefObject } from 'react';
import type { SharedValue } from 'react-native-reanimated';

/** How the container moves the sheet of a question. */
export type QuestionSheet = {
  snapToIndex: (index: number) => void;
  close: () => void;
  expand: () => void;
  collapse: () => void;
};
export type QuestionSheetRef = RefObject<QuestionSheet | null>;

/** What the question stacks hand to their questions and to the container around them. */
export type OnboardingQuestionFlowValue = {
  currentQuestionId: number;
  getStoredAnswer: (questionId: number) => unknown;
  /** The answer as it stands on the screen. */
  currentLocalAnswer: unknown;
  saveAnswerToLocal: (questionId: number, answer: unknown) => void;
  calculateCategoryCount: (questionId: number, answer: unknown) => void;
  totalDeductionsCount: number;
  getCommonNextQuestion: (questionId: number, answer: unknown, leave: () => void) => unknown;
  getCommonPreviousQuestion: (questionId: number, answer: unknown) => void;
  /** The place of a question in the flow, -1 when the flow does not ask it. */
  getQuestionIndex: (questionId: number) => number;
  getProgressBarQuestionIndex: (questionId: number) => number;
  noOfProgressBars: number;
  isPrimaryButtonDisabled: boolean;
  isOnlyW2: boolean;
  /** One sheet and one sideways offset for each question of the flow. */
  bottomSheetRefs: RefObject<QuestionSheetRef[]>;
  lottieTranslateXRefs: SharedValue<number>[];
  /** From 0 to 1. */
  backGroundGlow: SharedValue<number>;
  showLoader?: boolean;
  showError?: boolean;
  hideError?: () => void;
  hideLoader?: () => void;
  isPostSignUp?: boolean;
  initialRouteNameForStack?: string;
};
