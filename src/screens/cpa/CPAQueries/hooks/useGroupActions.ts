import { SWIPE_ACTIONS, type SwipeAction } from '@/constants/classification';
import { SCREENS } from '@/constants/events';
import type { TransactionRecord } from '@/contract/records/transactions';
import { classifyExpense, writeExpenseValues } from '@/services/transactions/changes';
import { getUndoPatches } from '@/shared/TransactionList/undoPatches';
import { useListToasts } from '@/shared/TransactionList/useListToasts';
import { dispatch } from '@/store/storeRef';
import { getOpenStatus } from '../data/questions';
import { groupNow, messagesNow } from '../data/storedQuestions';

type Request = {
  id: number;
  action: SwipeAction;
  canShowSnackbar?: boolean;
  /** The group as an undo brings it back; without it as it is now. */
  before?: TransactionRecord[];
};

const openStatusOf = (id: number) => getOpenStatus(messagesNow(id));

/** Decides on the expenses that a question is about. */
export const useGroupActions = (
  changeQuestionState: (id: number, status: string) => Promise<boolean>,
) => {
  const toasts = useListToasts({ isShown: true, bottomOffset: 30 });

  const undoHandler = (id: number, before: TransactionRecord[]) => {
    void changeQuestionState(id, openStatusOf(id));
    for (const { ids, patch } of getUndoPatches(before))
      void dispatch(writeExpenseValues(ids, patch));
    toasts.showReverted();
  };

  /** Gives the group as it was before. */
  const handleAction = ({ id, action, canShowSnackbar = true, before }: Request) => {
    const group = groupNow(id);
    const snapshot = before ?? group;
    void dispatch(
      classifyExpense({
        expenseIds: group.map((expense) => expense.id),
        action,
        screen: SCREENS.expenseDetail,
      }),
    );
    if (canShowSnackbar || action === SWIPE_ACTIONS.reject)
      toasts.showDone(snapshot, action, () => undoHandler(id, snapshot));
    return snapshot;
  };

  /** The user thinks again while choosing the category: the CPA keeps the expenses. */
  const giveBackToCpa = (id: number) => {
    handleAction({ id, action: SWIPE_ACTIONS.cpa, canShowSnackbar: false });
    void changeQuestionState(id, openStatusOf(id));
  };

  return { handleAction, giveBackToCpa };
};
