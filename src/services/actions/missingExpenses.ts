/*
 * Loads the reply about missing expenses into the store through three thunks that build on each
 * other: one decides whether a load is needed, one announces it as pending, and one sends the
 * request. A failure ends in the store and in Sentry rather than in a rejection, so callers may
 * drop the promise.
 */
import { getNonSensitiveErrStringForLogging } from '@/constants/helpers/errors';
import { REDUX_STATUS } from '@/constants/loadStatus';
import { captureSentryException } from '@/services/analytics/sinks';
import { getMissingExpenses } from '@/services/api/accounts';
import {
  SET_MISSING_EXPENSES_ELLIGIBLE_FOR_INTERVENTION,
  SET_MISSING_EXPENSES_FAILED,
  SET_MISSING_EXPENSES_FULFILLED,
  SET_MISSING_EXPENSES_PENDING,
} from '@/store/actionTypes';
import type { Action, Thunk } from '@/store/storeRef';

/** Leaves the status as it is until the answer, so that no screen shows a loader. */
export const fetchMissingExpensesWithoutLoader = (): Thunk<Promise<void>> => async (dispatch) => {
  try {
    const { eligible_for_intervention, accounts, upload_status } = (await getMissingExpenses())
      .data;
    // Picked field by field, so anything else in the reply stays out of the store.
    const payload = { eligible_for_intervention, accounts, upload_status };
    dispatch({ type: SET_MISSING_EXPENSES_FULFILLED, payload });
  } catch (error) {
    const e = getNonSensitiveErrStringForLogging(error);
    captureSentryException(error, 'fetchMissingExpensesError', { e });
    dispatch({ type: SET_MISSING_EXPENSES_FAILED });
  }
};

export const fetchMissingExpenses = (): Thunk<Promise<void>> => (dispatch) => {
  // Goes out before the request starts, so the loader variant differs from the silent one in this
  // step alone.
  dispatch({ type: SET_MISSING_EXPENSES_PENDING });
  return dispatch(fetchMissingExpensesWithoutLoader());
};

export const fetchMissingExpensesIfNeeded = (): Thunk<void> => (dispatch, getState) => {
  const { status } = getState().missingExpenses;
  // Any status but these two leads to a request, so a load that ended as failed is tried again at
  // the next call.
  if (status !== REDUX_STATUS.PENDING && status !== REDUX_STATUS.SUCCEEDED)
    void dispatch(fetchMissingExpenses());
};

/** The gap is ignored: nobody is asked about it again. */
export const setMissingExpensesElligibleForInterventionToFalse = (): Action => ({
  type: SET_MISSING_EXPENSES_ELLIGIBLE_FOR_INTERVENTION,
});
