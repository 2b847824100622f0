/*
 * Gathers what the calculator's screens share into one context value: the year paid for, the
 * selected year, the method, the result, the review figures and the handler that leads on. The
 * year is settled by useQtcYear, and until isLoading is false qtcYearRef holds only a provisional
 * value.
 */
import { useMemo } from 'react';
import type { AppNavigation } from '@/kit/navigation/types';
import { useSelector } from '@/store/useSelector';
import { getQtcResult, getReviewFigures, isWithoutTaxes } from './figures';
import { createHandleNext } from './handleNext';
import type { QtcFlowValue } from './QtcFlowContext';
import { useQtcYear } from './useQtcYear';

/** `navigation` is that of the calculator's own route. */
export const useQtcFlow = (navigation: AppNavigation) => {
  const { qtcYearRef, isLoading } = useQtcYear();
  const appYear = useSelector((state) => state.appYear);
  const qtcFlowType = useSelector(({ qtcFlow }) => qtcFlow.qtcFlowType);
  const qtcResult = useSelector(getQtcResult);
  const figures = useSelector(({ transactionsData }) =>
    getReviewFigures(transactionsData.allYearsExpenses[appYear]),
  );
  // Kept for as long as the navigation object stays the same, so that the context is not rebuilt
  // on its account.
  const handleNext = useMemo(() => createHandleNext(navigation), [navigation]);
  const context = useMemo(
    (): QtcFlowValue => ({
      ...figures,
      qtcYearRef,
      handleNext,
      qtcResult,
      qtcFlowType,
      zeroFederalAndStateTaxes: isWithoutTaxes(qtcResult),
      appYear,
    }),
    [figures, qtcYearRef, handleNext, qtcResult, qtcFlowType, appYear],
  );
  return { context, isLoading };
};
