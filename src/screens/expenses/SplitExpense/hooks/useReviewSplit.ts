/*
 * Shows the finished parts for a last look and sends them to the backend. On confirm, the split is
 * submitted first; a failure is reported and ends there, with the screen still open. After a
 * success the screen is left, the totals are marked obsolete, the new children are handed to the
 * store, and the category details follow. Last, the caller's postAction learns of the split
 * parent.
 */
import { useEffect } from 'react';
import {
  EXPENSE_LOG_ACTIONS,
  type ExpenseLogAction,
  SWIPE_ACTIONS,
} from '@/constants/classification';
import { TAB_BAR_ROUTE_NAMES } from '@/constants/routeNames';
import type { TransactionRecord } from '@/contract/records/transactions';
import { useWhenInFront } from '@/kit/hooks';
import { goTo } from '@/kit/navigation/goTo';
import type { ScreenProps } from '@/kit/navigation/types';
import { useEffectEvent } from '@/platform/effectEvent';
import { logExpenseActionEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { notify, notifyError } from '@/services/notices';
import { submitSplit } from '@/services/submissions/kinds';
import { postExpenseSplitAction } from '@/services/transactions/additions';
import { updateExpense } from '@/services/transactions/changes';
import { setItemizedObsolete, setTxnTotalSummaryObsolete } from '@/services/transactions/statuses';
import { useSubmission } from '@/shared/hooks/useSubmission';
import { useGetSplitChildDetail } from '@/shared/SplitParts';
import { dispatch, getState } from '@/store/storeRef';
import type { SplitPart } from '../data/splitRules';
import { countScreensToClose } from '../data/wayBack';

const { SEReviewSplitScreen, SEReviewSplitBack, SEReviewSplitContinue } = EXPENSE_LOG_ACTIONS;

type Props = Pick<ScreenProps<'ReviewSplitExpense'>, 'navigation' | 'route'>;

/**
 * A null category is turned into undefined before it is sent.
 */
const describe = ({ irs_category, current_amount, classification_status }: SplitPart) => ({
  irs_category: irs_category ?? undefined,
  amount: current_amount,
  classification_status,
});

/** The backend splits without the details of the categories, so these follow. */
const saveDetails = (parts: readonly SplitPart[], children: readonly TransactionRecord[]) => {
  parts.forEach(({ l2, irs_category, current_amount }, index) => {
    const child = children[index];
    // Children are matched to parts by position, so category and amount must agree as well. A part
    // of 40 that meets a child of 30 is skipped, and its l2 does not land on the wrong child.
    if (!l2 || child?.irs_category !== irs_category || child.current_amount !== current_amount)
      return;
    void dispatch(updateExpense([child.id], { l2 }));
  });
};

export const useReviewSplit = ({ navigation, route }: Props) => {
  const { expenses, transactionId, postAction } = route.params;
  const whenInFront = useWhenInFront();
  const submission = useSubmission(() => submitSplit(getState().appYear));
  const { expense: parent } = useGetSplitChildDetail({ transactionId });

  const log = (action: ExpenseLogAction) =>
    logExpenseActionEvent({
      action,
      screen: 'ReviewSplitExpense',
      expenseIds: [transactionId],
      childExpenses: expenses,
    });

  // Logged once, when the screen mounts, and not again on later renders.
  const logOpening = useEffectEvent(() => log(SEReviewSplitScreen));
  useEffect(() => logOpening(), []);

  const leave = () => {
    const { routes } = navigation.getState();
    // With tabs, ExpenseDetail, SplitExpense and this screen open, the count is 4 - 1 = 3 and the
    // tabs remain. Without a known starting screen it is undefined, and the expenses tab is opened
    // instead.
    const count = countScreensToClose(routes);
    if (count) navigation.pop(count);
    else goTo(navigation, 'tabBarScreens', { screen: TAB_BAR_ROUTE_NAMES.expenses });
  };

  const create = async () => {
    try {
      // The await keeps a rejection inside this try; a bare return would let it pass the catch.
      return await submission.send({
        parent_expense_id: transactionId,
        split_details: expenses.map(describe),
      });
    } catch (error) {
      captureSentryException(error, 'postCreateSplitExpenses');
      notifyError(submission.explain('The expense could not be split. Please try again.'));
      return undefined;
    }
  };

  return {
    parent,
    parts: expenses,
    goBack: () => {
      navigation.goBack();
      log(SEReviewSplitBack);
    },
    confirm: async () => {
      log(SEReviewSplitContinue);
      const created = await create();
      // Nothing in the store has been touched so far, so the person can simply confirm again.
      if (!created) return;
      // Comes before the store work is awaited, so leaving does not depend on how long that takes.
      whenInFront(leave, () => notify({ message: 'Your expense was split.' }));
      const { parent_expense_id, child_expenses_details } = created;
      // The parent's id is spread over by the child, so a value of the child's own wins.
      const children = child_expenses_details.map((child) => ({ parent_expense_id, ...child }));
      dispatch(setTxnTotalSummaryObsolete());
      dispatch(setItemizedObsolete());
      await dispatch(
        postExpenseSplitAction({ childExpenses: children, parentExpenseId: parent_expense_id }),
      );
      // Waits for the split action above, so the updates start only after the children have been
      // handed over.
      saveDetails(expenses, children);
      if (!parent) return;
      // This parent was read before the split, so the ids of its new children are added by hand.
      const split = { ...parent, child_expense_ids: children.map(({ id }) => id) };
      postAction?.({ expenses: [split], action: SWIPE_ACTIONS.split });
    },
  };
};
