/*
 * Builds the store actions that write answers given before sign-up, either one at a time or in
 * bulk from a tax profile that is already known.
 */
import { APP_CURR_YEAR, APP_PREV_YEAR, type AppYearMap } from '@/constants/years';
import {
  SAVE_BULK_PRE_SIGNUP_ANSWER,
  SAVE_SINGLE_PRE_SIGNUP_ANSWER_BY_ID,
} from '@/store/actionTypes';
import { initialState } from '@/store/slices/preSignUpQuestions';
import type { TaxProfileAnswerMap } from '@/store/slices/taxProfile';
import type { Action, Thunk } from '@/store/storeRef';

export const savePreSignUpAnswerById = (questionId: number, answer: unknown): Action => ({
  type: SAVE_SINGLE_PRE_SIGNUP_ANSWER_BY_ID,
  payload: { questionId, answer },
});

/** Who has filed last year's return answers for this year. */
export const fillPreSignUpAnswersFromTaxProfile =
  (
    detailsByYear: AppYearMap<TaxProfileAnswerMap>,
    isPreviousYearFiled: boolean,
  ): Thunk<Promise<void>> =>
  async (dispatch) => {
    // A filed last year selects the current year's answers; a year without an entry counts as
    // having no answers.
    const details = detailsByYear[isPreviousYearFiled ? APP_CURR_YEAR : APP_PREV_YEAR] ?? {};
    // Keeps only the ids that the slice starts out with, so other profile answers, such as the
    // SSN, never reach it.
    const asked = Object.entries(details).filter(([id]) => Object.hasOwn(initialState, id));
    dispatch({ type: SAVE_BULK_PRE_SIGNUP_ANSWER, payload: Object.fromEntries(asked) });
  };
