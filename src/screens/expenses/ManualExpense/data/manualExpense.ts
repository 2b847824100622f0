/*
 * Describes an expense while it is being entered, and turns it into the request that saves it. The
 * same function decides whether the form is complete: it gives undefined until it can build a
 * request, so there is no separate validation to keep in step.
 */
import {
  BUCKET,
  CLASSIFICATION_STATUS,
  MANUAL_EXPENSE_ADD_POSSIBLE_SOURCE,
  type ManualExpenseAddSource,
} from '@/constants/classification';
import { CPAQuestionType } from '@/constants/cpa';
import type { ManualTransactionRequest } from '@/contract/records/transactions';
import { CPA_ACTION, type DeductionChoice } from './deductionChoices';

export type ManualExpense = {
  merchantName: string;
  note: string;
  amount?: number;
  /** "yyyy-MM-dd" */
  start_date: string;
  deductionValue?: DeductionChoice;
  selectedCategory: string;
  selectedL2: string;
};

const { DEDUCTION, POSSIBLE } = CLASSIFICATION_STATUS;

export const isDeduction = ({ deductionValue }: ManualExpense) =>
  deductionValue?.value === DEDUCTION;

/**
 * The year comes from the expense's own date: "2024-03-05" gives 2024.
 */
const getQuestion = (query: string, date: string) => ({
  bucket: BUCKET.CPA,
  create_query: true as const,
  query,
  app_year: Number(date.slice(0, 4)),
  type: CPAQuestionType.TXN_RELATED,
});

/** None as long as something is missing. */
export const getRequest = (
  expense: ManualExpense,
  source?: ManualExpenseAddSource,
): ManualTransactionRequest | undefined => {
  const { merchantName, note, amount, start_date, deductionValue } = expense;
  const { selectedCategory, selectedL2 } = expense;
  const isDeducted = isDeduction(expense);
  // An amount of 0 counts as missing, and so does a name made of spaces. The trim serves this
  // check alone; the name is sent as typed.
  if (!merchantName.trim() || !amount || !start_date || !deductionValue) return undefined;
  if (isDeducted && !selectedCategory) return undefined;
  // The question follows the user's answer, not the status sent: a medical expense answered with
  // yes goes out as POSSIBLE, with its category and without a question.
  const { value, queryText = '' } = deductionValue;
  return {
    merchant_name: merchantName,
    note,
    amount,
    start_date,
    irs_category: isDeducted ? selectedCategory : null,
    ...(isDeducted && selectedL2 && { l2: selectedL2 }),
    // Medical expenses are decided in a review of their own.
    classification_status:
      source === MANUAL_EXPENSE_ADD_POSSIBLE_SOURCE.MEDICAL_FLOW ? POSSIBLE : value,
    ...(value === CPA_ACTION && getQuestion(queryText, start_date)),
  };
};
