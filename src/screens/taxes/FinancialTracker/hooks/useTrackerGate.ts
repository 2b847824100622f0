import { useEffect, useRef, useState } from 'react';
import { BREAKDOWN_CLASSIFICATION_STATUS } from '@/constants/classification';
import { REDUX_STATUS } from '@/constants/loadStatus';
import {
  useIsFinancialTrackerSetupDone,
  useIsUserUsingIncomeFeature,
} from '@/shared/hooks/financialTracker';
import type { RootState } from '@/store/rootState';
import { getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { isOutOfDate } from '../data/outdated';

const { POSSIBLE, POSSIBLE_INCOME } = BREAKDOWN_CLASSIFICATION_STATUS;
const OPEN = { isSetup: false, isOutdated: false, isClosed: false };
const NONE = { total: 0, count: 0 };

/** Right after a switch, the totals are still those of the other year. */
const getOwnSummary = ({ txnsTotalSummary, appYear }: RootState) => {
  const [summary] = txnsTotalSummary.data;
  return summary?.year === appYear ? summary : undefined;
};

/** What still waits for a decision. Totals decide, not counts. */
const usePending = () => {
  const breakdown = useSelector((state) => getOwnSummary(state)?.breakdown);
  const expenses = breakdown?.[POSSIBLE] ?? NONE;
  const deposits = breakdown?.[POSSIBLE_INCOME] ?? NONE;
  return {
    expenseAmount: expenses.total,
    incomeAmount: deposits.total,
    count: expenses.count + deposits.count,
    hasPending: expenses.total !== 0 || deposits.total !== 0,
  };
};

/** Which page the tracker shows: its figures, or first what should be done for them. */
export const useTrackerGate = (showThreeStepsJourney: boolean, isFocused: boolean) => {
  const pending = usePending();
  const isSetupDone = useIsFinancialTrackerSetupDone();
  const isUsingIncome = useIsUserUsingIncomeFeature();
  // Until the visits are known, everybody would look like a newcomer.
  const areVisitsKnown = useSelector(
    ({ userVisitedScreens }) => userVisitedScreens.status === REDUX_STATUS.SUCCEEDED,
  );
  const isSetupPending = areVisitsKnown && !isSetupDone && pending.hasPending;

  // Decided once for each visit of the tracker.
  const [gate, setGate] = useState(() => {
    const changedAt = getOwnSummary(getState())?.last_user_modification_time;
    const isOutdated = isOutOfDate(changedAt, new Date());
    const isSetup = showThreeStepsJourney || (isSetupPending && !isUsingIncome);
    return { isSetup, isOutdated, isClosed: isSetupPending || isOutdated || isSetup };
  });
  const { isSetup, isOutdated, isClosed } = gate;

  const hasArrived = useRef(false);
  useEffect(() => {
    if (!isFocused) return;
    // Whoever asks for the steps sees them, at least at first.
    if (hasArrived.current && isSetup && isUsingIncome) setGate(OPEN);
    hasArrived.current = true;
  }, [isFocused, isSetup, isUsingIncome]);

  return {
    pending,
    isSetupDone,
    isSetupPending,
    isOutdated,
    page: isClosed ? (isSetup ? 'setup' : 'outdated') : 'tracker',
    dismiss: () => setGate(OPEN),
    close: () => setGate((before) => ({ ...before, isClosed: true })),
  } as const;
};
