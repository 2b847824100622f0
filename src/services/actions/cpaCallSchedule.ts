/*
 * Asks the backend about a CPA call and stores the result. A request is made only while the store
 * holds exactly false, so a stored true ends the asking.
 */
import { getCalendlyEventDetails } from '@/services/api/cpa';
import { SET_IS_CPA_CALL_SCHEDULE } from '@/store/actionTypes';
import type { Action, Thunk } from '@/store/storeRef';

export const setCPACallSchedule = (response: boolean): Action => ({
  type: SET_IS_CPA_CALL_SCHEDULE,
  payload: { response },
});

const loadSchedule = (): Thunk<Promise<void>> => async (dispatch) => {
  try {
    const { data } = await getCalendlyEventDetails();
    // An empty list stores false; a first entry that is not scheduled leaves the store unchanged.
    if (data.length === 0) dispatch(setCPACallSchedule(false));
    else if (data[0]?.is_scheduled === true) dispatch(setCPACallSchedule(true));
  } catch {
    // What is known stays, and the next call asks again.
  }
};

export const fetchCPACallScheduleIfNeeded =
  (): Thunk<Promise<void> | undefined> => (dispatch, getState) =>
    getState().fileTaxNudge.isCPACallScheduled === false ? dispatch(loadSchedule()) : undefined;
