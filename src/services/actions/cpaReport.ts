import { captureSentryException } from '@/services/analytics/sinks';
import { getCpaReportStatus } from '@/services/api/taxEngine';
import {
  CPA_REPORT_DATA_FAILED,
  CPA_REPORT_DATA_PENDING,
  CPA_REPORT_DATA_RECEIVED,
} from '@/store/actionTypes';
import type { Thunk } from '@/store/storeRef';

let newest = 0;

/** Done, whatever came of it, once the store is up to date. Of overlapping requests the newest counts. */
export const fetchCpaReportData =
  ({ appYear }: { appYear: number }): Thunk<Promise<void>> =>
  async (dispatch) => {
    newest += 1;
    const own = newest;
    dispatch({ type: CPA_REPORT_DATA_PENDING });
    try {
      const { data } = await getCpaReportStatus({ year: appYear });
      if (own === newest) dispatch({ type: CPA_REPORT_DATA_RECEIVED, payload: { data, appYear } });
    } catch (error) {
      captureSentryException(error, 'fetchCpaReportData_failed');
      if (own === newest) dispatch({ type: CPA_REPORT_DATA_FAILED });
    }
  };
