/*
 * Collects answers given before sign-up, by question id, either one at a time or as a set. Both
 * actions merge into the stored answers, so questions they do not mention keep theirs. There is no
 * status and no action that clears the answers.
 */
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { SAVE_BULK_PRE_SIGNUP_ANSWER, SAVE_SINGLE_PRE_SIGNUP_ANSWER_BY_ID } from '../actionTypes';

export type PreSignUpAnswer = { answer?: unknown };
/** Answers by tax-profile question id. */
export type PreSignUpQuestionsState = Record<number, PreSignUpAnswer>;

/** Its ids are also those refilled from the tax profile after login. */
export const initialState: PreSignUpQuestionsState = {
  [TAX_PROFILE_QUESTIONS.INTENT]: { answer: [] },
  [TAX_PROFILE_QUESTIONS.WORK_TYPE]: { answer: [] },
  [TAX_PROFILE_QUESTIONS.WFH]: { answer: '' },
  [TAX_PROFILE_QUESTIONS.TRAVEL]: { answer: [] },
  [TAX_PROFILE_QUESTIONS.MEALS]: { answer: '' },
  [TAX_PROFILE_QUESTIONS.PERSONAL_DEDUCTIONS]: { answer: [] },
  [TAX_PROFILE_QUESTIONS.PROFESSION]: { answer: [] },
  [TAX_PROFILE_QUESTIONS.ANNUAL_INCOME_RANGE]: { answer: '' },
};

export type PreSignUpQuestionsAction =
  | {
      type: typeof SAVE_SINGLE_PRE_SIGNUP_ANSWER_BY_ID;
      payload: { questionId: number } & PreSignUpAnswer;
    }
  | { type: typeof SAVE_BULK_PRE_SIGNUP_ANSWER; payload: PreSignUpQuestionsState };

export const preSignUpQuestions = (
  state = initialState,
  action: PreSignUpQuestionsAction,
): PreSignUpQuestionsState => {
  switch (action.type) {
    case SAVE_SINGLE_PRE_SIGNUP_ANSWER_BY_ID: {
      const { questionId, answer } = action.payload;
      // The old entry is spread first so that other fields it may hold survive; an id without an
      // entry gets a new one.
      return { ...state, [questionId]: { ...state[questionId], answer } };
    }
    case SAVE_BULK_PRE_SIGNUP_ANSWER:
      // The merge goes one level deep: an entry in the payload replaces the stored entry whole,
      // and list answers are not joined.
      return { ...state, ...action.payload };
    default:
      return state;
  }
};
