/*
 * Tracks the current onboarding question and the number of deduction categories. The reducer
 * stores what its two actions carry, without working anything out. The thunk chooses a starting
 * question from the pre-signup bucket and sets it through the same action as any other jump, so
 * running it midway takes the user back to a start.
 */
import { PRE_SIGNUP_BUCKETS } from '@/constants/buckets';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { isIOS } from '@/platform/device';
import { GO_TO_ONBOARDING_QUESTION_BY_QID, SAVE_DEDUCTION_CATEGORIES_COUNT } from '../actionTypes';
import type { Thunk } from '../storeRef';

export type InitialOnboardingQuestionsState = {
  currentQuestionId: number;
  /** How many deduction categories the answers so far point to. */
  deductionCategoriesCount: number;
};

export const initialState: InitialOnboardingQuestionsState = {
  currentQuestionId: TAX_PROFILE_QUESTIONS.INTENT,
  deductionCategoriesCount: 0,
};

export type InitialOnboardingQuestionsAction =
  | { type: typeof SAVE_DEDUCTION_CATEGORIES_COUNT; payload: number }
  | { type: typeof GO_TO_ONBOARDING_QUESTION_BY_QID; payload: number };

export const initialOnboardingQuestions = (
  state = initialState,
  action: InitialOnboardingQuestionsAction,
): InitialOnboardingQuestionsState => {
  switch (action.type) {
    // The count is a total, not an increment: 3 followed by 5 leaves 5.
    case SAVE_DEDUCTION_CATEGORIES_COUNT:
      return { ...state, deductionCategoriesCount: action.payload };
    case GO_TO_ONBOARDING_QUESTION_BY_QID:
      return { ...state, currentQuestionId: action.payload };
    default:
      return state;
  }
};

/**
 * The id is stored as given; nothing here checks that such a question exists.
 */
export const goToOnboardingQuestionByQID = (
  questionId: number,
): InitialOnboardingQuestionsAction => ({
  type: GO_TO_ONBOARDING_QUESTION_BY_QID,
  payload: questionId,
});

export const saveDeductionCategoriesCount = (count: number): InitialOnboardingQuestionsAction => ({
  type: SAVE_DEDUCTION_CATEGORIES_COUNT,
  payload: count,
});

const firstQuestionOf = (bucket?: number | null) => {
  // Bucket K starts with the work type on every platform, M only on iOS. M elsewhere, any other
  // bucket, null and an absent value all start with the intent.
  const startsWithWorkType =
    bucket === PRE_SIGNUP_BUCKETS.K || (bucket === PRE_SIGNUP_BUCKETS.M && isIOS);
  return startsWithWorkType ? TAX_PROFILE_QUESTIONS.WORK_TYPE : TAX_PROFILE_QUESTIONS.INTENT;
};

export const setInitialPreSignupQuestion =
  (bucket?: number | null): Thunk<void> =>
  (dispatch) => {
    dispatch(goToOnboardingQuestionByQID(firstQuestionOf(bucket)));
  };
