/*
 * Gathers the state and handlers of the detail screen into one object that its components read. It
 * looks up the parent expense and the learning card in the store, adds the classification and edit
 * hooks, and derives from the first expense which parts may be shown. Classifying, going back and
 * finishing a list action share one exit, leave, which acts only while this screen is in front.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import {
  BUCKET,
  CLASSIFICATION_STATUS,
  EXPENSE_LOG_ACTIONS,
  TXN_STATE,
} from '@/constants/classification';
import { SCREENS } from '@/constants/events';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import { businessShareOf } from '@/contract/shares';
import { useBackHandler, useIfInFront } from '@/kit/hooks';
import { useStable } from '@/kit/hooks/useStable';
import { goBack } from '@/kit/NavBar/goBack';
import type { AppNavigation } from '@/kit/navigation/types';
import { setExpenseActionTime } from '@/services/actions/bookkeeping';
import { logExpenseActionEvent } from '@/services/analytics/events';
import { getTotalAndDeductionAmountFromExpenses } from '@/services/transactions/selectors';
import type { ExpenseDetailParams, ListAction } from '@/shared/TransactionList';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { useClassification } from './useClassification';
import { useEditMode } from './useEditMode';

const { DEDUCTION, NON_DEDUCTION } = CLASSIFICATION_STATUS;
/**
 * One shared array, so that expenseIds keeps its identity between renders when the parameter is
 * absent.
 */
const NO_IDS: TransactionId[] = [];

type Options = {
  navigation: AppNavigation;
  params: ExpenseDetailParams;
  /** At least one. */
  expenses: TransactionRecord[];
};

/** Everything that the detail of an expense, or of a merchant's expenses, shows and does. */
export const useExpenseDetail = ({ navigation, params, expenses }: Options) => {
  const { expenseIds = NO_IDS, disabled = false } = params;
  // For a group, the first expense supplies the category, classification and business share, while
  // the total is computed from the whole list.
  const [expense] = expenses;
  // Counts the requested ids rather than the expenses found, so a group stays a group even when
  // only one of its expenses is left.
  const isGroupDetails = expenseIds.length > 1;

  // The parent is searched among the parents of the current app year. A group, an expense without
  // a parent id, or a year without a list gives undefined.
  const parentExpense = useSelector(({ transactionsData, appYear }) =>
    isGroupDetails || !expense.parent_expense_id
      ? undefined
      : transactionsData.allYearsParentExpenses[appYear]?.find(
          ({ id }) => id === expense.parent_expense_id,
        ),
  );
  const cardDetails = useSelector(
    ({ categoryTaxonomy }) =>
      categoryTaxonomy.expense_txn_categories[expense.txn_category ?? '']?.learning_card ||
      undefined,
  );

  // What comes late must not close the screen that has taken this one's place.
  const ifInFront = useIfInFront();
  const leave = () => ifInFront(() => goBack(navigation));
  const classification = useClassification({ navigation, params, expenseIds, expenses, leave });
  const edit = useEditMode(expense);
  const [showHeaderTaxTip, setShowHeaderTaxTip] = useState(false);
  const [l2BottomSheetOpen, setL2BottomSheetOpen] = useState(false);
  const [isBusinessUsageOpen, setIsBusinessUsageOpen] = useState(false);

  // The stable callback makes this run on each focus instead of on each render. The void matters
  // too: a focus effect may return only a cleanup function or nothing, not the result of a
  // dispatch.
  useFocusEffect(useCallback(() => void dispatch(setExpenseActionTime()), []));

  const onBackPress = () => {
    logExpenseActionEvent({
      action: EXPENSE_LOG_ACTIONS.GroupExpenseList,
      screen: SCREENS.expenseDetail,
      expenseIds,
    });
    leave();
  };
  useBackHandler(onBackPress);

  // The list keeps what it was given when an action began.
  const { postActionFromList } = useStable({
    // With expenses 1, 2 and 3 on screen, an action on 1 and 2 is reported with complete false and
    // the screen stays. An action on all three is reported with complete true, then the completion
    // callback gets the ids, and only then does the screen close.
    postActionFromList: ({ txns, actionType }: ListAction) => {
      const ids = txns.map(({ id }) => id);
      // What the action took is still shown or already gone; either way nothing else may be left.
      const complete = expenses.every(({ id }) => ids.includes(id));
      params.postActionFromSingleMerchantListView?.({ txns, actionType, complete });
      if (!complete) return;
      params.onSingleMerchantListViewComplete?.(ids);
      leave();
    },
  });

  const isDeduction = expense.classification_status === DEDUCTION;
  // Only a single, enabled expense in the normal bucket can be split, and only if it has no parts
  // yet; a missing and an empty list of children both count as none.
  const isSplittable =
    !isGroupDetails &&
    !disabled &&
    expense.bucket === BUCKET.NORMAL &&
    !expense.child_expense_ids?.length;
  // The two hooks are spread into the same object, so their names must stay distinct: a later one
  // would silently replace an earlier one.
  return {
    navigation,
    params,
    expense,
    expenses,
    expenseIds,
    isGroupDetails,
    parentExpense,
    cardDetails,
    totalAmount: getTotalAndDeductionAmountFromExpenses(expenses).totalAmount,
    businessUsagePct: businessShareOf(expense),
    deductibleAmount: expense.tax_deductible_amount,
    showIRSCategory: isDeduction,
    isSplittable,
    isAIMarkedNonDeduction:
      expense.classification_status === NON_DEDUCTION && expense.state !== TXN_STATE.USER_ACCEPTED,
    showEditButton: !isGroupDetails && !parentExpense && !edit.isEdit && !disabled,
    ...edit,
    ...classification,
    showHeaderTaxTip,
    setShowHeaderTaxTip,
    l2BottomSheetOpen,
    setL2BottomSheetOpen,
    isBusinessUsageOpen,
    setIsBusinessUsageOpen,
    postActionFromList,
    onBackPress,
  };
};

/**
 * Derived from the hook, so the components that take the detail follow each change to what it
 * returns.
 */
export type ExpenseDetailValue = ReturnType<typeof useExpenseDetail>;
