/*
 * Gives the picker a function that logs a category change, writes it and then offers to undo it.
 * The old records are captured before the write and travel in the toast's handler, so the undo
 * needs nothing from the screen that started it.
 */
import { EXPENSE_CATEGORIES_V3 } from '@/constants/categories';
import { EXPENSE_LOG_ACTIONS } from '@/constants/classification';
import { TOAST_INFO } from '@/constants/toasts';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import { useToast } from '@/kit/ToastBar';
import { logExpenseActionEvent } from '@/services/analytics/events';
import { updateExpense, writeExpenseValues } from '@/services/transactions/changes';
import { groupPatches } from '@/services/transactions/groupedPatches';
import { getExpensesByIds } from '@/services/transactions/selectors';
import { dispatch, getState } from '@/store/storeRef';

const BOTTOM_OFFSET = 30;

type Options = { screen: string; shouldShowSnackbar: boolean };

/** Writes a category to expenses; the toast that tells of it can take it back. */
export const useCategoryWrite = ({ screen, shouldShowSnackbar }: Options) => {
  const { showToast } = useToast();

  const undo = (previous: TransactionRecord[]) => {
    // Absent values become null, so the undo writes them back as empty instead of leaving them out
    // of the patch. The two percentages are restored along with the category.
    const patches = groupPatches(
      previous.map(({ id, irs_category = null, biz_usage_pct = null, interest_pct = null }) => [
        id,
        { irs_category, biz_usage_pct, interest_pct },
      ]),
    );
    for (const { ids, patch } of patches) void dispatch(writeExpenseValues(ids, patch));
    if (shouldShowSnackbar)
      showToast({ message: TOAST_INFO.undo.message, bottomOffset: BOTTOM_OFFSET });
  };

  return async (expenseIds: TransactionId[], category: string) => {
    // Must be read before the dispatch; afterwards the store would yield the new category and the
    // undo would restore that.
    const previous = getExpensesByIds(getState(), expenseIds);
    const { EditCategory, BulkEditCategory } = EXPENSE_LOG_ACTIONS;
    logExpenseActionEvent({
      action: expenseIds.length > 1 ? BulkEditCategory : EditCategory,
      screen,
      expenseIds,
    });
    // Awaited so that the toast appears after the update has finished; if it rejects, no toast is
    // shown.
    await dispatch(updateExpense(expenseIds, { irs_category: category }));
    // The medical category is written like the others but gets no toast, and so no undo from here.
    if (!shouldShowSnackbar || category === EXPENSE_CATEGORIES_V3.Medical) return;
    showToast({
      message: TOAST_INFO.categoryUpdate.message,
      actionText: 'UNDO',
      actionPressHandler: () => undo(previous),
      bottomOffset: BOTTOM_OFFSET,
    });
  };
};
