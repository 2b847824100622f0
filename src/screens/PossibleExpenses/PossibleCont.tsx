/*
 * Stands before the review cards until both the expenses and their order are in the store. On
 * opening it requests the lists that are still idle, shows a loader meanwhile, and offers a retry
 * when a request has failed. Once the cards have been shown, the statuses no longer matter to what
 * is drawn.
 */
import { useEffect, useState } from 'react';
import { CompStatusOverlay2, LoadingOverlay } from '@/common/StatusOverlay';
import { OVERLAY_TYPE, REDUX_STATUS } from '@/constants/classification';
import { fetchPossibleTxns, fetchTransactions } from '@/services/transactions/loads';
import { haveTransactionsArrived } from '@/services/transactions/selectors';
import type { RootState } from '@/store/rootState';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { groupingOf } from './data/reviewQueue';
import type { PossibleCardsProps } from './hooks/usePossibleCards';
import { PossibleCards } from './PossibleCards';

const { IDLE, SUCCEEDED, FAILED } = REDUX_STATUS;

/** An order of an earlier visit counts: a reload behind the cards does not take it away. */
const hasBothLists = (state: RootState) => {
  const { status, possibleToShow } = state.possibleTxnsData;
  const hasOrder =
    status === SUCCEEDED || Object.values(possibleToShow).some((year) => groupingOf(year));
  return hasOrder && haveTransactionsArrived(state);
};

/** Waits for the expenses and their order, and then leaves the cards on the screen. */
const PossibleCont = (props: PossibleCardsProps) => {
  const expensesStatus = useSelector((state) => state.transactionsData.status);
  const orderStatus = useSelector((state) => state.possibleTxnsData.status);
  const hasLists = useSelector(hasBothLists);
  const [isReady, setIsReady] = useState(hasLists);
  // Set during render, so React draws again with the cards before showing the loader. Nothing sets
  // it back to false, which keeps the cards mounted when a later reload makes hasLists false.
  if (hasLists && !isReady) setIsReady(true);

  // Requests just the lists that are in the given status: with the expenses succeeded and the
  // order failed, Retry fetches the order alone.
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
