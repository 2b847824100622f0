import { REDUX_STATUS } from '@/constants/loadStatus';
import type { RootState } from '@/store/rootState';

const { SUCCEEDED, IDLE } = REDUX_STATUS;

/** The card sequences by tax year. */
export const selectActionCards = ({ actionCenter }: Pick<RootState, 'actionCenter'>) =>
  actionCenter.recommendedActionCardSequence;

/** Cards that are already there count as loaded while newer ones are fetched or fail to come. */
export const getActionCenterSucceededStatus = (
  state: Pick<RootState, 'actionCenter' | 'appYear'>,
): boolean =>
  state.actionCenter.reduxStatus === SUCCEEDED ||
  (selectActionCards(state)[state.appYear]?.length ?? 0) > 0;

export const isTransactionsDataLoadingSucceeded = ({
  transactionsData,
}: Pick<RootState, 'transactionsData'>): boolean => transactionsData.status === SUCCEEDED;

/** Whether all that the home screen shows has arrived. */
export const homeScreenAndItsDependentLoader = (state: RootState): boolean =>
  isTransactionsDataLoadingSucceeded(state) &&
  state.plaidAccountInfo.status === SUCCEEDED &&
  (state.pendingAccountInfo.status === SUCCEEDED || state.pendingAccountInfo.status === IDLE) &&
  state.manageReminder.status === SUCCEEDED &&
  state.sharableStories.status === SUCCEEDED &&
  state.taxProfile.status === SUCCEEDED &&
  getActionCenterSucceededStatus(state);
