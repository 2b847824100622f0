/*
 * Builds the actions for pending and uploaded statements and loads the uploaded ones from the
 * server. A load sets the status, remembers the stored list, waits for the reply and stores it
 * only if the list has not changed meanwhile and the reply brings news. Onboarding starts a load
 * through the conditional variant, while a silent load leaves the status alone.
 */
import { getNonSensitiveErrStringForLogging } from '@/constants/helpers/errors';
import { REDUX_STATUS, type ReduxStatus } from '@/constants/loadStatus';
import type { PendingStatementRow, UploadedStatement } from '@/contract/records/statements';
import { logDebugEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { getAllStatements } from '@/services/api/statements';
import {
  ADD_PENDING_STATEMENT,
  ADD_STATEMENT,
  DELETE_PENDING_STATEMENT,
  DELETE_STATEMENT,
  EDIT_PENDING_STATEMENT,
  ONBOARD_STATEMENTS,
  SET_STATEMENTS,
  SUBMIT_STATEMENTS,
  UPDATE_UPLOAD_STATEMENTS_REDUX_STATUS,
} from '@/store/actionTypes';
import type { Action, Thunk } from '@/store/storeRef';

export const addPendingStatement = (payload: PendingStatementRow): Action => ({
  type: ADD_PENDING_STATEMENT,
  payload,
});
/**
 * Changes only the fields given. Pending rows are addressed by a text id, uploaded statements by a
 * number.
 */
export const editPendingStatement = (
  id: string,
  pendingStatement: Partial<PendingStatementRow>,
): Action => ({ type: EDIT_PENDING_STATEMENT, payload: { id, pendingStatement } });
export const deletePendingStatement = (id: string): Action => ({
  type: DELETE_PENDING_STATEMENT,
  payload: id,
});
export const setStatements = (payload: UploadedStatement[]): Action => ({
  type: SET_STATEMENTS,
  payload,
});
export const addStatement = (payload: UploadedStatement): Action => ({
  type: ADD_STATEMENT,
  payload,
});
export const deleteStatement = (id: number): Action => ({ type: DELETE_STATEMENT, payload: id });
export const submitStatements = (ids: number[]): Action => ({
  type: SUBMIT_STATEMENTS,
  payload: ids,
});
export const onboardStatements = (ids: number[]): Action => ({
  type: ONBOARD_STATEMENTS,
  payload: ids,
});
export const updateUploadStatementsReduxStatus = (payload: ReduxStatus): Action => ({
  type: UPDATE_UPLOAD_STATEMENTS_REDUX_STATUS,
  payload,
});

/**
 * Only id, status and error code count as news; a change in another field alone does not replace
 * the stored list. An undefined, null or empty error code all mean "none", so a reply that merely
 * spells it differently is no news.
 */
const isSameStatement = (one: UploadedStatement, other: UploadedStatement | undefined) =>
  one.id === other?.id &&
  one.status === other.status &&
  (one.error_code || null) === (other.error_code || null);

/** The upload screen asks every few seconds: a reply without news must not redraw it. */
const areSameStatements = (stored: UploadedStatement[], incoming: UploadedStatement[]) =>
  stored.length === incoming.length &&
  stored.every((statement, index) => isSameStatement(statement, incoming[index]));

export const fetchAllUploadedStatements =
  (isSilent = false): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // A silent load changes no status, not even on failure, but its errors are still logged and
    // reported.
    const setStatus = (status: ReduxStatus) => {
      if (!isSilent) dispatch(updateUploadStatementsReduxStatus(status));
    };
    setStatus(REDUX_STATUS.PENDING);
    // Keeps the array itself, not a copy. The check after the reply compares references, so it
    // relies on the reducer putting a new array in place for each change.
    const before = getState().uploadStatements.statements;
    try {
      const { data } = await getAllStatements();
      // Read again, because the store may have moved on during the wait. Rows are compared by
      // position, so the same statements in another order are stored as a new list.
      const { statements } = getState().uploadStatements;
      // What was uploaded or deleted while the reply was on its way is newer than it.
      if (statements === before && !areSameStatements(statements, data))
        dispatch(setStatements(data));
      // Also reached when the reply was dropped or brought no news: the request itself went well.
      setStatus(REDUX_STATUS.SUCCEEDED);
    } catch (error) {
      setStatus(REDUX_STATUS.FAILED);
      logDebugEvent({
        short_desc: 'FailedToFetchUploadedStatements',
        extraParams: { error: getNonSensitiveErrStringForLogging(error) },
      });
      captureSentryException(error, 'FailedToFetchUploadedStatements');
    }
  };

/**
 * Loads only during onboarding, once the upload step has been reached. While `levelsReached` is
 * missing, nothing is requested.
 */
export const fetchAllUploadedStatementsIfNeeded = (): Thunk<void> => (dispatch, getState) => {
  const { levelsReached, isOnboardingComplete } = getState().levelsReached;
  if (levelsReached?.includes('UploadStatements') && !isOnboardingComplete)
    void dispatch(fetchAllUploadedStatements());
};
