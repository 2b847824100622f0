import type { ItemizedDeductionRow } from '@/contract/records/summaries';
import type { DeductionCategoryRow, SummaryItemizedData } from '@/shared/ExpenseSummary';

/** The category as it stands now: since it was tapped, its last expense may have left it. */
export const findCategory = (
  summary: SummaryItemizedData,
  tapped: DeductionCategoryRow,
  month: number,
): DeductionCategoryRow => {
  const { deductionType, category_display_name } = tapped;
  const rows =
    deductionType === 'sch_c_category_wise_data_monthly'
      ? summary[deductionType][month]
      : summary[deductionType];
  const found = rows?.find((row) => row.category_display_name === category_display_name);
  return found ?? { ...tapped, amount: 0, txn_ids: [] };
};

/** The figures of one detail of the category, where the backend gives them apart. */
export const narrowToDetail = (category: ItemizedDeductionRow, l2: string) => {
  const part = category.l2_wise?.find(({ l2_name }) => l2_name === l2);
  if (!part) return category;
  const { category_display_name, image_url } = category;
  return { ...part, category_display_name, image_url };
};
