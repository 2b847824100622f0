/*
 * Keeps the inputs and the outcome of a quarterly tax estimate in one reducer. A result is stored
 * in one step with its tax year and the basis it was made from, so that a reader can compare that
 * basis with the present answers and amounts. Changing the flow, the expenses or the deduction
 * option leaves the stored result in place. Unknown actions get the same state object back.
 */
import {
  type DeductionOption,
  QTC_FLOW_TYPE,
  QTC_MANUAL_ENTRY_CATEGORIES,
  type QtcFlowType,
  type QtcManualEntryCategory,
} from '@/constants/quarterlyTax';
import type { QtcResult } from '@/contract/records/quarterlyTax';
import * as types from '../actionTypes';
import type { TaxProfileAnswerMap } from './taxProfile';

/** From what an estimate was made. */
export type EstimateBasis = {
  method: QtcFlowType;
  answers: TaxProfileAnswerMap;
  /** The reviewed income and deductions, as a text to compare; empty where they do not count. */
  amounts: string;
};

export type QtcFlowState = {
  qtcFlowType: QtcFlowType;
  qtcResult: QtcResult | null;
  /** The tax year of the result. */
  qtcResultYear: number | null;
  qtcResultBasis: EstimateBasis | null;
  qtcFeedbackShownOnce: boolean;
  /** For the whole year, entered by hand. */
  estimatedBusinessDeductions: number;
  personalDeductionOption: DeductionOption | null;
  categoryWiseExpenses: Record<QtcManualEntryCategory, string>;
};

/**
 * The category map is built from the constants, so a new category starts with an empty text
 * without a change here.
 */
export const initialState: QtcFlowState = {
  qtcFlowType: QTC_FLOW_TYPE.REVIEW_EXPENSE,
  qtcResult: null,
  qtcResultYear: null,
  qtcResultBasis: null,
  qtcFeedbackShownOnce: false,
  estimatedBusinessDeductions: 0,
  personalDeductionOption: null,
  categoryWiseExpenses: Object.fromEntries(
    Object.values(QTC_MANUAL_ENTRY_CATEGORIES).map((category) => [category, '']),
  ) as Record<QtcManualEntryCategory, string>,
};

export type QtcFlowAction =
  | { type: typeof types.SET_QTC_FLOW_TYPE; payload: QtcFlowType }
  | {
      type: typeof types.SET_QTC_CALCULATED_RESULT;
      payload: QtcResult | null;
      year: number;
      basis: EstimateBasis | null;
    }
  | { type: typeof types.SET_QTC_FEEDBACK_SHOWN_ONCE; payload: boolean }
  | {
      type: typeof types.QTC_MANUAL_ENTRY_DATA;
      payload: {
        estimatedBusinessDeductions: number;
        categoryWiseExpenses?: Partial<QtcFlowState['categoryWiseExpenses']>;
      };
    }
  | { type: typeof types.SET_QTC_PERSONAL_DEDUCTION; payload: DeductionOption | null };

export const qtcFlow = (
  state: QtcFlowState = initialState,
  action: QtcFlowAction,
): QtcFlowState => {
  switch (action.type) {
    case types.SET_QTC_FLOW_TYPE:
      return { ...state, qtcFlowType: action.payload };
    case types.SET_QTC_CALCULATED_RESULT:
      // A null payload makes both && expressions yield null, so clearing a result with year 2025
      // stores no year and no basis either. Writing the three fields together keeps a result from
      // being paired with the year or basis of an earlier one.
      return {
        ...state,
        qtcResult: action.payload,
        qtcResultYear: action.payload && action.year,
        qtcResultBasis: action.payload && action.basis,
      };
    case types.SET_QTC_FEEDBACK_SHOWN_ONCE:
      return { ...state, qtcFeedbackShownOnce: action.payload };
    case types.QTC_MANUAL_ENTRY_DATA: {
      const { estimatedBusinessDeductions, categoryWiseExpenses } = action.payload;
      // The total is replaced as given and not summed from the categories, which are merged by
      // name. Spreading an undefined categoryWiseExpenses adds nothing, so a payload with the
      // total alone keeps the texts entered before.
      return {
        ...state,
        estimatedBusinessDeductions,
        categoryWiseExpenses: { ...state.categoryWiseExpenses, ...categoryWiseExpenses },
      };
    }
    case types.SET_QTC_PERSONAL_DEDUCTION:
      return { ...state, personalDeductionOption: action.payload };
    default:
      return state;
  }
};
