/*
 * Picks what a summary screen shows, in this order: a failure with a retry, the children, or a
 * loading overlay. Two sources must be in before the children appear, the deductions from the
 * context and the year's expenses from the store.
 */
import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { SummaryFailure } from '@/common/ExpenseSummary';
import { goBack } from '@/common/NavBar/goBack';
import { useAppNavigation } from '@/common/navigation/useAppNavigation';
import { CompStatusOverlay2 } from '@/common/StatusOverlay';
import { OVERLAY_TYPE, REDUX_STATUS } from '@/constants/classification';
import { fetchTransactions } from '@/services/transactions/loads';
import { isYearLoaded } from '@/store/slices/data/transactionsData';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { useDeductionSummaryContext } from '../DeductionSummaryContext';

type Props = { screen: string; children: ReactNode };

/**
 * Lets the figures through once those of the year are there, deductions and expenses. Until then a
 * zero would be wrong, and "no expenses" too. Later loads leave what is shown.
 */
export const SummaryGate = ({ screen, children }: Props) => {
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const { loader, hasFailed, loadData } = useDeductionSummaryContext();
  const isListKnown = useSelector((state) => isYearLoaded(state.transactionsData, state.appYear));
  const hasListFailed = useSelector(
    ({ transactionsData }) => transactionsData.status === REDUX_STATUS.FAILED,
  );
  // A failed list counts only while the year has none. After a failed refresh, the list that is
  // already there goes on being shown.
  const isListMissing = !isListKnown && hasListFailed;

  if (hasFailed || isListMissing) {
    const retry = () => {
      // Each source is asked for again only if it is the one that failed. If both did, both loads
      // start side by side.
      if (isListMissing) dispatch(fetchTransactions());
      if (hasFailed) void loadData();
    };
    return <SummaryFailure onRetry={retry} />;
  }
  if (!loader && isListKnown) return children;
  // Tied to focus, so that a summary waiting beneath another screen doesn't lay its overlay over
  // that one.
  return (
    <CompStatusOverlay2
      overlayType={OVERLAY_TYPE.LOADING}
      isVisible={isFocused}
      screen={screen}
      onHardwareBack={() => goBack(navigation)}
    />
  );
};
