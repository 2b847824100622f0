/*
 * Measures how far a finished category brings the user and opens the pop-up when that step is
 * worth showing. Layout effects keep two refs up to date: the counts taken at a fixed point, and
 * the category from which progress is measured. `open` compares the finished category with both,
 * reports impossible figures, and then fills the details. A request to close resets them.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import type { TransactionRecord } from '@/contract/records/transactions';
import { captureSentryEvent } from '@/services/analytics/sinks';
import {
  type CategoryCounts,
  type CompletionDetails,
  getAllPossibleCategoriesCount,
  getRemainingPossibleCards,
  initialCategoryCompletionState,
  keepBehind,
  progressAfter,
} from '../../data/completion';
import type { ExpensesById, Grouping } from '../../data/reviewQueue';

export { initialCategoryCompletionState } from '../../data/completion';

type Inputs = {
  possibleToShowLcCategory?: string;
  learningCategoryArr: readonly string[];
  allExpenses: readonly TransactionRecord[];
  grouping: Grouping;
  possibleExpensesObject: ExpensesById;
  undoCount: number;
  algorithmClassifiedExpenseCount: number;
};

/**
 * Beside the counts stand the three values they were taken with, which tell later whether they are
 * out of date.
 */
type Counted = {
  counts: CategoryCounts;
  expenseCount: number;
  undoCount: number;
  grouping: Grouping;
};

const count = (inputs: Inputs): Counted => ({
  counts: getAllPossibleCategoriesCount(
    inputs.learningCategoryArr,
    inputs.grouping,
    inputs.possibleExpensesObject,
  ),
  expenseCount: inputs.allExpenses.length,
  undoCount: inputs.undoCount,
  grouping: inputs.grouping,
});

/**
 * Decides whether a finished category earns a pop-up. The counts are those of the start of the
 * visit: only against them does a finished category show as progress.
 */
export const useShowCardDoneScreen = (inputs: Inputs) => {
  const { learningCategoryArr, possibleToShowLcCategory, allExpenses, undoCount, grouping } =
    inputs;
  const [categoryCompletionDetails, setDetails] = useState<CompletionDetails>(
    initialCategoryCompletionState,
  );
  // This is empty until the first layout effect has run, and `open` counts on the spot if it is
  // called before that.
  const counted = useRef<Counted>(null);
  // Starts at the category before the current one: with `['A', 'B', 'C']` and `B` under review it
  // is `A`. For the first category, or one not in the list, the index is negative and the result
  // is `undefined`.
  const lastCategoryShown = useRef<string | undefined>(
    possibleToShowLcCategory === undefined
      ? undefined
      : learningCategoryArr[learningCategoryArr.indexOf(possibleToShowLcCategory) - 1],
  );

  // Runs after every render but seldom counts. Counts taken at an undo length of 2 survive growth
  // to 3, which is a normal decision, and the return to 2. A length of 1 means that something
  // older was undone, so they are taken again.
  useLayoutEffect(() => {
    const last = counted.current;
    if (
      !last ||
      last.expenseCount !== allExpenses.length ||
      last.grouping !== grouping ||
      undoCount < last.undoCount
    )
      counted.current = count(inputs);
  });
  useLayoutEffect(() => {
    lastCategoryShown.current = keepBehind(
      learningCategoryArr,
      lastCategoryShown.current,
      possibleToShowLcCategory,
    );
  }, [learningCategoryArr, possibleToShowLcCategory]);

  const open = (title: string) => {
    const { counts } = counted.current ?? count(inputs);
    const lastShown = lastCategoryShown.current;
    const { algorithmClassifiedExpenseCount } = inputs;
    // Expenses classified by the algorithm are not part of the total: 120 expenses with 20 of
    // those leave 100.
    const progress = progressAfter({
      categories: learningCategoryArr,
      counts,
      finished: title,
      lastShown,
      total: allExpenses.length - algorithmClassifiedExpenseCount,
    });
    if (!progress) return;
    const facts = {
      totalExpenses: allExpenses.length,
      algorithmClassifiedExpenseCount,
      allPossibleCategoriesCount: counts,
      learningCategoryArr,
    };
    // Both reports leave the flow going, so the pop-up can still open after them.
    if (Number.isNaN(progress.previous))
      captureSentryEvent('invalid_possible_expenses', { ...facts, lastCategoryShown: lastShown });
    if (progress.current < 0)
      captureSentryEvent('negative_completed_percentage', {
        ...facts,
        remainingPossibleCards: getRemainingPossibleCards(learningCategoryArr, counts, title),
        category: title,
      });
    if (!progress.isWorthShowing) return;
    // The marker moves only when the pop-up opens. After a category that was not worth showing,
    // the next one is measured from the older marker.
    lastCategoryShown.current = title;
    setDetails({
      open: true,
      title,
      prevPercentageCompleted: progress.previous,
      newPercentageCompleted: progress.current,
      lastCategoryShown: lastShown,
    });
  };

  const setCategoryCompletionDetails = (request: { open: boolean; title: string }) => {
    if (request.open) open(request.title);
    else setDetails(initialCategoryCompletionState);
  };

  return { categoryCompletionDetails, setCategoryCompletionDetails };
};
