import { filingStatusOf, toFilingStatus } from './filingStatus';
import { type FilingStatus, tablesOf } from './taxTables';
import type { User } from './types';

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

export const standardDeductionOf = (user: User, year: number) => {
  const status = toFilingStatus(filingStatusOf(user, year));
  // From 2026 on, gifts count a little on top of the standard deduction.
  const charityCap = year < 2026 ? 0 : status === 'married_filing_jointly' ? 2000 : 1000;
  const stateTaxCap = status === 'married_filing_separately' ? 5000 : 10_000;
  return { deduction: standardDeductions(year)[status], charityCap, stateTaxCap };
};

export const staticTaxData = (year: number) => ({
  std_deductions: standardDeductions(year),
  qtc_data: {
    window_start_date: `${year}-03-01`,
    window_end_date: `${year + 1}-01-15`,
    quarters_data: [
      [`${year}-03-01`, `${year}-04-15`],
      [`${year}-05-15`, `${year}-06-15`],
      [`${year}-08-15`, `${year}-09-15`],
      [`${year}-12-15`, `${year + 1}-01-15`],
    ].map(([start, deadline]) => ({
      calc_available_start_date: start,
      calc_available_end_date: deadline,
      payment_deadline: deadline,
    })),
  },
  tax_extension_data: { start_date: `${year + 1}-03-15`, end_date: `${year + 1}-04-15` },
});
