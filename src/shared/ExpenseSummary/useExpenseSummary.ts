import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { REDUX_STATUS } from '@/constants/loadStatus';
import { SUPPORTED_YEARS } from '@/constants/years';
import { useStable } from '@/kit/hooks/useStable';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { useEffectEvent } from '@/platform/effectEvent';
import { setCurrentYear } from '@/services/actions/session';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import {
  fetchItemizedData,
  fetchSelectedYearIfMissing,
  fetchTxnsTotalSummary,
} from '@/services/transactions/loads';
import { getItemizedStatus, isYearSummedUp } from '@/store/slices/transactionsData';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import type { DeductionCategoryRow } from './categoryRows';
import { defaultMonth as monthToStartWith, pastMonth } from './months';
import { useSummaryFigures } from './useSummaryFigures';

const { OBSOLETE, PENDING, FAILED, SUCCEEDED } = REDUX_STATUS;

export type ExpenseSummaryOptions = {
  /** Lets the person choose month and year; without it the figures are those of the whole year. */
  enableFilters?: boolean;
  isDefaultMonthly?: boolean;
  /** 0 to 11 */
  defaultMonth?: number;
  defaultYear?: number;
};

export type CategoryDeductionOptions = {
  data: DeductionCategoryRow;
  isStandard?: boolean;
  /** In dollars: shown in the place of the row's amount. */
  charityCap?: number | null;
};

const isSummedUp = (year: number) => isYearSummedUp(getState().transactionsData, year);

/** Loads for which the person has to wait: those of a year without figures. */
const useLoads = () => {
  const [isWaiting, setIsWaiting] = useState(() => !isSummedUp(getState().appYear));
  const newest = useRef(0);
  const loadData = async (year = getState().appYear) => {
    newest.current += 1;
    const own = newest.current;
    setIsWaiting(!isSummedUp(year));
    await dispatch(fetchItemizedData({ appYear: year }));
    if (own === newest.current) setIsWaiting(false);
  };
  return { isWaiting, loadData };
};

/** Both summaries are marked when a decision has outdated them. */
const refresh = () => {
  const { appYear, txnsTotalSummary } = getState();
  const { status, data } = txnsTotalSummary;
  if (getItemizedStatus(getState()) === OBSOLETE) void dispatch(fetchItemizedData({ appYear }));
  const yearOfTotals = data[0]?.year ?? appYear;
  if (status === OBSOLETE || (status === SUCCEEDED && yearOfTotals !== appYear))
    void dispatch(fetchTxnsTotalSummary(appYear));
};

/** The selected year's deductions, and the period of which a screen or a flow shows them. */
export const useExpenseSummary = (options: ExpenseSummaryOptions = {}) => {
  const { enableFilters = false, isDefaultMonthly = false, defaultMonth, defaultYear } = options;
  const navigation = useAppNavigation();
  const [isMonthlyView, setIsMonthlyView] = useState(isDefaultMonthly);
  const [selectedMonth, setSelectedMonth] = useState(defaultMonth ?? monthToStartWith);
  const [isMonthSelectionDrawer, setIsMonthSelectionDrawer] = useState(false);
  const [isYearlySelectionDrawer, setIsYearlySelectionDrawer] = useState(false);
  const { isWaiting, loadData } = useLoads();

  const figures = useSummaryFigures({ isMonthlyView, selectedMonth, isFiltered: enableFilters });
  const { appYear } = figures;
  const itemizedStatus = useSelector(getItemizedStatus);
  const totalsStatus = useSelector((state) => state.txnsTotalSummary.status);
  const listStatus = useSelector((state) => state.transactionsData.status);
  const isKnown = useSelector((state) => isYearSummedUp(state.transactionsData, state.appYear));
  const hasFailed = !isKnown && !isWaiting && itemizedStatus !== PENDING;

  // Before anything is seen, so that a link to another year does not show this one first.
  const begin = useEffectEvent(() => {
    const year = getState().appYear;
    if (enableFilters && defaultYear !== undefined && defaultYear !== year) {
      if (SUPPORTED_YEARS.includes(defaultYear)) dispatch(setCurrentYear(defaultYear));
    }
    void loadData();
  });
  useLayoutEffect(() => begin(), []);

  const changeYear = useEffectEvent(() => {
    if (!enableFilters) return;
    const year = getState().appYear;
    setSelectedMonth((month) => pastMonth(month, year));
    const status = getItemizedStatus(getState());
    if (!isSummedUp(year) && status !== PENDING && status !== FAILED) void loadData();
  });
  useLayoutEffect(() => changeYear(), [enableFilters, appYear]);

  useLayoutEffect(() => {
    if (enableFilters) dispatch(fetchSelectedYearIfMissing());
  }, [enableFilters, appYear, listStatus]);

  // Who closes a drawer while its year still loads, or leaves, has thought better of it.
  const closings = useRef(0);
  useEffect(
    () => () => {
      closings.current += 1;
    },
    [],
  );
  const selectOnceLoaded = async (year: number, load: Promise<void>) => {
    const before = closings.current;
    await load;
    if (before !== closings.current) return false;
    dispatch(setCurrentYear(year));
    return true;
  };

  const view = { isMonthlyView, selectedMonth, appYear };
  const operations = useStable({
    loadData,
    switchView: (monthly: boolean) => setIsMonthlyView(monthly),
    openFilterSelectionDrawer: () => {
      if (!isMonthlyView) {
        setIsYearlySelectionDrawer(true);
        return;
      }
      const type = CLICK_EVENT_TYPE.DATE_PICKER;
      logClickEvent({ short_desc: 'deduction_summary', type, text: '', extraParams: view });
      setIsMonthSelectionDrawer(true);
    },
    onCloseMonthlyFilterDrawer: () => {
      closings.current += 1;
      setIsMonthSelectionDrawer(false);
    },
    onCloseYearlyFilterDrawer: () => {
      closings.current += 1;
      setIsYearlySelectionDrawer(false);
    },
    onApplyMonthlyFilterDrawer: async (month: number, year: number) => {
      if (year !== appYear && !(await selectOnceLoaded(year, loadData(year)))) return;
      // Together with the year: the month may lie in the future of the year shown before.
      setSelectedMonth(pastMonth(month, year));
      setIsMonthSelectionDrawer(false);
    },
    switchYear: async (to: number) => {
      const short_desc = 'year_switched_from_deduction_summary';
      logInfoEvent({ short_desc, extraParams: { from: appYear, to, ...view } });
      const load = dispatch(fetchItemizedData({ appYear: to }));
      if (await selectOnceLoaded(to, load)) setIsYearlySelectionDrawer(false);
    },
    goToCategoryDeduction: (category: CategoryDeductionOptions) => {
      const { data, isStandard = false, charityCap = null } = category;
      navigation.navigate('DeductionSummary', {
        screen: 'CategoryDeduction',
        params: { selectedCategoryInfo: data, isStandard, charityCap },
      });
    },
  });

  // Another function whenever there may be something to refresh: screens call each one they get.
  const refreshData = useCallback(() => refresh(), [itemizedStatus, totalsStatus, appYear]);

  return {
    ...figures,
    ...operations,
    refreshData,
    isMonthlyView,
    selectedMonth,
    isMonthSelectionDrawer,
    isYearlySelectionDrawer,
    /** The year has no figures yet, but they are on their way. */
    loader: isWaiting || (!isKnown && !hasFailed),
    /** The year has no figures, and nobody is loading them: offer `loadData` again. */
    hasFailed,
  };
};

export type ExpenseSummaryValue = ReturnType<typeof useExpenseSummary>;
