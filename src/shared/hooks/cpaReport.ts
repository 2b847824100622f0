import { useCallback, useEffect } from 'react';
import { CPA_REPORT } from '@/constants/buckets';
import { WEB_VIEW_URL } from '@/constants/environment';
import { MINIMUM_SUPPORTED_YEAR_FOR_CPA_REPORT } from '@/constants/years';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { fetchCpaReportData } from '@/services/actions/cpaReport';
import { logInfoEvent } from '@/services/analytics/events';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';

export const useIsCpaReportSupported = (): boolean =>
  useSelector(
    ({ bucketInfo, appYear }) =>
      bucketInfo.cpaReport === CPA_REPORT.VISIBLE &&
      appYear >= MINIMUM_SUPPORTED_YEAR_FOR_CPA_REPORT,
  );

/** Loads the selected year's report, anew with each switch. */
export const useCpaReport = () => {
  const isSupported = useIsCpaReportSupported();
  const appYear = useSelector((state) => state.appYear);
  useEffect(() => {
    if (!isSupported) return;
    logInfoEvent({ short_desc: 'CPAReportEnabled' });
    void dispatch(fetchCpaReportData({ appYear }));
  }, [isSupported, appYear]);
};

export const useNavigateToCpaReportWebView = () => {
  const navigation = useAppNavigation();
  const navigateToCpaReportWebView = useCallback(() => {
    navigation.navigate('DynamicDeeplinkWebViewRedirect', {
      webPath: WEB_VIEW_URL.CPA_REPORT,
      onComplete: () => void dispatch(fetchCpaReportData({ appYear: getState().appYear })),
    });
  }, [navigation]);
  return { navigateToCpaReportWebView };
};
