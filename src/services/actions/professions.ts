/*
 * Fetches the list of professions once and keeps it in the store, checking the shape of the reply
 * before using it. The store's status and list together decide whether a request goes out.
 */
import { REDUX_STATUS, type ReduxStatus } from '@/constants/loadStatus';
import type { ProfessionEntry } from '@/contract/records/professions';
import { captureSentryException } from '@/services/analytics/sinks';
import { getProfessions } from '@/services/api/external';
import { ADD_ALL_PROFESSIONS, SET_PROFESSIONS_LOADING_STATE } from '@/store/actionTypes';
import type { Action, Thunk } from '@/store/storeRef';

/**
 * Checks the container only: a null or missing list is refused, while the entries themselves are
 * taken as they come.
 */
const hasProfessions = (data: unknown): data is { professions: ProfessionEntry[] } =>
  typeof data === 'object' &&
  data !== null &&
  'professions' in data &&
  Array.isArray(data.professions);

export const addAllProfessions = (payload: ProfessionEntry[]): Action => ({
  type: ADD_ALL_PROFESSIONS,
  payload,
});

const setStatus = (payload: ReduxStatus): Action => ({
  type: SET_PROFESSIONS_LOADING_STATE,
  payload,
});

export const fetchAllProfessionsIfNeeded =
  (): Thunk<Promise<void>> => async (dispatch, getState) => {
    const { professions } = getState();
    // Looks at the list and not at success, so an empty list is asked for again, as is one that
    // failed to load.
    const isNeeded =
      professions.status !== REDUX_STATUS.PENDING && professions.allProfessions.length === 0;
    if (!isNeeded) return;
    dispatch(setStatus(REDUX_STATUS.PENDING));
    try {
      const { data } = await getProfessions();
      // Thrown inside the try, so a malformed reply ends like a failed request: status failed and
      // a report.
      if (!hasProfessions(data)) throw new Error('Invalid response data');
      dispatch(addAllProfessions(data.professions));
    } catch (error) {
      dispatch(setStatus(REDUX_STATUS.FAILED));
      captureSentryException(error, 'fetchAllProfessionsError');
    }
  };
