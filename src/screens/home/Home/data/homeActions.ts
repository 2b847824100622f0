/*
 * Binds action creators and thunks to the store's dispatch, so that the home can start its loads
 * with plain function calls. The refresh of the tax profile percentage is passed on as it is,
 * without the wrapper.
 */
import { setHomeScreenVisit } from '@/services/actions/bookkeeping';
import { fetchCPACallScheduleIfNeeded } from '@/services/actions/cpaCallSchedule';
import { setUnreadCPAQueriesCount } from '@/services/actions/cpaQuestions';
import { fetchPlaidLinkTokenIfNeeded } from '@/services/actions/linkToken';
import { fetchMissingExpensesIfNeeded } from '@/services/actions/missingExpenses';
import { fetchRecommendations } from '@/services/transactions/recommendations';
import { type Action, dispatch, type Thunk } from '@/store/storeRef';
import { refreshTaxProfileCompletePercentage } from '@/taxProfile/completion';
import { refreshAccounts } from './readiness';

/**
 * Keeps the argument types of the creator but drops the result, even a promise, so callers can
 * neither wait for a load nor learn that it failed; those who must should dispatch the thunk
 * themselves.
 */
const dispatching =
  <Args extends unknown[]>(create: (...args: Args) => Action | Thunk<unknown>) =>
  (...args: Args): void => {
    void dispatch(create(...args));
  };

export const homeActions = {
  fetchRecommendations: dispatching(fetchRecommendations),
  fetchPlaidAccountInfo: dispatching(refreshAccounts),
  fetchCPACallScheduleIfNeeded: dispatching(fetchCPACallScheduleIfNeeded),
  fetchPlaidLinkTokenIfNeeded: dispatching(fetchPlaidLinkTokenIfNeeded),
  setHomeScreenVisit: dispatching(setHomeScreenVisit),
  fetchMissingExpensesIfNeeded: dispatching(fetchMissingExpensesIfNeeded),
  setUnreadCPAQueriesCount: dispatching(setUnreadCPAQueriesCount),
  fetchTaxProfileCompletePercentage: refreshTaxProfileCompletePercentage,
};
