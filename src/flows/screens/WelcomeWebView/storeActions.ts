import {
  SAVE_DEDUCTION_CATEGORIES_COUNT,
  SAVE_SINGLE_PRE_SIGNUP_ANSWER_BY_ID,
} from '@/store/actionTypes';
import { saveDeductionCategoriesCount } from '@/store/slices/initialOnboardingQuestions';
import { initialState } from '@/store/slices/preSignUpQuestions';
import type { Action } from '@/store/storeRef';
import { savePreSignUpAnswerById } from '../../questions/preSignUpAnswers';

const isCount = (value: unknown): value is number => Number.isFinite(value);
const isText = (value: unknown) => typeof value === 'string';

/** In the form in which the question keeps it: one text, or a list of texts. */
const isAnswerTo = (questionId: number, answer: unknown) => {
  if (!Object.hasOwn(initialState, questionId)) return false;
  return Array.isArray(initialState[questionId].answer)
    ? Array.isArray(answer) && answer.every(isText)
    : isText(answer);
};

/** Of all the store's actions the page may cause two, made anew from what they need. */
export const acceptedStoreAction = (asked: {
  type?: unknown;
  payload?: unknown;
}): Action | null => {
  const { type, payload } = asked;
  if (type === SAVE_SINGLE_PRE_SIGNUP_ANSWER_BY_ID) {
    const { questionId, answer } = Object(payload) as Record<string, unknown>;
    if (typeof questionId !== 'number' || !isAnswerTo(questionId, answer)) return null;
    return savePreSignUpAnswerById(questionId, answer);
  }
  if (type === SAVE_DEDUCTION_CATEGORIES_COUNT && isCount(payload))
    return saveDeductionCategoriesCount(payload);
  return null;
};
