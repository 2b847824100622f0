import { APP_PREV_YEAR } from '@/constants/years';
import { setCurrentYear } from '@/services/actions/session';
import { beginYearLook } from '@/services/actions/yearLook';
import { notifyError } from '@/services/notices';
import { fetchPossibleTxns, fetchTransactions } from '@/services/transactions/loads';
import { SET_RECOMMENDED_ACTIONS_CARD_SEQUENCE } from '@/store/actionTypes';
import type { Thunk } from '@/store/storeRef';
import { reloadTaxProfileOfYear } from './backendActions';

/** A filed year has hardly any, and the home would say that all is done. */
const forgetActionCards = (): Thunk<void> => (dispatch, getState) => {
  const { recommendedActionCardSequence, loadedYears } = getState().actionCenter;
  dispatch({
    type: SET_RECOMMENDED_ACTIONS_CARD_SEQUENCE,
    payload: {
      recommendedActionCardSequence,
      loadedYears: loadedYears.filter((year) => year !== APP_PREV_YEAR),
    },
  });
};

/**
 * Selects last year although its return counts as filed, which may be a mistake. False means that it
 * failed, and that they have been told, or that they have called it off meanwhile.
 */
export const returnToPrevYear =
  (isWanted = () => true): Thunk<Promise<boolean>> =>
  async (dispatch) => {
    const select = async () => {
      // What our accountants have filed stays filed: then this only looks back at that year.
      await dispatch(reloadTaxProfileOfYear(APP_PREV_YEAR));
      if (!isWanted()) return false;
      dispatch(forgetActionCards());
      dispatch(setCurrentYear(APP_PREV_YEAR));
      return true;
    };
    try {
      // As long as the return counts as filed, the app goes back to this year by itself.
      if (!(await dispatch(beginYearLook(select)))) return false;
    } catch {
      if (isWanted()) notifyError('The year could not be switched. Please try again.');
      return false;
    }
    // The expenses of a filed year were left out so far.
    dispatch(fetchTransactions());
    dispatch(fetchPossibleTxns());
    return true;
  };
