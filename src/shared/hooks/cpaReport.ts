/*
 * Decides whether the CPA report is offered, loads it into the store and opens its web view.
 * Loading and reopening meet only in the store: each path dispatches the same fetch for the
 * selected year, and no hook here returns the report itself.
 */
import { useCallback, useEffect } from 'react';
import { CPA_REPORT } from '@/constants/buckets';
import { WEB_VIEW_URL } from '@/constants/environment';
import { REDUX_STATUS } from '@/constants/loadStatus';
import { MINIMUM_SUPPORTED_YEAR_FOR_CPA_REPORT } from '@/constants/years';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { fetchCpaReportData } from '@/services/actions/cpaReport';
import { logInfoEvent } from '@/services/analytics/events';
import { CPA_REPORT_STATUS, getCpaReport } from '@/store/slices/cpaReport';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';

/**
 * Both conditions must hold; the minimum year itself counts as supported.
 */
export const useIsCpaReportSupported = (): boolean =>
  useSelector(
    ({ bucketInfo, appYear }) =>
      bucketInfo.cpaReport === CPA_REPORT.VISIBLE &&
      appYear >= MINIMUM_SUPPORTED_YEAR_FOR_CPA_REPORT,
  );

/** Loads the selected year's report, anew with each switch and, while it is prepared, each visit. */
export const useCpaReport = (isFocused: boolean) => {
  const isSupported = useIsCpaReportSupported();
  const appYear = useSelector((state) => state.appYear);
  useEffect(() => {
    if (!isSupported) return;
    logInfoEvent({ short_desc: 'CPAReportEnabled' });
    void dispatch(fetchCpaReportData({ appYear }));
  }, [isSupported, appYear]);
  // Runs when the focus changes, not when the status does, so the state is read at that moment
  // instead of being subscribed to.
  useEffect(() => {
    const state = getState();
    const isPrepared = getCpaReport(state).status === CPA_REPORT_STATUS.COUNTER_STARTED;
    // A load that the store already marks as pending is not doubled.
    if (isFocused && isPrepared && state.cpaReport.status !== REDUX_STATUS.PENDING)
      void dispatch(fetchCpaReportData({ appYear: state.appYear }));
  }, [isFocused]);
};

export const useNavigateToCpaReportWebView = () => {
  const navigation = useAppNavigation();
  const navigateToCpaReportWebView = useCallback(() => {
    navigation.navigate('DynamicDeeplinkWebViewRedirect', {
      webPath: WEB_VIEW_URL.CPA_REPORT,
      // The year is read on completion, as it may differ from the one selected when the web view
      // opened.
      onComplete: () => void dispatch(fetchCpaReportData({ appYear: getState().appYear })),
    });
  }, [navigation]);
  return { navigateToCpaReportWebView };
};
