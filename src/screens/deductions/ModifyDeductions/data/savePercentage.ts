/*
 * Saves the share chosen in the drawer to the expenses and, for two categories, to the tax profile
 * as well. Business use first decides whether the selection covers the whole category, then both
 * kinds of share go through the same save, which patches the expenses and hands over a reload of
 * the itemized data as a callback.
 */
import { EXPENSE_CATEGORIES_V3 } from '@/constants/categories';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import type { ClassificationPatch, TransactionRecord } from '@/contract/records/transactions';
import { notifyError } from '@/services/notices';
import { updateExpense } from '@/services/transactions/changes';
import { fetchItemizedData } from '@/services/transactions/loads';
import { sendChangesAfter } from '@/services/transactions/saveTurns';
import { filterDeductionExpensesByCategory } from '@/services/transactions/selectors';
import { dispatch, getState } from '@/store/storeRef';
import { saveTaxProfileQuestion } from '@/taxProfile/answerSaves';

/**
 * Categories not listed here have no profile question, so only their expenses change.
 */
const QUESTION_OF_CATEGORY = new Map<string, number>([
  [EXPENSE_CATEGORIES_V3.Phone, TAX_PROFILE_QUESTIONS.PHONE_PCT],
  [EXPENSE_CATEGORIES_V3.Internet, TAX_PROFILE_QUESTIONS.INTERNET_PCT],
]);

const save = (expenses: readonly TransactionRecord[], patch: ClassificationPatch) => {
  if (expenses.length === 0) return;
  const { appYear } = getState();
  const ids = expenses.map(({ id }) => id);
  void dispatch(updateExpense(ids, patch, () => void dispatch(fetchItemizedData({ appYear }))));
};

/** The tax profile keeps one share for all phone expenses, and one for the internet. */
const saveToTaxProfile = async (questionId: number, answer: number) => {
  // The failure ends in a notice, so the promise given to sendChangesAfter resolves in that case
  // too.
  try {
    await dispatch(saveTaxProfileQuestion({ questionId, answer, appYear: getState().appYear }));
  } catch {
    notifyError('Your tax profile could not be updated. Please try again.');
  }
};

/** An answer would change the others too. */
const isWholeCategory = (expenses: readonly TransactionRecord[], category: string) => {
  const { transactionsData, appYear } = getState();
  const chosen = new Set(expenses.map(({ id }) => id));
  const deductions = filterDeductionExpensesByCategory(
    transactionsData.allYearsExpenses[appYear] ?? [],
    category,
  );
  // Extra chosen expenses do no harm, but one deduction left out makes it false.
  return deductions.every(({ id }) => chosen.has(id));
};

export const saveBusinessUse = (
  expenses: readonly TransactionRecord[],
  category: string,
  biz_usage_pct: number,
) => {
  // Needed besides the check in save, as an empty selection must not answer the question.
  if (expenses.length === 0) return;
  const question = isWholeCategory(expenses, category)
    ? QUESTION_OF_CATEGORY.get(category)
    : undefined;
  // These expenses then have the share that everybody has, and follow the next answer too.
  if (question !== undefined) sendChangesAfter(saveToTaxProfile(question, biz_usage_pct));
  // Runs after the answer is registered. With all three phone expenses chosen, 40 goes to both
  // places; with two of them, only to those two.
  save(expenses, { biz_usage_pct });
};

export const saveInterestShare = (expenses: readonly TransactionRecord[], interest_pct: number) =>
  save(expenses, { interest_pct });
