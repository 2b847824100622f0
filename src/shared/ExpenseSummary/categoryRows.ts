/*
 * Marks the category rows of an itemized summary with the list they came from and adds up the
 * amounts of a row list. A row that is handed on alone, away from its list, thus still tells its
 * origin.
 */
import type { ItemizedDeductionRow, ItemizedDeductionSummary } from '@/contract/records/summaries';
import { oncePer } from '@/services/transactions/memo';

const BUSINESS = 'sch_c_category_wise_data';
const BUSINESS_MONTHLY = 'sch_c_category_wise_data_monthly';
const PERSONAL = 'sch_a_category_wise_data';

/** A category with the name of the list from which it came. */
export type DeductionCategoryRow = ItemizedDeductionRow & {
  deductionType: typeof BUSINESS | typeof BUSINESS_MONTHLY | typeof PERSONAL;
};

export type SummaryItemizedData = Omit<
  ItemizedDeductionSummary,
  typeof BUSINESS | typeof BUSINESS_MONTHLY | typeof PERSONAL
> & {
  sch_a_category_wise_data: DeductionCategoryRow[];
  sch_c_category_wise_data: DeductionCategoryRow[];
  sch_c_category_wise_data_monthly: DeductionCategoryRow[][];
};

/**
 * Each row is copied before it gets its tag, so the rows of the summary passed in stay unchanged.
 */
const tagged = (
  rows: readonly ItemizedDeductionRow[],
  deductionType: DeductionCategoryRow['deductionType'],
): DeductionCategoryRow[] => rows.map((row) => ({ ...row, deductionType }));

/**
 * The spread has to come first, so that the tagged lists replace the raw ones. Monthly rows keep
 * their nesting by month.
 */
export const withDeductionTypes = oncePer(
  (summary: ItemizedDeductionSummary): SummaryItemizedData => ({
    ...summary,
    [PERSONAL]: tagged(summary[PERSONAL], PERSONAL),
    [BUSINESS]: tagged(summary[BUSINESS], BUSINESS),
    [BUSINESS_MONTHLY]: summary[BUSINESS_MONTHLY].map((rows) => tagged(rows, BUSINESS_MONTHLY)),
  }),
);

/**
 * An empty list gives 0.
 */
export const sumOfRows = oncePer((rows: readonly ItemizedDeductionRow[]) =>
  rows.reduce((sum, { amount }) => sum + amount, 0),
);
