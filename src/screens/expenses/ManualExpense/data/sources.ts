/*
 * Translates the way the form was opened into its first values and its locks. The rules depend on
 * the source, and the two disable flags can add a lock but not lift one.
 */
import { EXPENSE_CATEGORIES_V3 } from '@/constants/categories';
import {
  MANUAL_EXPENSE_ADD_POSSIBLE_SOURCE,
  type ManualExpenseAddSource,
} from '@/constants/classification';
import type { DeductionValue } from './deductionChoices';

const { EXPENSE_TAB, MEDICAL_FLOW, RECOMMENDATION_FLOW, CATEGORY_DEDUCTIONS } =
  MANUAL_EXPENSE_ADD_POSSIBLE_SOURCE;

export type ManualExpenseParams = {
  /** Where the form was opened: it presets and locks fields, and decides where the form leads. */
  source?: ManualExpenseAddSource;
  defaultCategory?: string;
  /** Of a recommendation only. */
  defaultMerchant?: string;
  /**
   * Taken over whatever the source is, unlike the merchant and the category.
   */
  defaultL2?: string;
  defaultClassificationStatus?: DeductionValue;
  disableIRSCategoryModification?: boolean;
  disableClassificationStatusChange?: boolean;
};

/**
 * Medical expenses have a fixed category, whatever default is passed; sources outside this switch
 * ignore the default and begin with none.
 */
const getCategory = ({ source, defaultCategory = '' }: ManualExpenseParams) => {
  switch (source) {
    case MEDICAL_FLOW:
      return EXPENSE_CATEGORIES_V3.Medical;
    case RECOMMENDATION_FLOW:
    case CATEGORY_DEDUCTIONS:
      return defaultCategory;
    default:
      return '';
  }
};

/**
 * A recommendation for "Rent" begins with that category and locks it; one without a category
 * leaves the field open.
 */
const isCategoryOpen = ({ source, defaultCategory }: ManualExpenseParams) =>
  source === EXPENSE_TAB || (source === RECOMMENDATION_FLOW && !defaultCategory);

/** What the form begins with, and what of it stays as it is. */
export const getPresets = (params: ManualExpenseParams) => {
  // The name is locked exactly when a merchant is prefilled, so an empty one leaves it open.
  const merchant = params.source === RECOMMENDATION_FLOW ? params.defaultMerchant : undefined;
  return {
    merchantName: merchant ?? '',
    selectedCategory: getCategory(params),
    isNameLocked: Boolean(merchant),
    isCategoryLocked: Boolean(params.disableIRSCategoryModification) || !isCategoryOpen(params),
    isChoiceLocked: Boolean(params.disableClassificationStatusChange),
    amountLabel: params.source === EXPENSE_TAB ? 'Amount' : 'Total amount for the year',
  };
};
