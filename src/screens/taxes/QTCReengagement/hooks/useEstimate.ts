/*
 * Asks the tax engine for the quick estimate and offers it to the result screen as a query. The
 * figures come in as route params, and blanks stand in for those left out. The two taxes are
 * summed and logged, the pictures are loaded ahead, and a failure is reported before it is passed
 * on.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { sleep } from '@/constants/helpers/timing';
import { APP_CURR_YEAR } from '@/constants/years';
import { useQuery } from '@/kit/hooks';
import { preloadImages } from '@/platform/images';
import { logDebugEvent, logInfoEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { getQtcReengagementResult } from '@/services/api/taxEngine';
import type { EstimateFigures, QTCReengagementScreens } from '../flow';

/** The loader stays for as long, so that the estimate is seen to be worked out. */
const LEAST_WAIT_MS = 2000;
const FAILURE = 'getQtcReengagementResult_failed';

const NO_FIGURES: Required<EstimateFigures> = {
  filing_status: '',
  state: '',
  freelance_income: 0,
  w2_income: 0,
  annual_expenses: 0,
};

const fetchEstimate = async (figures?: EstimateFigures) => {
  try {
    // Later entries win: the figures replace the blanks, and none of them can replace tax_year.
    const { data } = await getQtcReengagementResult({
      ...NO_FIGURES,
      ...figures,
      tax_year: APP_CURR_YEAR,
    });
    const federalQuarterlyTax = data.federal_quarterly_tax || 0;
    const statelQuarterlyTax = data.state_quarterly_tax || 0;
    const totalTax = federalQuarterlyTax + statelQuarterlyTax;
    logInfoEvent({
      short_desc: 'QtcReengagementTaxAmount',
      extraParams: { federalQuarterlyTax, statelQuarterlyTax, totalTax },
    });
    const pictures = [data.usa_illustration, data.state_illustration];
    // Not awaited, and a picture that fails to load is ignored, so neither holds up the estimate.
    void preloadImages(pictures.filter((address) => address !== undefined)).catch(() => {});
    // Counted from the response: one that took 1500 ms is shown after about 3500 ms.
    await sleep(LEAST_WAIT_MS);
    return { data: { taxes: data, totalTax } };
  } catch (error) {
    logDebugEvent({ short_desc: FAILURE });
    captureSentryException(error, FAILURE);
    // Without this the query would take the failure for a success without data.
    throw error;
  }
};

/** One request a visit, with the answers of the questions below. */
export const useEstimate = () => {
  const { params } = useRoute<RouteProp<QTCReengagementScreens, 'QTCReengagementResult'>>();
  return useQuery({ queryFn: () => fetchEstimate(params) });
};
