/*
 * Ties together what one open filing needs: its data, its navigation, its starting step and the
 * year selected in the app. The filing object is created once; the start hook then finds the first
 * step, and until that is known the year is left alone here. From then on, a change of year or a
 * return of focus makes the hook select the filing year again or ask about it. The steps get their
 * share through the context value, while the route's owner gets the rest.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import type { ScreenProps } from '@/kit/navigation/types';
import { subscribeToReturns } from '@/platform/appState/returns';
import { useEffectEvent } from '@/platform/effectEvent';
import { isFinishReviewShown } from '@/services/transactions/selectors';
import { useSelector } from '@/store/useSelector';
import { createFiling } from '../data/filing';
import { TAX_FILING_YEAR } from '../data/vocabulary';
import type { FileTaxReturnValue } from '../FileTaxReturnContext';
import { useFilingData } from './useFilingData';
import { useFilingStart } from './useFilingStart';
import { useFilingYear } from './useFilingYear';
import { useKnownYear } from './useKnownYear';

/** Leads through one filing. The props are those of the route that holds its steps. */
export const useFileTaxReturn = (props: ScreenProps<'FileTaxReturn'>) => {
  const isFocused = useIsFocused();
  const data = useFilingData();
  const { whenYearIsKnown, overlay } = useKnownYear(isFocused);
  const selectFilingYear = useFilingYear();
  // The initialiser runs on the first render only, so the filing keeps the whenYearIsKnown of that
  // render. This works because that callback never changes its identity.
  const [filing] = useState(() =>
    createFiling({ root: props.navigation, groupKey: props.route.key, whenYearIsKnown }),
  );
  const initialRoute = useFilingStart({
    ...props,
    filing,
    fetchStatus: data.fetchAndSaveFileTaxFlowData,
    selectFilingYear,
  });

  // It may have gone on in another tab or on another device, where a payment must not be chosen anew.
  const { fetchAndSaveFileTaxFlowData } = data;
  // What subscribeToReturns gives back serves as the effect's cleanup. A failed refresh is
  // swallowed here, and the status already shown stays.
  useEffect(
    () => subscribeToReturns(() => void fetchAndSaveFileTaxFlowData().catch(() => undefined)),
    [fetchAndSaveFileTaxFlowData],
  );

  const selectedYear = useSelector((state) => state.appYear);
  const pendingStep = data.pendingStatusData?.status.id;
  // The effect event reads the newest focus, route and pending step without being rerun by them;
  // the dependency list of the effect below decides when it runs. A new pending step alone does
  // not trigger it.
  const selectYear = useEffectEvent(() => {
    const current = filing.history.getCurrent();
    // The year question is left out, as it would otherwise open itself again while people are
    // still answering it.
    if (!isFocused || !initialRoute || !current || current === 'FiledTaxesPrevYear') return;
    if (!selectFilingYear(current, pendingStep)) filing.history.open(['FiledTaxesPrevYear']);
  });
  useEffect(() => selectYear(), [isFocused, initialRoute, selectedYear]);

  const showFinishReview = useSelector(({ transactionsData }) =>
    isFinishReviewShown(transactionsData.allYearsExpenses[TAX_FILING_YEAR]),
  );
  const { getFileTaxStartingRoute, createSender } = filing;
  const context: FileTaxReturnValue = useMemo(
    () => ({
      ...data,
      appYear: TAX_FILING_YEAR,
      showFinishReview,
      getFileTaxStartingRoute,
      useFileTaxNavigation: createSender,
    }),
    [data, showFinishReview, getFileTaxStartingRoute, createSender],
  );
  return { context, initialRoute, overlay, filing };
};
