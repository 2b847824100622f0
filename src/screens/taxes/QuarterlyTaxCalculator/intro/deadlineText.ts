/*
 * Words the payment deadline of the current quarter for the intro screen, or gives undefined if
 * there is none.
 */
import { parseISO } from 'date-fns';
import { formatDeadline } from '@/constants/helpers/taxDeadlines';
import { captureSentryException } from '@/services/analytics/sinks';
import type { TaxEngineYearData } from '@/store/slices/taxEngineStaticData';
import { getCurrentQuarter } from '../flow/paymentWindows';

/** By when this quarter's taxes are due; none between two quarters. */
export const getDeadlineText = (year: TaxEngineYearData | undefined, now: Date) => {
  try {
    const quarter = getCurrentQuarter(year, now);
    // Thrown to share the catch below: a missing quarter is reported like any other error, and
    // neither breaks the screen.
    if (!quarter) throw new Error('No quarter can be estimated now');
    return `Pay by ${formatDeadline(parseISO(quarter.payment_deadline))} to avoid penalties`;
  } catch (error) {
    captureSentryException(error, 'QtcTaxIntroData');
    return undefined;
  }
};
