import { useCallback, useEffect, useRef, useState } from 'react';
import { fetchExtensionIfNeeded } from '@/services/actions/filingExtension';
import { fetchReferralLinkIfNeeded } from '@/services/actions/referralLink';
import { isChangeOpen } from '@/services/transactions/changeJournal';
import { allChangesAnswered } from '@/services/transactions/saveTurns';
import { useCpaReport } from '@/shared/hooks/cpaReport';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { fetchRecommendedActionCards } from '../data/actionCards';
import { fetchCpaCenterCount, fetchUnreadCpaAnswers } from '../data/cpaCounts';
import { homeActions } from '../data/homeActions';
import { loadMissingSources, retryFailedSources } from '../data/readiness';
import { useTaxYear } from './useTaxYear';

/** Counts and dates leave the network to what the screen waits for. */
const LATER_MS = 3000;

const loadAtMount = () => {
  dispatch(fetchReferralLinkIfNeeded());
  homeActions.setHomeScreenVisit();
  homeActions.fetchPlaidAccountInfo();
  homeActions.fetchCPACallScheduleIfNeeded();
  homeActions.fetchPlaidLinkTokenIfNeeded();
  homeActions.fetchMissingExpensesIfNeeded();
};

/** Cards that count what waits for the person are asked for again when the last decisions are saved. */
const loadCards = () => {
  const load = () => dispatch(fetchRecommendedActionCards());
  let isLeft = false;
  const loaded = load();
  if (isChangeOpen())
    void Promise.all([loaded, allChangesAnswered()]).then(() => {
      if (!isLeft) void load();
    });
  return () => {
    isLeft = true;
  };
};

/** Loads what the home shows; gives the number of CPA questions that wait for the user. */
export const useHomeLoads = (isFocused: boolean, appYear: number): number => {
  const [cpaCount, setCpaCount] = useState(0);
  const timers = useRef(new Set<ReturnType<typeof setTimeout>>());
  const yearSeen = useRef(appYear);
  const isOnline = useSelector((state) => state.internetStatus.isAvailable);

  const loadCpaCounts = useCallback(async (year: number) => {
    void dispatch(fetchUnreadCpaAnswers(year));
    const count = await dispatch(fetchCpaCenterCount(year));
    // An answer for a year that is no longer selected would stand under the wrong year.
    if (count !== undefined && year === getState().appYear) setCpaCount(count);
  }, []);

  useEffect(loadAtMount, []);
  useCpaReport(isFocused);
  useTaxYear(isFocused);

  useEffect(() => {
    if (!isFocused) return;
    homeActions.setHomeScreenVisit();
    // Other screens outdate the transactions, for instance when an account goes.
    dispatch(loadMissingSources());
    const stopCards = loadCards();
    const timer = setTimeout(() => {
      timers.current.delete(timer);
      void loadCpaCounts(getState().appYear);
      void dispatch(fetchExtensionIfNeeded());
    }, LATER_MS);
    timers.current.add(timer);
    return stopCards;
  }, [isFocused, loadCpaCounts]);

  useEffect(() => {
    if (isFocused && isOnline) dispatch(retryFailedSources());
  }, [isFocused, isOnline]);

  useEffect(() => {
    if (yearSeen.current === appYear) return;
    yearSeen.current = appYear;
    setCpaCount(0);
    homeActions.setUnreadCPAQueriesCount(0);
    homeActions.fetchRecommendations(true);
    // What was done in one year may have been a card of the other one too.
    void dispatch(fetchRecommendedActionCards());
    void loadCpaCounts(appYear);
  }, [appYear, loadCpaCounts]);

  useEffect(() => {
    const pending = timers.current;
    return () => pending.forEach(clearTimeout);
  }, []);

  return cpaCount;
};
