import { REDUX_STATUS } from '@/constants/loadStatus';
import { getItemizedStatus, isYearSummedUp } from '@/store/slices/transactionsData';
import type { Thunk } from '@/store/storeRef';
import { fetchItemizedData } from './loads';

const { PENDING, SUCCEEDED } = REDUX_STATUS;

/**
 * For screens that show the selected year's deductions: asks for them when a change has outdated them,
 * when the last request failed, or when the year has none yet. Never rejects.
 */
export const fetchItemizedDataIfOutdated =
  (): Thunk<Promise<void>> => async (dispatch, getState) => {
    const { appYear, transactionsData } = getState();
    const status = getItemizedStatus(getState());
    const isCurrent = status === SUCCEEDED || status === PENDING;
    if (isCurrent && isYearSummedUp(transactionsData, appYear)) return;
    await dispatch(fetchItemizedData({ appYear }));
  };
