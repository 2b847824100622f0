/*
 * Loads the static tax data, waits for the tax profile, and then settles once which year the
 * calculator is for. The answer lives in a ref that starts as the selected year; isLoading tells
 * when it can be relied on.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { QTC_SUPPORTED_YEARS } from '@/constants/quarterlyTax';
import { APP_PREV_YEAR } from '@/constants/years';
import { useQuery } from '@/kit/hooks';
import { setTaxEngineStaticData } from '@/services/actions/appData';
import { captureSentryException } from '@/services/analytics/sinks';
import { getTaxEngineStaticData } from '@/services/api/taxEngine';
import { useTaxProfileLoad } from '@/shared/TaxProfile/useTaxProfileLoad';
import type { TaxEngineStaticDataState } from '@/store/slices/taxEngineStaticData';
import { getFiledTaxesAnswerForPrevYear } from '@/store/slices/taxProfile';
import { dispatch, getState } from '@/store/storeRef';
import { dropFinishedEstimate } from './estimateBasis';
import { getOpenYear } from './paymentWindows';

/**
 * A failed request is reported and answered with no data at all, so the calculator still opens:
 * without windows no year is open, and the selected one is kept.
 */
const fetchStaticData = async (): Promise<{ data: TaxEngineStaticDataState }> => {
  try {
    const reply = await getTaxEngineStaticData(QTC_SUPPORTED_YEARS);
    dispatch(setTaxEngineStaticData(reply.data));
    return reply;
  } catch (error) {
    captureSentryException(error, 'useQtcFlow');
    return { data: {} };
  }
};

/**
 * Blanking the previous year leaves it without window dates, so the search passes over it to the
 * next supported year.
 */
const findQtcYear = (staticData: TaxEngineStaticDataState): number => {
  const { appYear } = getState();
  // A year whose return is filed is closed, and its expenses are not there.
  const isPrevFiled = getFiledTaxesAnswerForPrevYear(getState());
  const years = isPrevFiled ? { ...staticData, [APP_PREV_YEAR]: {} } : staticData;
  return getOpenYear(years, new Date()) ?? appYear;
};

/** Decides, each time the calculator opens, for which tax year people pay now. */
export const useQtcYear = () => {
  const qtcYearRef = useRef(getState().appYear);
  const { data: staticData } = useQuery({ queryFn: fetchStaticData });
  const [isLoading, setIsLoading] = useState(true);
  const { isReady, hasFailed } = useTaxProfileLoad();

  // A profile that failed to load ends the wait too, otherwise the calculator would load forever.
  useLayoutEffect(() => {
    // Decided once: a later switch of the year is the user's own.
    if (!isLoading || !staticData || !(isReady || hasFailed)) return;
    // Writing a ref renders nothing; the state change two lines on does, so the year has to be in
    // place before it.
    qtcYearRef.current = findQtcYear(staticData);
    dropFinishedEstimate();
    setIsLoading(false);
  }, [isLoading, staticData, isReady, hasFailed]);
  return { qtcYearRef, isLoading };
};
