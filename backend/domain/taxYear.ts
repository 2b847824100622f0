import { format } from 'date-fns';
import {
  getFilingDeadlineOf,
  getQuarterlyDeadlinesOf,
} from '../../src/constants/helpers/taxDeadlines';
import { type FilingStatus, tablesOf } from './taxTables';

/** What a deducted dollar saves in taxes, about. */
export const TAX_RATE = 0.25;

export const standardDeductions = (year: number): Record<FilingStatus, number> => {
  const { single, head } = tablesOf(year).standard;
  return {
    single,
    married_filing_jointly: single * 2,
    married_filing_separately: single,
    head_of_household: head,
    qualifying_widower: single * 2,
  };
};

/** From when on people can estimate what a quarter asks for. */
export const WINDOW_STARTS = ['03-01', '05-15', '08-15', '12-15'];

const toText = (day: Date) => format(day, 'yyyy-MM-dd');

export const staticTaxData = (year: number) => {
  const deadlines = getQuarterlyDeadlinesOf(year).map(toText);
  return {
    std_deductions: standardDeductions(year),
    qtc_data: {
      window_start_date: `${year}-${WINDOW_STARTS[0]}`,
      window_end_date: deadlines.at(-1)!,
      quarters_data: deadlines.map((deadline, index) => ({
        calc_available_start_date: `${year}-${WINDOW_STARTS[index]}`,
        calc_available_end_date: deadline,
        payment_deadline: deadline,
      })),
    },
    tax_extension_data: {
      start_date: `${year + 1}-03-15`,
      end_date: toText(getFilingDeadlineOf(year)),
    },
  };
};
