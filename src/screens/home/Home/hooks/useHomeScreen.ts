/*
 * Collects what the home shows from the store into one object and times how long that data takes
 * to arrive. The selector reads the expenses of several years out of one map, counts them and adds
 * the figures of other slices. useWhileFocused runs it for the screen, and its loadingCompleted
 * then drives the timing effect.
 */
import { useEffect, useRef } from 'react';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import type { TransactionRecord } from '@/contract/records/transactions';
import { useWhileFocused } from '@/kit/hooks/useWhileFocused';
import { startSentryTransaction } from '@/services/analytics/sinks';
import { oncePer } from '@/services/transactions/memo';
import type { RootState } from '@/store/rootState';
import { homeScreenAndItsDependentLoader } from '@/store/selectors/home';
import { getFiledTaxesAnswerForPrevYear } from '@/store/slices/taxProfile';
import { countPossible, getHomeExpenseStats } from '../data/expenseStats';
import { getUniqueProblematicBanks } from '../data/problematicBanks';

/**
 * A year without expenses gets this one shared array. A literal [] in the selector would be a new
 * reference on each run, which a comparison by identity takes for a change.
 */
const NONE: TransactionRecord[] = [];

/**
 * Wrapped once at module level, so that what oncePer remembers outlasts a single run of the
 * selector.
 */
const problematicBanksOf = oncePer((accounts: LinkedAccount[]) =>
  getUniqueProblematicBanks(accounts),
);

const selectHomeFigures = (state: RootState) => {
  const { appYear, transactionsData } = state;
  const expensesOf = (year: number) => transactionsData.allYearsExpenses[year] ?? NONE;
  return {
    appYear,
    countPrevYear: countPossible(expensesOf(APP_PREV_YEAR)),
    countCurrYear: countPossible(expensesOf(APP_CURR_YEAR)),
    expenseStats: getHomeExpenseStats(expensesOf(appYear)),
    loadingCompleted: homeScreenAndItsDependentLoader(state),
    prevYearFiled: getFiledTaxesAnswerForPrevYear(state),
    numberOfUnreadCPAqueries: state.cpaQueriesData.newCPAUnreadQueries,
    uniqueProblematicBanks: problematicBanksOf(state.plaidAccountInfo.plaidAccounts),
  };
};

export type HomeFigures = ReturnType<typeof selectHomeFigures>;

/** Measures how long the home takes until all its data is there, once in each mount. */
const useLoadTiming = (isLoaded: boolean) => {
  const transaction = useRef<ReturnType<typeof startSentryTransaction>>(undefined);
  const hasFinished = useRef(false);
  useEffect(() => {
    // The ref keeps the first transaction across re-runs of the effect. If the data is there at
    // mount, it starts and finishes in the same run.
    transaction.current ??= startSentryTransaction('HomeScreenLoad');
    // Loading may go from true to false and back to true; hasFinished lets just the first true
    // finish the transaction.
    if (!isLoaded || hasFinished.current) return;
    hasFinished.current = true;
    transaction.current.finish();
  }, [isLoaded]);
};

/** The home screen's window on the store; the same object as long as nothing in it has changed. */
export const useHomeScreen = (isFocused = true) => {
  const figures = useWhileFocused(selectHomeFigures, isFocused);
  useLoadTiming(figures.loadingCompleted);
  return figures;
};
