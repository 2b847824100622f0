import type { DeductionCategoryRow } from '@/shared/ExpenseSummary';

export type CategoryDeductionParams = {
  selectedCategoryInfo: DeductionCategoryRow;
  /** Whether the standard deduction is taken, of which only a part of the gifts comes on top. */
  isStandard?: boolean;
  /** What counts of the gifts, in dollars: then it is shown in the place of the category's amount. */
  charityCap?: number | null;
  /** The detail chosen at first; "All" without it. */
  defaultL2?: string;
  l2ChangeNotAllowed?: boolean;
  /** The detail of expenses that are added here. */
  manualFlowL2?: string;
  showAddButton?: boolean;
};

/** The screens of the summary with their parameters. */
export type DeductionSummaryScreens = {
  DeductionSummary: undefined;
  BusinessDeduction: undefined;
  PersonalDeduction: undefined;
  CategoryDeduction: CategoryDeductionParams;
};
