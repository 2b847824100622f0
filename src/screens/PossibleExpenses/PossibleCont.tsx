import { useEffect, useState } from 'react';
import { CompStatusOverlay2, LoadingOverlay } from '@/common/StatusOverlay';
import { OVERLAY_TYPE, REDUX_STATUS } from '@/constants/classification';
import { fetchPossibleTxns, fetchTransactions } from '@/services/transactions/loads';
import type { RootState } from '@/store/rootState';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { groupingOf } from './data/reviewQueue';
import type { PossibleCardsProps } from './hooks/usePossibleCards';
import { PossibleCards } from './PossibleCards';

const { IDLE, SUCCEEDED, FAILED } = REDUX_STATUS;

/** Lists of an earlier visit count: a reload behind the cards does not take them away. */
const hasBothLists = ({ transactionsData, possibleTxnsData }: RootState) => {
  const { allYearsExpenses, status } = transactionsData;
  const hasExpenses =
    status === SUCCEEDED || Object.values(allYearsExpenses).some((list) => list.length > 0);
  const hasOrder =
    possibleTxnsData.status === SUCCEEDED ||
    Object.values(possibleTxnsData.possibleToShow).some((year) => groupingOf(year));
  return hasExpenses && hasOrder;
};

/** Waits for the expenses and their order, and then leaves the cards on the screen. */
const PossibleCont = (props: PossibleCardsProps) => {
  const expensesStatus = useSelector((state) => state.transactionsData.status);
  const orderStatus = useSelector((state) => state.possibleTxnsData.status);
  const hasLists = useSelector(hasBothLists);
  const [isReady, setIsReady] = useState(hasLists);
  if (hasLists && !isReady) setIsReady(true);

  const load = (status: string) => {
    if (expensesStatus === status) dispatch(fetchTransactions());
    if (orderStatus === status) dispatch(fetchPossibleTxns());
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => load(IDLE), []);

  if (isReady) return <PossibleCards {...props} />;
  const hasFailed = expensesStatus === FAILED || orderStatus === FAILED;
  return hasFailed ? (
    <CompStatusOverlay2
      isVisible
      overlayType={OVERLAY_TYPE.ERROR}
      screen="PossibleCards"
      buttonTitle="Retry"
      onButtonPress={() => load(FAILED)}
    />
  ) : (
    <LoadingOverlay isVisible screen="PossibleCards" />
  );
};

export default PossibleCont;
