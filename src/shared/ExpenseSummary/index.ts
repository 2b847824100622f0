export { BusinessDeductionRows } from './BusinessDeductionRows';
export { CategoryBox } from './CategoryBox';
export { CommonBusinessDeduction } from './CommonBusinessDeduction';
export {
  type DeductionCategoryRow,
  type SummaryItemizedData,
  withDeductionTypes,
} from './categoryRows';
export {
  type ClassificationSummaryData,
  type ClassificationTotalRow,
  summarizeDeductionsByClassification,
} from './classificationSummary';
export { SmallText } from './SmallText';
export { SummaryFailure } from './SummaryFailure';
export { TopBusinessDeduction } from './TopBusinessDeduction';
export {
  type CategoryDeductionOptions,
  type ExpenseSummaryOptions,
  type ExpenseSummaryValue,
  useExpenseSummary,
} from './useExpenseSummary';
export { useLoadOnReturn } from './useLoadOnReturn';
