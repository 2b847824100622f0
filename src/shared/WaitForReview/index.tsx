import { type ReactNode, useEffect, useState } from 'react';
import { OVERLAY_TYPE, REDUX_STATUS } from '@/constants/loadStatus';
import { CompStatusOverlay2, LoadingOverlay } from '@/kit/StatusOverlay';
import { useEffectEvent } from '@/platform/effectEvent';
import {
  fetchPossibleTxns,
  fetchSelectedYearIfMissing,
  fetchTransactions,
} from '@/services/transactions/loads';
import type { RootState } from '@/store/rootState';
import { isYearLoaded } from '@/store/slices/transactionsData';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { useNewTry } from '../hooks/useNewTry';

const { IDLE, SUCCEEDED, FAILED } = REDUX_STATUS;

/** An order of an earlier visit counts: a reload behind the cards does not take it away. */
const hasBothLists = ({ possibleTxnsData, transactionsData, appYear }: RootState) => {
  const { status, possibleToShow } = possibleTxnsData;
  const hasOrder =
    status === SUCCEEDED || Object.values(possibleToShow).some((year) => !Array.isArray(year));
  return hasOrder && isYearLoaded(transactionsData, appYear);
};

const areNew = ({ possibleTxnsData, transactionsData }: RootState) =>
  possibleTxnsData.status === SUCCEEDED && transactionsData.status === SUCCEEDED;

type Props = {
  screen: string;
  /** Whether the lists of before leave something to review; else the new ones are waited for. */
  hasCards?: (state: RootState) => boolean;
  children: ReactNode;
};

const always = () => true;

/**
 * Waits for the selected year's transactions and the order of their review, and then leaves the
 * cards on the screen. Without the lists, a review would say that all is done.
 */
export const WaitForReview = ({ screen, hasCards = always, children }: Props) => {
  const appYear = useSelector((state) => state.appYear);
  const listStatus = useSelector((state) => state.transactionsData.status);
  const orderStatus = useSelector((state) => state.possibleTxnsData.status);
  const isEnough = (state: RootState) => hasBothLists(state) && (hasCards(state) || areNew(state));
  const [isReady, setIsReady] = useState(() => isEnough(getState()));
  const hasEnough = useSelector((state) => isReady || isEnough(state));
  if (hasEnough && !isReady) setIsReady(true);

  const load = (status: string) => {
    if (listStatus === status) dispatch(fetchTransactions());
    if (orderStatus === status) dispatch(fetchPossibleTxns());
  };
  const begin = useEffectEvent(() => {
    if (isReady) return;
    load(IDLE);
    dispatch(fetchSelectedYearIfMissing());
  });
  useEffect(() => begin(), [appYear, listStatus]);

  const hasFailed = !isReady && (listStatus === FAILED || orderStatus === FAILED);
  useNewTry(
    true,
    () => hasFailed,
    () => load(FAILED),
  );

  if (isReady) return children;
  return hasFailed ? (
    <CompStatusOverlay2
      isVisible
      overlayType={OVERLAY_TYPE.ERROR}
      screen={screen}
      buttonTitle="Retry"
      onButtonPress={() => load(FAILED)}
    />
  ) : (
    <LoadingOverlay isVisible screen={screen} />
  );
};
