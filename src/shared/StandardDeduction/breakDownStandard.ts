/*
 * Builds the rows and the total of the standard deduction from a tax summary; without one, all
 * amounts are 0.
 */
import { itemizedDeductions } from '@/constants/taxProfileVocabulary';
import type { ItemizedDeductionSummary } from '@/contract/records/summaries';
import { getSchACategoryData } from '@/services/transactions/selectors';
import type { DeductionBreakdown } from '../DeductionBreakOutPopUp';

/** Of gifts to charity only so much comes on top of the standard deduction. */
export const breakDownStandard = (summary?: ItemizedDeductionSummary): DeductionBreakdown => {
  const { standard_deductions = 0, charity_cap = 0 } = summary ?? {};
  const row = getSchACategoryData(summary, itemizedDeductions.CHARITABLE_CONTRIBUTION);
  // With gifts of 500 and a cap of 300, 300 is added: a standard deduction of 15000 then totals
  // 15300. A cap of 0 leaves out the row.
  const charity = Math.min(row.whole_amount ?? row.amount ?? 0, charity_cap);
  const deductionItems = [
    { title: 'Standard deduction', amount: standard_deductions },
    ...(charity > 0 ? [{ title: 'Charitable deduction', amount: charity }] : []),
  ];
  return { deductionItems, totalDeductionAmount: standard_deductions + Math.max(charity, 0) };
};
