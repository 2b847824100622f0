/*
 * Tracks which tax question the onboarding shows and whether all of them are answered. The two are
 * independent: moving to a question does not touch the flag, and setting the flag does not move
 * the question. The action creators feed the reducer, and a thunk chooses the opening question.
 */
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import {
  GO_TO_TAX_INFO_QUESTION_BY_QID,
  MARK_ALL_TAX_INFO_QUESTIONS_ANSWERED,
} from '../actionTypes';
import type { Thunk } from '../storeRef';

export type TaxInfoRTOnboardingQuestionsState = {
  currentQuestionId: number;
  areAllTaxInfoQuestionsAnswered: boolean;
};

export const initialState: TaxInfoRTOnboardingQuestionsState = {
  currentQuestionId: TAX_PROFILE_QUESTIONS.FREELANCE_TIME,
  areAllTaxInfoQuestionsAnswered: false,
};

export type TaxInfoRTOnboardingQuestionsAction =
  | { type: typeof GO_TO_TAX_INFO_QUESTION_BY_QID; payload: number }
  | { type: typeof MARK_ALL_TAX_INFO_QUESTIONS_ANSWERED };

export const taxInfoRTOnboardingQuestions = (
  state = initialState,
  action: TaxInfoRTOnboardingQuestionsAction,
): TaxInfoRTOnboardingQuestionsState => {
  switch (action.type) {
    case GO_TO_TAX_INFO_QUESTION_BY_QID:
      return { ...state, currentQuestionId: action.payload };
    case MARK_ALL_TAX_INFO_QUESTIONS_ANSWERED:
      // No action here sets the flag back to false.
      return { ...state, areAllTaxInfoQuestionsAnswered: true };
    default:
      return state;
  }
};

export const goToTaxInfoQuestionByQID = (
  questionId: number,
): TaxInfoRTOnboardingQuestionsAction => ({
  type: GO_TO_TAX_INFO_QUESTION_BY_QID,
  payload: questionId,
});

export const markAllTaxInfoQuestionsAnswered = (): TaxInfoRTOnboardingQuestionsAction => ({
  type: MARK_ALL_TAX_INFO_QUESTIONS_ANSWERED,
});

/** The introduction screen comes first in every variant of the flow after linking. */
export const setInitialPostPlaidQuestion =
  (_bucket?: number | null): Thunk<void> =>
  (dispatch) => {
    // The bucket argument is not read. Until this is dispatched, the current question is
    // FREELANCE_TIME from the initial state, so it has to run before the questions are shown after
    // linking.
    dispatch(goToTaxInfoQuestionByQID(TAX_PROFILE_QUESTIONS.MEANWHILE_INTRO_SCREEN));
  };
