import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { goBack } from '@/kit/NavBar/goBack';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { CompStatusOverlay2 } from '@/kit/StatusOverlay';
import { fetchTransactions } from '@/services/transactions/loads';
import { SummaryFailure } from '@/shared/ExpenseSummary';
import { useNewTry } from '@/shared/hooks/useNewTry';
import type { RootState } from '@/store/rootState';
import { hasListFailed, isYearLoaded } from '@/store/slices/transactionsData';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { useDeductionSummaryContext } from '../DeductionSummaryContext';

const selectIsListKnown = ({ transactionsData, appYear }: RootState) =>
  isYearLoaded(transactionsData, appYear);

/** Whether the figures of the selected year are there, deductions and expenses. */
export const useIsSummaryKnown = () => {
  const { loader, hasFailed } = useDeductionSummaryContext();
  return useSelector(selectIsListKnown) && !loader && !hasFailed;
};

type Props = { screen: string; children: ReactNode };

/**
 * Lets the figures through once those of the year are there, deductions and expenses. Until then a
 * zero would be wrong, and "no expenses" too. Later loads leave what is shown.
 */
export const SummaryGate = ({ screen, children }: Props) => {
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const { hasFailed, loadData } = useDeductionSummaryContext();
  const isKnown = useIsSummaryKnown();
  const isListKnown = useSelector(selectIsListKnown);
  const isListMissing = useSelector(hasListFailed) && !isListKnown;
  const loadList = () => dispatch(fetchTransactions());
  useNewTry(isFocused, () => isListMissing, loadList);

  if (hasFailed || isListMissing) {
    const retry = () => {
      if (isListMissing) loadList();
      if (hasFailed) void loadData();
    };
    return <SummaryFailure onRetry={retry} />;
  }
  if (isKnown) return children;
  return (
    <CompStatusOverlay2
      overlayType={OVERLAY_TYPE.LOADING}
      isVisible={isFocused}
      screen={screen}
      onBack={() => goBack(navigation)}
    />
  );
};
