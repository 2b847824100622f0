import { EXPENSE_CATEGORIES_V3 } from '@/constants/categories';
import type { ItemizedDeductionRow, ItemizedDeductionSummary } from '@/contract/records/summaries';

type Amounts = Pick<
  ItemizedDeductionSummary,
  'sch_a_deductions' | 'standard_deductions' | 'charity_cap'
> &
  Partial<Pick<ItemizedDeductionSummary, 'sch_a_category_wise_data'>>;

const KNOWN_FROM = {
  mortgages: 'This interest comes from your mortgages.',
  wages: 'This tax is withheld from your W-2 income.',
};
/** What tells of a deduction without any expenses. */
export type DeductionSource = keyof typeof KNOWN_FROM;

/** What stands in the place of a deduction's expenses. */
export const noExpensesText = (category: string, source?: DeductionSource) =>
  source ? KNOWN_FROM[source] : `You’ve no ${category} expenses marked as deductions.`;
export const VIEW_MORTGAGES = 'View mortgages';

/** Its interest counts whether somebody itemizes or not. */
export const findStudentLoan = <Row extends ItemizedDeductionRow>(rows: readonly Row[] = []) =>
  rows.find((row) => row.category_display_name === EXPENSE_CATEGORIES_V3.StudentLoan);

/**
 * The two ways to deduct what is personal; the standard one comes with its part of the gifts, and
 * both with the interest of student loans.
 */
export const personalOptions = (amounts: Amounts) => {
  const { sch_a_deductions, standard_deductions = 0, charity_cap = 0 } = amounts;
  const interest = findStudentLoan(amounts.sch_a_category_wise_data)?.amount ?? 0;
  return {
    Itemized: (sch_a_deductions ?? 0) + interest,
    Standard: standard_deductions + charity_cap + interest,
  };
};
export type PersonalOption = keyof ReturnType<typeof personalOptions>;

/** The larger of the two. */
export const personalDeduction = (amounts: Amounts): number =>
  Math.max(...Object.values(personalOptions(amounts)));
