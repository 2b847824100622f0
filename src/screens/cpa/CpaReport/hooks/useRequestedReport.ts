/*
 * Loads the report if needed and tells the screen whether one was asked for. If the loaded data
 * shows that none was, it swaps the current screen for the introduction.
 */
import { useEffect } from 'react';
import { VISITED_SCREEN_NAMES_IN_BACKEND } from '@/constants/events';
import { REDUX_STATUS } from '@/constants/loadStatus';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { fetchCpaReportData } from '@/services/actions/cpaReport';
import { CPA_REPORT_STATUS, getCpaReport } from '@/store/slices/cpaReport';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';

const { CPA_REPORT_TIMER } = VISITED_SCREEN_NAMES_IN_BACKEND;
const { COUNTER_STARTED, COUNTER_ENDED } = CPA_REPORT_STATUS;

/** Whoever follows a link here without having asked for a report is led to where that is done. */
export const useRequestedReport = () => {
  const navigation = useAppNavigation();
  const status = useSelector(({ cpaReport }) => cpaReport.status);
  // Either a counter under way or an earlier visit to the timer screen counts as a request.
  const isRequested = useSelector((state) => {
    const { status: progress } = getCpaReport(state);
    const isUnderWay = progress === COUNTER_STARTED || progress === COUNTER_ENDED;
    return isUnderWay || state.userVisitedScreens.data.has(CPA_REPORT_TIMER);
  });
  // The store is read once, on mount, so a report that is already loaded is not fetched again.
  useEffect(() => {
    const { cpaReport, appYear } = getState();
    if (cpaReport.status !== REDUX_STATUS.SUCCEEDED) void dispatch(fetchCpaReportData({ appYear }));
  }, []);
  // Before the load has succeeded, a missing request proves nothing, so nobody is sent away yet.
  const isMissing = status === REDUX_STATUS.SUCCEEDED && !isRequested;
  useEffect(() => {
    if (isMissing) navigation.replace('CpaReport.CpaReportIntroduction');
  }, [isMissing, navigation]);
  return { status, isRequested };
};
