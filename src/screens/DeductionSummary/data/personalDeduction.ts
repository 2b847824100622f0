import type { ItemizedDeductionSummary } from '@/contract/records/summaries';

type Amounts = Pick<
  ItemizedDeductionSummary,
  'sch_a_deductions' | 'standard_deductions' | 'charity_cap'
>;

/** Of the standard deduction with its part of the gifts, and the itemized deductions, the larger. */
export const personalDeduction = (amounts: Amounts): number => {
  const { sch_a_deductions, standard_deductions = 0, charity_cap = 0 } = amounts;
  return Math.max(standard_deductions + charity_cap, sch_a_deductions ?? 0);
};
