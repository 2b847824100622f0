/*
 * Fetches tax answers and rules into the store and tells the caller whether both are there, or
 * whether to offer a retry.
 */
import { useLayoutEffect } from 'react';
import { REDUX_STATUS } from '@/constants/loadStatus';
import { isTaxProfileLoaded } from '@/store/slices/taxProfile';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { fetchTaxProfileDetails, fetchTaxProfileRulesIfNeeded } from '@/taxProfile/backendActions';

const load = () => {
  void dispatch(fetchTaxProfileRulesIfNeeded());
  const state = getState();
  const isLoading = state.taxProfile.status === REDUX_STATUS.PENDING;
  // A load under way is not started twice, and a retry after failed rules leaves loaded answers
  // alone.
  if (!isLoading && !isTaxProfileLoaded(state, state.appYear)) dispatch(fetchTaxProfileDetails());
};

/** Loads the answers of the selected year and the rules, unless they are there already. */
export const useTaxProfileLoad = () => {
  const appYear = useSelector((state) => state.appYear);
  const hasAnswers = useSelector((state) => isTaxProfileLoaded(state, state.appYear));
  const status = useSelector((state) => state.taxProfile.status);
  const ruleStatus = useSelector((state) => state.taxProfile.ruleStatus);
  // Runs on mount and whenever the selected year changes, before the screen is painted.
  useLayoutEffect(load, [appYear]);
  // A failed fetch of the answers does not count while the year's answers are in the store; failed
  // rules do.
  return {
    isReady: hasAnswers && ruleStatus === REDUX_STATUS.SUCCEEDED,
    hasFailed:
      ruleStatus === REDUX_STATUS.FAILED || (!hasAnswers && status === REDUX_STATUS.FAILED),
    retry: load,
  };
};
