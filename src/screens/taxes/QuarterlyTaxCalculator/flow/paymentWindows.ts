/*
 * Finds the tax year and the quarter whose window contains a given moment. Both searches take the
 * first match, so where windows overlap the order of QTC_SUPPORTED_YEARS or of quarters_data
 * decides; without a match the result is undefined.
 */
import { isWindowOpen } from '@/constants/helpers/dateWindow';
import { QTC_SUPPORTED_YEARS } from '@/constants/quarterlyTax';
import type { TaxEngineYearData } from '@/store/slices/taxEngineStaticData';

type Quarter = {
  calc_available_start_date: string;
  calc_available_end_date: string;
  payment_deadline: string;
};
type QtcData = {
  window_start_date: string;
  window_end_date: string;
  quarters_data: Quarter[];
};

/**
 * The cast checks nothing at runtime; Partial, null and undefined make the callers allow for data
 * that is absent.
 */
const qtcDataOf = (year: TaxEngineYearData | undefined) =>
  year?.qtc_data as Partial<QtcData> | null | undefined;

/** The first year whose quarterly taxes can be paid now. */
export const getOpenYear = (
  staticData: Record<string, TaxEngineYearData | undefined>,
  now: Date,
): number | undefined =>
  QTC_SUPPORTED_YEARS.find((year) => {
    const qtcData = qtcDataOf(staticData[year]);
    return isWindowOpen(qtcData?.window_start_date, qtcData?.window_end_date, now);
  });

/** The quarter that can be estimated now. */
export const getCurrentQuarter = (
  year: TaxEngineYearData | undefined,
  now: Date,
): Quarter | undefined =>
  qtcDataOf(year)?.quarters_data?.find((quarter) =>
    isWindowOpen(quarter.calc_available_start_date, quarter.calc_available_end_date, now),
  );
