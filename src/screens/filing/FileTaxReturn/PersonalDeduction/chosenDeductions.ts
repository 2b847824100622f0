import { DEDUCTION_OPTIONS } from '@/constants/quarterlyTax';
import type { SummaryItemizedData } from '@/shared/ExpenseSummary';
import { personalOptions } from '@/shared/PersonalDeduction';

type Amounts = Parameters<typeof personalOptions>[0] &
  Pick<SummaryItemizedData, 'business_deductions'>;

/** Both parts in whole dollars, and their sum as people would add it up. */
export const getChosenDeductions = (amounts: Amounts, method: string) => {
  const { Itemized, Standard } = personalOptions(amounts);
  // Without a saved choice the larger one counts.
  const isItemized = method ? method === DEDUCTION_OPTIONS.SCHEDULE_A : Itemized > Standard;
  const business = Math.round(amounts.business_deductions ?? 0);
  const personal = Math.round(isItemized ? Itemized : Standard);
  return { isItemized, business, personal, total: business + personal };
};
