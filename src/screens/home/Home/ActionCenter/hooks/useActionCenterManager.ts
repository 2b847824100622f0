import { useCallback, useEffect, useLayoutEffect, useMemo, useState } from 'react';
import { REDUX_STATUS } from '@/constants/loadStatus';
import { type AppYearMap, createAppYearMap } from '@/constants/years';
import type { ActionCardRecord } from '@/contract/records/actionCards';
import { selectActionCards } from '@/store/selectors/home';
import { isTaxProfileLoaded } from '@/store/slices/taxProfile';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { updateCancelledCardsList } from '../../data/actionCards';
import {
  filterRecommendedActionCard,
  getActionSlotProps,
  takeActionCards,
} from '../data/displayedCards';
import { logActionCenterAllCardsEvent } from '../data/events';

const takeAnew = (): AppYearMap<ActionCardRecord[]> => {
  const { recommendedActionCardSequence, cancelledCardsList } = getState().actionCenter;
  return createAppYearMap((year) =>
    takeActionCards(recommendedActionCardSequence[year], cancelledCardsList),
  );
};

const setCardCancelled = (id: number) => {
  const { cancelledCardsList } = getState().actionCenter;
  dispatch(updateCancelledCardsList({ cancelledCardsList: [...cancelledCardsList, id] }));
};

/** Until the first answer. After a failure, later tries would let the home jump at each visit. */
const useIsFirstLoad = (isLoaded: boolean) => {
  const isFailed = useSelector(
    ({ actionCenter }) => actionCenter.reduxStatus === REDUX_STATUS.FAILED,
  );
  const [hasFailed, setHasFailed] = useState(isFailed);
  if (isFailed && !hasFailed) setHasFailed(true);
  return !isLoaded && !hasFailed;
};

/** The cards on the home: a completed one stays to show its tick before others take its place. */
export const useActionCenterManager = ({ actionSlotsCount }: { actionSlotsCount: number }) => {
  const appYear = useSelector((state) => state.appYear);
  const stored = useSelector(selectActionCards);
  const cancelled = useSelector(({ actionCenter }) => actionCenter.cancelledCardsList);
  const isLoaded = useSelector(({ actionCenter }) => actionCenter.loadedYears.includes(appYear));
  // Without the tax profile the person may work on another year.
  const isYearKnown = useSelector((state) => isTaxProfileLoaded(state, appYear));
  const isFirstLoad = useIsFirstLoad(isLoaded);
  const [displayed, setDisplayed] = useState(takeAnew);

  // Before anything is painted: for a moment there would be neither a placeholder nor its card.
  useLayoutEffect(() => {
    setDisplayed((shown) =>
      createAppYearMap((year) => filterRecommendedActionCard(shown[year], stored[year], cancelled)),
    );
  }, [stored, cancelled]);

  const cards = displayed[appYear];
  const actionSlotProps = useMemo(
    () => getActionSlotProps(cards, actionSlotsCount),
    [cards, actionSlotsCount],
  );
  useEffect(() => {
    if (isLoaded) logActionCenterAllCardsEvent(cards.slice(0, actionSlotsCount));
  }, [cards, isLoaded, actionSlotsCount]);

  return {
    actionSlotProps,
    isFirstLoad,
    allActionCardDone:
      isLoaded && isYearKnown && cards.length === 0 && stored[appYear].length === 0,
    onCardCompleted: useCallback(() => setDisplayed(takeAnew), []),
    setCardCancelled,
  };
};
