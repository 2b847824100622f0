/*
 * Runs each action on rows of the list, from the questions before it to the toast and the undo
 * after it. handleAction takes a snapshot of the rows, then may stop to ask for a category, a
 * confirmation or the CPA question. Only when the answers are in does it clear the selection,
 * dispatch the change and call finish, which shows the toast and tells the screen. The snapshot
 * travels along to undo, which writes the old values back. The questions are promises or state
 * that the overlays of the list settle.
 */
import { useRef, useState } from 'react';
import {
  CARD_SCREENS,
  CLASSIFICATION_STATUS,
  EXPENSE_ACTION_INTERFACES,
  EXPENSE_ACTION_TYPES,
  EXPENSE_LOG_ACTIONS,
  SWIPE_ACTIONS,
  type SwipeAction,
} from '@/constants/classification';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { logExpenseActionEvent } from '@/services/analytics/events';
import {
  classifyDeposit,
  classifyExpense,
  updateDeposit,
  writeExpenseValues,
} from '@/services/transactions/changes';
import { dispatch } from '@/store/storeRef';
import type { ActionRequest, Selection, TransactionListProps } from './types';
import { getUndoPatches } from './undoPatches';
import { useEditCategoryWarning } from './useEditCategoryWarning';
import { useListToasts } from './useListToasts';
import { useTaxonomyStep } from './useTaxonomyStep';

const _interface = EXPENSE_ACTION_INTERFACES.List;
const ANY_CATEGORY = 'Any';
const NO_QUESTION = { open: false, ids: [] as TransactionId[] };

type Options = {
  props: TransactionListProps;
  expenses: readonly TransactionRecord[];
  selection: Selection;
  clearSelection: () => void;
};

/**
 * Follows the order of the ids and not that of the list, and drops ids without a row: for ids c,
 * a, x and rows a, b, c it gives c, a.
 */
const rowsOf = (expenses: readonly TransactionRecord[], ids: readonly TransactionId[]) => {
  const wanted = new Set(ids);
  const rows = new Map(expenses.filter(({ id }) => wanted.has(id)).map((row) => [row.id, row]));
  return ids.flatMap((id) => rows.get(id) ?? []);
};

/** Whatever can be done to rows of the list, with the questions that come before. */
export const useListActions = ({ props, expenses, selection, clearSelection }: Options) => {
  const { isIncome = false, currentScreen, postActionFromListView } = props;
  const { showSnackbarOnAction = true, snackbarBottomMargin = 30 } = props;
  const navigation = useAppNavigation();
  const toasts = useListToasts({
    isShown: showSnackbarOnAction,
    bottomOffset: snackbarBottomMargin,
  });
  const { taxonomyState, assignCategory } = useTaxonomyStep();
  const { editIRSConfirmationBS, confirmDeductionsOnly } = useEditCategoryWarning();
  const [cpaQuestionDetails, setCpaQuestionDetails] = useState(NO_QUESTION);
  // A ref, because a new value needs no drawing: it is read when rows begin to leave, to choose
  // the side to which they slide.
  const lastAction = useRef<SwipeAction>(undefined);

  const undo = (txns: TransactionRecord[]) => {
    if (!isIncome) {
      logExpenseActionEvent({
        action: EXPENSE_LOG_ACTIONS.Undo,
        _interface,
        screen: currentScreen,
        expenseIds: txns.map(({ id }) => id),
        ActionType: EXPENSE_ACTION_TYPES.toast,
      });
    }
    // Rows that had the same values share one dispatch: five rows of which three were alike and
    // two alike among themselves need two. None is awaited, so the toast comes at once.
    for (const { ids, patch } of getUndoPatches(txns))
      void dispatch(isIncome ? updateDeposit(ids, patch) : writeExpenseValues(ids, patch));
    toasts.showReverted();
    postActionFromListView?.({ txns, actionType: SWIPE_ACTIONS.undo });
  };

  const finish = (txns: TransactionRecord[], action: SwipeAction) => {
    toasts.showDone(txns, action, () => undo(txns));
    postActionFromListView?.({ txns, actionType: action });
  };

  const pickCategory = (expenseIds: TransactionId[]) =>
    new Promise<string | null>((resolve) => {
      navigation.navigate('EditExpenseIrsCategory', {
        expenseIds,
        isTaxonomy: true,
        // The promise settles only through this callback; a null category means that nothing was
        // picked, and pickAndAssign then ends without a change.
        onGoBack: ({ newCategory }) => resolve(newCategory),
      });
    });

  const pickAndAssign = async (expenseIds: TransactionId[]) => {
    const category = await pickCategory(expenseIds);
    return category ? assignCategory({ expenseIds, category }) : undefined;
  };

  const assignBeforeAccept = (
    expenseIds: TransactionId[],
    [first]: TransactionRecord[],
    isSwiped: boolean,
  ) => {
    // Taken with the buttons, the accept goes straight to the category step under its own screen
    // name; only a swipe looks at the suggestions.
    if (!isSwiped)
      return assignCategory({ expenseIds, screen: CARD_SCREENS.SingleMerchantListView });
    const suggested = first?.suggested_categories?.[0];
    // The first suggestion of the first row decides for all ids. Without one, or with 'Any', the
    // user picks a category on the other screen before the step opens.
    return !suggested || suggested === ANY_CATEGORY
      ? pickAndAssign(expenseIds)
      : assignCategory({ expenseIds });
  };

  const editCategory = async (txns: TransactionRecord[], selectedExpenses: TransactionId[]) => {
    const deductions = txns.filter(
      ({ classification_status }) => classification_status === CLASSIFICATION_STATUS.DEDUCTION,
    );
    const isOnlyDeductions = deductions.length === txns.length;
    // When rows other than deductions are selected, the user must agree to go on with the
    // deductions alone. Of four rows with three deductions, only those three get the category and
    // appear in the toast.
    if (!isOnlyDeductions && !(await confirmDeductionsOnly({ deductions, selectedExpenses })))
      return;
    // Backing out of either step gives undefined, and the selection stays as it was.
    if (!(await pickAndAssign(deductions.map(({ id }) => id)))) return;
    clearSelection();
    finish(deductions, SWIPE_ACTIONS.editCategory);
  };

  const handleAction = async (request: ActionRequest) => {
    const { action, actionType, showCpaQuestion = true } = request;
    let ids = [...(request.expenseIds ?? selection)];
    // As they are before the action: this is what an undo brings back.
    let txns = rowsOf(expenses, ids);
    lastAction.current = action;
    if (action === SWIPE_ACTIONS.editCategory) {
      await editCategory(txns, ids);
      return;
    }
    if (action === SWIPE_ACTIONS.cpa && showCpaQuestion) {
      // Nothing is dispatched yet. The action goes through when handleAction is called again with
      // showCpaQuestion set to false.
      setCpaQuestionDetails({ open: true, ids });
      return;
    }
    if (action === SWIPE_ACTIONS.accept && !isIncome) {
      const isSwiped = actionType === EXPENSE_ACTION_TYPES.swipe;
      const done = await assignBeforeAccept(ids, txns, isSwiped);
      // Nothing was categorised, so nothing is accepted and the selection is kept for another try.
      if (!done?.length) return;
      ids = done;
      // Narrowed from the snapshot, so that undo covers just the accepted rows and still has their
      // values from before the category was given.
      txns = rowsOf(txns, done);
    }
    clearSelection();
    const origin = { action, ActionType: actionType, screen: currentScreen, _interface };
    // At once, so that the screen can keep the rows while it asks for their category.
    if (isIncome) void dispatch(classifyDeposit({ ...origin, depositIds: ids }));
    else await dispatch(classifyExpense({ ...origin, expenseIds: ids }));
    finish(txns, action);
  };

  return {
    handleAction,
    lastAction,
    cpaQuestionDetails,
    closeCPAQuestion: () => setCpaQuestionDetails(NO_QUESTION),
    taxonomyState,
    editIRSConfirmationBS,
  };
};
