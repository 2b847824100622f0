import { useState } from 'react';
import { CARD_SCREENS, EXPENSE_LOG_ACTIONS, SWIPE_ACTIONS } from '@/constants/classification';
import { SCREENS } from '@/constants/events';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import type { AppNavigation } from '@/kit/navigation/types';
import { logExpenseActionEvent } from '@/services/analytics/events';
import { classifyExpense } from '@/services/transactions/changes';
import type { TaxonomyProps } from '@/shared/Taxonomy';
import type { ExpenseDetailParams } from '@/shared/TransactionList/expenseDetailParams';
import { dispatch } from '@/store/storeRef';
import type { DetailAction } from '../data/actionLooks';

type Options = {
  navigation: AppNavigation;
  params: ExpenseDetailParams;
  expenseIds: TransactionId[];
  expenses: TransactionRecord[];
  leave: () => void;
};

type Request = {
  action: DetailAction;
  txnId?: TransactionId;
  /** The CPA is asked something before the expense is marked for them. */
  asksFirst?: boolean;
};

type OpenTaxonomy = Pick<
  TaxonomyProps,
  'screen' | 'expenseIds' | 'onDone' | 'ignoreSuggestedCategories' | 'continueCPAAction'
>;

/** Decides on the expense, and gives it its IRS category. */
export const useClassification = (options: Options) => {
  const { navigation, params, expenseIds, expenses, leave } = options;
  const [taxonomyState, setTaxonomyState] = useState<OpenTaxonomy>();
  const [showCpaQuestion, setShowCpaQuestion] = useState(false);

  const classifyAndLeave = (txnId: TransactionId, action: DetailAction) => {
    const { fromPossibleCards, afterListActionChange } = params;
    const report = () => params.postAction?.({ expenses, action });
    void dispatch(
      classifyExpense({
        expenseIds: [txnId],
        action,
        screen: SCREENS.expenseDetail,
        afterListActionChange: () => {
          if (!fromPossibleCards) report();
          afterListActionChange?.();
        },
      }),
    );
    // The undo of the cards takes back the latest decision, whichever the backend answers first.
    if (fromPossibleCards) report();
    leave();
  };

  const handleAction = ({ action, txnId = expenseIds[0], asksFirst = true }: Request) => {
    // A second button pressed while the screen slides away would undo the first decision.
    if (asksFirst && !navigation.isFocused()) return;
    if (action === SWIPE_ACTIONS.cpa && asksFirst) {
      setShowCpaQuestion(true);
      return;
    }
    const isCategorised = expenses.some(({ id, irs_category }) => id === txnId && irs_category);
    if (action !== SWIPE_ACTIONS.accept || isCategorised) {
      classifyAndLeave(txnId, action);
      return;
    }
    setTaxonomyState({
      screen: CARD_SCREENS.GroupedCardList,
      expenseIds: [txnId],
      onDone: () => classifyAndLeave(txnId, action),
      // Who does not know the category can ask for it, and then the CPA decides.
      continueCPAAction: () => handleAction({ action: SWIPE_ACTIONS.cpa, txnId, asksFirst: false }),
    });
  };

  const onPressEditCategory = () => {
    logExpenseActionEvent({
      action:
        expenseIds.length > 1
          ? EXPENSE_LOG_ACTIONS.BulkEditCategory
          : EXPENSE_LOG_ACTIONS.EditCategory,
      screen: SCREENS.expenseDetail,
      expenseIds,
    });
    setTaxonomyState({
      screen: CARD_SCREENS.SingleCardList,
      expenseIds: expenseIds.slice(0, 1),
      ignoreSuggestedCategories: true,
    });
  };

  return {
    handleAction,
    onPressEditCategory,
    taxonomyState,
    closeTaxonomy: () => setTaxonomyState(undefined),
    showCpaQuestion,
    setShowCpaQuestion,
  };
};
