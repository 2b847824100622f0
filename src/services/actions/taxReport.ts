/*
 * Sends a tax report request and mirrors its progress in the store as requested, failed or
 * succeeded.
 */
import { captureSentryException } from '@/services/analytics/sinks';
import { postTaxReportRequest } from '@/services/api/taxEngine';
import { notifyError } from '@/services/notices';
import { FAILURE_TAX_REPORT, REQUEST_TAX_REPORT, SUCCESS_TAX_REPORT } from '@/store/actionTypes';
import type { Thunk } from '@/store/storeRef';

/**
 * Taken from the API function, so the body follows its signature.
 */
type TaxReportRequest = Parameters<typeof postTaxReportRequest>[0];

/** Asks the CPA team for the report of a year, and tells whether the request has arrived. */
export const requestPostTaxReport =
  (body: TaxReportRequest): Thunk<Promise<boolean>> =>
  async (dispatch) => {
    dispatch({ type: REQUEST_TAX_REPORT });
    try {
      await postTaxReportRequest(body);
    } catch (error) {
      // A failure resolves to false instead of rejecting, so callers must look at the result.
      dispatch({ type: FAILURE_TAX_REPORT });
      captureSentryException(error, 'requestPostTaxReport');
      notifyError('Your request could not be sent. Please try again.');
      return false;
    }
    // Outside the `try`, so an error thrown by this dispatch is not taken for a failed request.
    dispatch({ type: SUCCESS_TAX_REPORT });
    return true;
  };
