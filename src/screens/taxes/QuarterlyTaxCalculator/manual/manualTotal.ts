import type { QtcFlowState } from '@/store/slices/qtcFlow';

export type CategoryAmounts = QtcFlowState['categoryWiseExpenses'];

/** What the amounts typed for the categories come to; an empty one counts nothing. */
export const getManualCategoryTotal = (amounts: Partial<CategoryAmounts>): number =>
  Math.round(Object.values(amounts).reduce((sum, text) => sum + Number(text) * 100, 0)) / 100;
