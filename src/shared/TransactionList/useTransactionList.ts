/*
 * Joins the drawn rows, the selection and the actions into the one value that the pieces of a list
 * read. Items pass through useShownRows, which gives the rows and the selection; useListActions
 * then works on both and clears the selection through a callback. The handlers here decide what a
 * tap, a select-all or the single button does, and are made stable before they are returned. Props
 * go in first, and the results and defaults are laid over them.
 */
import { useMemo } from 'react';
import { EXPENSE_LOG_ACTIONS, SWIPE_ACTIONS } from '@/constants/classification';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import { useStable } from '@/kit/hooks/useStable';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { logClickEvent, logExpenseActionEvent } from '@/services/analytics/events';
import { updateExpense } from '@/services/transactions/changes';
import { getTransactionCurrentAmount } from '@/services/transactions/selectors';
import { dispatch } from '@/store/storeRef';
import { TRANSACTION_SELECT_MODES } from './modes';
import { rowsById } from './rowIndex';
import { select } from './selection';
import { NOTHING_SELECTED } from './shownRows';
import type { TransactionListProps } from './types';
import { useListActions } from './useListActions';
import { useShownRows } from './useShownRows';

const NONE: TransactionId[] = [];

/** The behaviour of one list; its pieces read the result through `TransactionListContext`. */
export const useTransactionList = (props: TransactionListProps) => {
  const { items, selectMode = TRANSACTION_SELECT_MODES.NONE, preSelectedIds = NONE } = props;
  const { actionIcons, currentScreen, canGoToDetail = true, isTaxonomy = false } = props;
  const navigation = useAppNavigation();
  const { expenses, selection, setSelection, ...motion } = useShownRows({
    items,
    selectMode,
    preSelectedIds,
    // Names actions before its declaration. That works because the function is called from an
    // effect, after this render has run to its end. Accepted rows leave to the right, and so do
    // all rows in the taxonomy overlay.
    leaveToRight: () => isTaxonomy || actions.lastAction.current === SWIPE_ACTIONS.accept,
  });
  const clearSelection = () => setSelection(NOTHING_SELECTED);
  const actions = useListActions({ props, expenses, selection, clearSelection });

  // Adds the current amounts of the drawn rows that are selected: with 10, 20 and 5 and the first
  // and last selected, it is 15. A selected id without a drawn row adds nothing.
  const totalSelectedAmount = useMemo(
    () =>
      selection.size === 0
        ? 0
        : expenses.reduce(
            (sum, { id, current_amount }) => (selection.has(id) ? sum + current_amount : sum),
            0,
          ),
    [expenses, selection],
  );

  // A row that slides away has been decided already.
  const isStaying = (id: TransactionId) => !rowsById(expenses).get(id)?.isExiting;

  const handleSelectTransaction = (ids: readonly TransactionId[]) => {
    const staying = ids.filter(isStaying);
    // When all tapped rows are sliding away, the selection is left alone. How the ids combine with
    // those selected before depends on the select mode.
    if (staying.length > 0) setSelection((before) => select(before, staying, selectMode));
  };

  const handleSelectAllClick = () => {
    logClickEvent({
      short_desc: 'ToggleMainCheckbox',
      text: 'Select all',
      type: CLICK_EVENT_TYPE.IMAGE,
      screen: currentScreen,
      extraParams: {
        interface: currentScreen,
        prevSelected: selection.size,
        total: expenses.length,
        checked: selection.size === expenses.length,
        eventType: 'ButtonPress',
        moreInfo: 'triggered before onPress of Select All',
      },
    });
    // With at least one row selected, the press clears everything: at 1 of 10 the first press
    // gives 0 and the second gives all 10, less those that are sliding away.
    const ids = expenses.map(({ id }) => id).filter(isStaying);
    setSelection(selection.size > 0 ? NOTHING_SELECTED : new Set(ids));
  };

  const openDetailScreen = (row: TransactionRecord) => {
    // Comes before the split into deposits and expenses, so such a list never navigates from here
    // and logs no click on details.
    if (!canGoToDetail) {
      handleSelectTransaction([row.id]);
      return;
    }
    if (row.isDeposit) {
      navigation.navigate('DepositDetail', { navBarText: '', depositIds: [row.id] });
      return;
    }
    logExpenseActionEvent({
      action: EXPENSE_LOG_ACTIONS.ClickDetails,
      _interface: 'list',
      screen: currentScreen,
      expenseIds: [row.id],
      fromPossibleCards: false,
    });
    navigation.navigate('ExpenseDetail', {
      navBarText: '',
      expenseIds: [row.id],
      disabled: props.disableEditInDetailView,
      // Reports what was done on the detail screen to the same callback as actions of the list,
      // marked with isExpenseDetail so that the two can be told apart. It goes through operations,
      // which is declared below but exists by the time a row can be tapped.
      postAction: (done) =>
        operations.postActionFromDetail({
          txns: done.expenses,
          actionType: done.action,
          isExpenseDetail: true,
        }),
      afterListActionChange: null,
      fromPossibleCards: false,
    });
  };

  const singleButtonAction = async () => {
    if (!actionIcons.buttonAction) return;
    // The selection is cleared only after the action has finished; if it throws, the rows stay
    // selected.
    await actionIcons.buttonAction(selection, { navigation });
    clearSelection();
  };

  // The same functions at every drawing: a row redraws only when what it shows has changed.
  const operations = useStable({
    handleSelectTransaction,
    handleSelectAllClick,
    handleAction: actions.handleAction,
    openDetailScreen,
    singleButtonAction,
    // Wrapped, so that the optional callback is looked up when the press happens and may be
    // absent.
    onLongPress: () => props.onLongPressAction?.(),
    closeCPAQuestion: actions.closeCPAQuestion,
    // Writes the same detail to every selected expense and leaves the selection in place.
    saveL2: (l2: string) => dispatch(updateExpense([...selection], { l2 })),
    postActionFromDetail: (done: Parameters<NonNullable<typeof props.postActionFromListView>>[0]) =>
      props.postActionFromListView?.(done),
  });

  // Together, so that a list of deposits is known to tell of deposits.
  const categorising = props.isIncome
    ? { isIncome: true as const, postTaxonomyEditCategory: props.postTaxonomyEditCategory }
    : { isIncome: false as const, postTaxonomyEditCategory: props.postTaxonomyEditCategory };

  // The order matters: props come first, so that the defaults below replace values that were left
  // undefined.
  return {
    ...props,
    ...operations,
    ...categorising,
    selectMode,
    canGoToDetail,
    isTaxonomy,
    isGrouped: props.isGrouped ?? false,
    disableRowSwipe: props.disableRowSwipe ?? false,
    showSuggestion: props.showSuggestion ?? false,
    getGroupExpenseAmount: props.getGroupExpenseAmount ?? getTransactionCurrentAmount,
    expenses,
    selectedTransactionsIds: selection,
    totalSelectedAmount,
    cpaQuestionDetails: actions.cpaQuestionDetails,
    taxonomyState: actions.taxonomyState,
    editIRSConfirmationBS: actions.editIRSConfirmationBS,
    ...motion,
  };
};

/**
 * Derived from the hook, so that a field added to its result reaches the readers of the context
 * without a second declaration.
 */
export type TransactionListValue = ReturnType<typeof useTransactionList>;
