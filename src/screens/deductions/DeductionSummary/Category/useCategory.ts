/*
 * Gathers what the category screen shows: the figures of the tapped category, the expenses behind
 * them and the details that can narrow both. The category comes from the summary's shared period,
 * and its transaction ids are looked up in the expense map. The chosen detail then filters the
 * expenses and narrows the figures, so that list and totals follow the same choice.
 */
import { useMemo, useState } from 'react';
import { CLASSIFICATION_STATUS, L2_ALL_TYPE } from '@/constants/classification';
import { itemizedDeductions } from '@/constants/taxProfileVocabulary';
import type { TransactionRecord } from '@/contract/records/transactions';
import { getExpenseStats } from '@/services/transactions/selectors';
import { useSelector } from '@/store/useSelector';
import { useDeductionSummaryContext } from '../DeductionSummaryContext';
import { findCategory, narrowToDetail } from '../data/categoryRecord';
import type { CategoryDeductionParams } from '../flow';

/**
 * One shared array, so that a year without a list gives the selector the same reference on each
 * run instead of a new empty array.
 */
const NONE: TransactionRecord[] = [];
const NOTHING = { count: 0, amount: 0 };

/** The tapped category in the period of the summary, whole or narrowed to one of its details. */
export const useCategory = ({ selectedCategoryInfo, defaultL2 }: CategoryDeductionParams) => {
  const { summaryItemizedData, expenseMap, selectedMonth } = useDeductionSummaryContext();
  // The default counts for the first render only; later changes of the parameter do not move a
  // choice already made.
  const [chosenL2, setChosenL2] = useState(defaultL2 ?? L2_ALL_TYPE);
  const category = useMemo(
    () => findCategory(summaryItemizedData, selectedCategoryInfo, selectedMonth),
    [summaryItemizedData, selectedCategoryInfo, selectedMonth],
  );
  const name = category.category_display_name;
  const details = useSelector(
    (state) => state.categoryTaxonomy.deduction_categories?.[name]?.l2 ?? undefined,
  );
  const ofYear = useSelector(({ transactionsData, appYear }) =>
    getExpenseStats(transactionsData.allYearsExpenses[appYear] ?? NONE),
  ).NORMAL;
  // Mortgages tell of their interest, and no review finds it.
  const isMortgage = name === itemizedDeductions.MORTGAGE_INTEREST;
  const pending = isMortgage ? NOTHING : ofYear;

  const deductions = useMemo(
    () =>
      (category.txn_ids ?? []).flatMap((id) => {
        // An id without an expense gives undefined here, fails the comparison and is dropped like
        // one that is no longer a deduction. Of the ids 1, 2 and 3, with 2 unknown and 3 decided
        // otherwise, only expense 1 remains.
        const expense = expenseMap.get(id);
        // The figures may be older than the latest decision.
        return expense?.classification_status === CLASSIFICATION_STATUS.DEDUCTION ? expense : [];
      }),
    [category, expenseMap],
  );
  const expenses = useMemo(
    () => (chosenL2 === L2_ALL_TYPE ? deductions : deductions.filter(({ l2 }) => l2 === chosenL2)),
    [deductions, chosenL2],
  );
  // The details present are taken from all deductions of the category, not from the narrowed
  // expenses; otherwise choosing one detail would make the others look empty. Expenses without a
  // detail add nothing to that set.
  return {
    name,
    isMortgage,
    l2Choices: [L2_ALL_TYPE, ...(details ?? [])],
    l2Present: new Set([L2_ALL_TYPE, ...deductions.flatMap(({ l2 }) => l2 || [])]),
    chosenL2,
    setChosenL2,
    /** The category, or its chosen detail. */
    shown: narrowToDetail(category, chosenL2),
    expenses,
    expensesTotal: expenses.reduce((sum, { current_amount }) => sum + current_amount, 0),
    /** Of the whole year and every category. */
    pending,
  };
};

export type CategoryState = ReturnType<typeof useCategory>;
