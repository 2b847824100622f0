/*
 * Turns the chosen method into the matching request. The method and the deductions are read from
 * the store at the moment of the call, while last year's answers are handed in by the caller. Last
 * year's taxes have a request of their own; the other two methods share one and differ in what
 * they send along.
 */
import {
  AGI_BUCKET,
  LAST_YEAR_TAXES_QUESTIONS as Q,
  QTC_FLOW_TYPE,
} from '@/constants/quarterlyTax';
import { getQtcUsingLastYear, getQuarterlyTaxInfo } from '@/services/api/taxEngine';
import { getState } from '@/store/storeRef';
import type { LastYearTaxesAnswers } from '../flow/flow';

const { LAST_YEAR_TAX, MANUAL_DEDUCTION, REVIEW_EXPENSE } = QTC_FLOW_TYPE;

/**
 * Missing and empty answers become 0: with a `federal_tax` of 4000, an empty `state_tax` and no
 * spouse, the four amounts are 4000, 0, 0 and 0.
 */
const getLastYearBody = (appYear: number, answers: Partial<LastYearTaxesAnswers>) => {
  const own = answers[Q.LAST_YEAR_TAX_AMOUNT];
  const spouse = answers[Q.SPOUSE_LAST_YEAR_TAX_AMOUNT];
  return {
    prev_year: appYear - 1,
    prev_year_filing_status: answers[Q.LAST_YEAR_TAX_FILING] ?? '',
    prev_year_federal_tax: own?.federal_tax || 0,
    prev_year_state_tax: own?.state_tax || 0,
    prev_year_spouse_federal_tax: spouse?.federal_tax || 0,
    prev_year_spouse_state_tax: spouse?.state_tax || 0,
    annual_gross_income_bracket: answers[Q.LAST_YEAR_AGI_AMOUNT] === AGI_BUCKET.MORE,
  };
};

/** Asks for the estimate by the method that the person has chosen. */
export const requestEstimate = (lastYear: Partial<LastYearTaxesAnswers> = {}) => {
  const { appYear: year, qtcFlow } = getState();
  const { qtcFlowType, estimatedBusinessDeductions, personalDeductionOption } = qtcFlow;
  if (qtcFlowType === LAST_YEAR_TAX) return getQtcUsingLastYear(getLastYearBody(year, lastYear));
  if (qtcFlowType === MANUAL_DEDUCTION)
    return getQuarterlyTaxInfo({
      year,
      est_annual_biz_deductions: estimatedBusinessDeductions,
      qtc_flow_type: MANUAL_DEDUCTION,
    });
  // Reached by any method other than the two above, and sent as REVIEW_EXPENSE.
  return getQuarterlyTaxInfo({
    year,
    deduction_option: personalDeductionOption ?? undefined,
    qtc_flow_type: REVIEW_EXPENSE,
  });
};
