import { useEffect } from 'react';
import { OVERLAY_TYPE, REDUX_STATUS } from '@/constants/loadStatus';
import { useBackHandler } from '@/kit/hooks';
import { leaveForHome } from '@/kit/navigation/leaveForHome';
import type { ScreenProps } from '@/kit/navigation/types';
import { CompStatusOverlay2 } from '@/kit/StatusOverlay';
import { navigateToPossibleCards } from '@/services/actions/levelsNavigation';
import { fetchTransactions } from '@/services/transactions/loads';
import { currentYearPossibleDeductions } from '@/services/transactions/selectors';
import { useNewTry } from '@/shared/hooks/useNewTry';
import { hasListFailed } from '@/store/slices/transactionsData';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';

/** Where the notification leads that it is time to review expenses. */
export const ManageReminderNotificationRedirect = ({
  navigation,
}: ScreenProps<'velmor.ManageReminder.ManageReminderNotificationRedirect'>) => {
  const status = useSelector(({ transactionsData }) => transactionsData.status);
  const isOver = status === REDUX_STATUS.SUCCEEDED || status === REDUX_STATUS.FAILED;
  useBackHandler();
  useNewTry(true, hasListFailed, () => dispatch(fetchTransactions()));

  useEffect(() => {
    if (!isOver) return;
    // The overlay goes first: on iOS it would stay above the next screen.
    const timer = setTimeout(() => {
      if (currentYearPossibleDeductions(getState()).length === 0) leaveForHome(navigation);
      else
        navigateToPossibleCards({
          // Nothing may stay below that shows an empty screen on the way back.
          navigation: { ...navigation, navigate: navigation.replace },
          replace: true,
        });
    });
    return () => clearTimeout(timer);
  }, [isOver, navigation]);

  return (
    <CompStatusOverlay2
      overlayType={isOver ? OVERLAY_TYPE.NONE : OVERLAY_TYPE.LOADING}
      isVisible={!isOver}
      screen="ManageReminderNotificationRedirect"
    />
  );
};
