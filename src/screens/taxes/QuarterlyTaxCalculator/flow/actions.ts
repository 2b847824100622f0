/*
 * Builds the actions that write the calculator's part of the store; nothing changes until a caller
 * dispatches them. setQtcResult alone reads the store: without a year it takes the one selected
 * when it is called. A null payload drops the estimate, and one stored without a basis is never
 * found outdated.
 */
import type { DeductionOption, QtcFlowType } from '@/constants/quarterlyTax';
import type { QtcResult } from '@/contract/records/quarterlyTax';
import {
  QTC_MANUAL_ENTRY_DATA,
  SET_QTC_CALCULATED_RESULT,
  SET_QTC_FEEDBACK_SHOWN_ONCE,
  SET_QTC_FLOW_TYPE,
  SET_QTC_PERSONAL_DEDUCTION,
} from '@/store/actionTypes';
import type { EstimateBasis, QtcFlowAction, QtcFlowState } from '@/store/slices/qtcFlow';
import { getState } from '@/store/storeRef';

export const setQtcFlowType = (payload: QtcFlowType): QtcFlowAction => ({
  type: SET_QTC_FLOW_TYPE,
  payload,
});

/** `year` is the tax year that was estimated; it may have been switched since. */
export const setQtcResult = (
  payload: QtcResult | null,
  year = getState().appYear,
  basis: EstimateBasis | null = null,
): QtcFlowAction => ({ type: SET_QTC_CALCULATED_RESULT, payload, year, basis });

/**
 * The total and its split travel in one action. The split may name some categories or none, as in
 * 8000 with {}.
 */
export const setQtcManualCategoryExpense = (
  estimatedBusinessDeductions: number,
  categoryWiseExpenses: Partial<QtcFlowState['categoryWiseExpenses']>,
): QtcFlowAction => ({
  type: QTC_MANUAL_ENTRY_DATA,
  payload: { estimatedBusinessDeductions, categoryWiseExpenses },
});

export const setQtcFeedbackShownOnce = (payload: boolean): QtcFlowAction => ({
  type: SET_QTC_FEEDBACK_SHOWN_ONCE,
  payload,
});

export const setPersonalDeductionOption = (payload: DeductionOption): QtcFlowAction => ({
  type: SET_QTC_PERSONAL_DEDUCTION,
  payload,
});
