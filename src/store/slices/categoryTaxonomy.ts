/*
 * Holds the category tables, their version and the status of loading them. Pending and failed
 * change only the status, so a taxonomy loaded earlier remains usable throughout a reload.
 */
import { REDUX_STATUS, type ReduxStatus } from '@/constants/loadStatus';
import type { CategoryTaxonomy } from '@/contract/records/categoryTaxonomy';
import * as types from '../actionTypes';

export type CategoryTaxonomyState = CategoryTaxonomy & { status: ReduxStatus };

/**
 * Version -1 marks that nothing has been loaded; l0_info is left out because it is optional.
 */
export const initialState: CategoryTaxonomyState = {
  expense_txn_categories: {},
  deduction_categories: {},
  income_txn_categories: {},
  income_irs_categories: {},
  version: -1,
  status: REDUX_STATUS.IDLE,
};

export type CategoryTaxonomyAction =
  | { type: typeof types.SET_CATEGORY_TAXONOMY_PENDING }
  | { type: typeof types.SET_CATEGORY_TAXONOMY_FULFILLED; payload: CategoryTaxonomy }
  | { type: typeof types.SET_CATEGORY_TAXONOMY_REJECTED };

export const categoryTaxonomy = (
  state: CategoryTaxonomyState = initialState,
  action: CategoryTaxonomyAction,
): CategoryTaxonomyState => {
  switch (action.type) {
    case types.SET_CATEGORY_TAXONOMY_PENDING:
      return { ...state, status: REDUX_STATUS.PENDING };
    case types.SET_CATEGORY_TAXONOMY_FULFILLED: {
      const taxonomy = action.payload;
      // Built from the payload without spreading the old state, so an l0_info that the new
      // taxonomy lacks doesn't survive from the previous one. Naming the fields also keeps any
      // extra keys of the payload out of the store.
      return {
        expense_txn_categories: taxonomy.expense_txn_categories,
        deduction_categories: taxonomy.deduction_categories,
        income_txn_categories: taxonomy.income_txn_categories,
        income_irs_categories: taxonomy.income_irs_categories,
        l0_info: taxonomy.l0_info,
        version: taxonomy.version,
        status: REDUX_STATUS.SUCCEEDED,
      };
    }
    case types.SET_CATEGORY_TAXONOMY_REJECTED:
      return { ...state, status: REDUX_STATUS.FAILED };
    default:
      return state;
  }
};
