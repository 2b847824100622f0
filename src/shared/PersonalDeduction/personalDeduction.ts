import type { ItemizedDeductionSummary } from '@/contract/records/summaries';

type Amounts = Pick<
  ItemizedDeductionSummary,
  'sch_a_deductions' | 'standard_deductions' | 'charity_cap'
>;

/** The two ways to deduct what is personal; the standard one comes with its part of the gifts. */
export const personalOptions = (amounts: Amounts) => {
  const { sch_a_deductions, standard_deductions = 0, charity_cap = 0 } = amounts;
  return { Itemized: sch_a_deductions ?? 0, Standard: standard_deductions + charity_cap };
};
export type PersonalOption = keyof ReturnType<typeof personalOptions>;

/** The larger of the two. */
export const personalDeduction = (amounts: Amounts): number =>
  Math.max(...Object.values(personalOptions(amounts)));
