/*
 * Finishes a decision that a list or the expense detail has already carried out. It finds the
 * queue the user acted on through `momentOf`, asks for praise if that emptied the category, and
 * returns to the grouped cards where a list is done. An undo entry and a notice follow, as a
 * snackbar for plain decisions and as a toast for splits.
 */
import { BUCKET, SWIPE_ACTIONS } from '@/constants/classification';
import { ABOUT_DECISION } from '@/constants/toasts';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import { useStable } from '@/kit/hooks/useStable';
import { useToast } from '@/kit/ToastBar';
import { themeColor } from '@/kit/theme';
import { pushUndoStack } from '@/services/transactions/undo';
import { dispatch } from '@/store/storeRef';
import { backInPile, type DetailAction, type ListAction } from './cardScreenState';
import type { CategoryCompletion } from './useCategoryCompletion';
import type { Moment } from './useMoments';
import type { ReviewModeState } from './useReviewMode';
import type { ReviewOverlays } from './useReviewOverlays';
import type { ReviewPile } from './useReviewPile';

type Screen = {
  pile: ReviewPile;
  mode: ReviewModeState;
  overlays: ReviewOverlays;
  completion: CategoryCompletion;
  momentOf: (ids: TransactionId[]) => Moment;
};

const idsOf = (txns: readonly TransactionRecord[]) => txns.map(({ id }) => id);

/** What is left to do once a list or the expense detail has classified expenses of the pile. */
export const useListDecisions = ({ pile, mode, overlays, completion, momentOf }: Screen) => {
  const { doors } = overlays;
  const { bucket } = pile;
  const { showToast } = useToast();

  const postClassificationAction = ({ actionType, txns }: ListAction) => {
    const ids = idsOf(txns);
    // Plain decisions put their records into the undo entry and hand the same ids to the snackbar.
    if (actionType !== SWIPE_ACTIONS.split) {
      dispatch(pushUndoStack(ids, backInPile(bucket), { records: txns }));
      doors.openSnackbar(ids);
      return;
    }
    // The empty child list comes before the spread, so a value from `backInPile` would win over
    // it.
    dispatch(pushUndoStack(ids, { child_expense_ids: [], ...backInPile(bucket) }));
    showToast({
      message: `Your expense was split into ${txns[0]?.child_expense_ids?.length ?? 0} expenses`,
      icon: 'TICK_FILLED',
      iconColor: themeColor.velmorGreen,
      about: ABOUT_DECISION,
    });
  };

  return useStable({
    postMultipleMerchant: (done: ListAction) => {
      const moment = momentOf(idsOf(done.txns));
      // Completeness is judged by number alone. With groups of three and two expenses, five
      // decided ones complete the pile and four do not.
      const isComplete = done.txns.length === moment.groups.flat().length;
      if (isComplete && bucket === BUCKET.NORMAL) {
        completion.actions.praise(moment);
        mode.switches.returnToGroups();
      }
      postClassificationAction(done);
    },
    postActionFromSingleMerchantListView: (done: ListAction) => {
      // The callback of the list runs even when the list is not complete, and before the mode can
      // change.
      done.onDone?.();
      if (done.complete) {
        const ids = idsOf(done.txns);
        completion.actions.praiseAfterLastGroup(momentOf(ids), ids);
        mode.switches.returnToGroups();
      }
      postClassificationAction(done);
    },
    postActionFromSingleExpenseDetail: ({ action, expenses }: DetailAction) => {
      const ids = idsOf(expenses);
      // The moment is taken before the undo entry is dispatched, so a render caused by that
      // dispatch cannot change which queue is judged.
      const moment = momentOf(ids);
      postClassificationAction({ actionType: action, txns: expenses });
      completion.actions.praiseAfterLastGroup(moment, ids);
    },
  });
};
