import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { APP_PREV_YEAR } from '@/constants/years';
import { setCurrentYear } from '@/services/actions/session';
import { notifyError } from '@/services/notices';
import { fetchPossibleTxns, fetchTransactions } from '@/services/transactions/loads';
import type { Thunk } from '@/store/storeRef';
import { saveTaxProfileQuestion } from './backendActions';

const takeBackFiledAnswer = saveTaxProfileQuestion({
  questionId: TAX_PROFILE_QUESTIONS.FILED_TAXES,
  answer: false,
  appYear: APP_PREV_YEAR,
});

/**
 * Selects last year for those whose return of that year counts as filed by mistake. False means that
 * it failed, and that they have been told.
 */
export const returnToPrevYear = (): Thunk<Promise<boolean>> => async (dispatch) => {
  try {
    // As long as the return counts as filed, the app goes back to this year by itself.
    await dispatch(takeBackFiledAnswer);
  } catch {
    notifyError('The year could not be switched. Please try again.');
    return false;
  }
  dispatch(setCurrentYear(APP_PREV_YEAR));
  // The expenses of a filed year were left out so far.
  dispatch(fetchTransactions());
  dispatch(fetchPossibleTxns());
  return true;
};
