/*
 * Runs the undo of a split in a sheet with two pages: first the parts, then a question whether to
 * discard them. The body's button leads to the second page, whose button calls discardSplit. Only
 * after the backend has deleted the parts are the cached totals marked obsolete and the caller
 * told through handleCardUndo. The two pages differ in height, so page and snapPoints change one
 * after the other, with one shared timer between them.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { EXPENSE_LOG_ACTIONS, type ExpenseLogAction } from '@/constants/classification';
import type { TransactionRecord } from '@/contract/records/transactions';
import { BottomSheetStack } from '@/kit/BottomSheet';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { useEffectEvent } from '@/platform/effectEvent';
import { logExpenseActionEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { postDiscardSplitExpenses } from '@/services/api/transactions';
import { notifyError } from '@/services/notices';
import { setItemizedObsolete, setTxnTotalSummaryObsolete } from '@/services/transactions/statuses';
import { dispatch } from '@/store/storeRef';
import { SplitExpenseUndoBottomSheetBody } from './SplitExpenseUndoBottomSheetBody';
import { SplitExpenseUndoBottomSheetConfirm } from './SplitExpenseUndoBottomSheetConfirm';
import { useGetSplitChildDetail } from './useGetSplitChildDetail';

type Props = {
  /** The expense that was split. */
  expense: TransactionRecord;
  onClose: () => void;
  /**
   * Called only after the backend has accepted the discard, so the caller need not ask again.
   */
  handleCardUndo: (options: { hasUserConfirmedSplitUndo: boolean }) => void;
};

/**
 * Positions of the items in the stack below; reordering those means changing these numbers.
 */
const REVIEW_PAGE = 0;
const CONFIRM_PAGE = 1;
const FULL_HEIGHT = ['100%'];
const CONFIRM_HEIGHT = [300];
const PAGE_DELAY_MS = 250;

const {
  SESplitUndoBottomSheet: REVIEW_SEEN,
  SESplitUndoBottomSheetAction: REVIEW_ACTION,
  SESplitUndoBottomSheetDiscard: CONFIRM_SEEN,
  SESplitUndoBottomSheetDiscardAction: CONFIRM_ACTION,
  SESplitUndoBottomSheetClose: CLOSED,
} = EXPENSE_LOG_ACTIONS;

/** Undoing a split deletes its parts, so these are shown first. */
export const SplitExpenseUndoBottomSheet = ({ expense, onClose, handleCardUndo }: Props) => {
  const navigation = useAppNavigation();
  const { name: screen } = useRoute();
  // Looked up once on mount, so the parts stay listed while they are being deleted. An expense
  // without parts gives an empty list.
  const { childExpenses = [] } = useGetSplitChildDetail({ expense });
  const [page, setPage] = useState(REVIEW_PAGE);
  const [snapPoints, setSnapPoints] = useState<(string | number)[]>(FULL_HEIGHT);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Keeps a pending page or height change from running after the sheet is gone.
  useEffect(() => () => clearTimeout(timer.current), []);

  const log = (action: ExpenseLogAction, ActionType = '') =>
    logExpenseActionEvent({
      action,
      ActionType,
      screen,
      expenseIds: [expense.id],
      childExpenses,
    });

  const logPage = useEffectEvent(() => {
    log(page === REVIEW_PAGE ? REVIEW_SEEN : CONFIRM_SEEN);
  });
  // Logs the first page on mount and again at each change, so going back from the question counts
  // as another view of the review.
  useEffect(() => logPage(), [page]);

  const afterDelay = (change: () => void) => {
    // Only the latest change may run: going back within 250 ms would otherwise still be followed
    // by the older one.
    clearTimeout(timer.current);
    timer.current = setTimeout(change, PAGE_DELAY_MS);
  };
  const openPage = (next: number) => {
    setPage(next);
    // Going back shows the review first and grows the sheet 250 ms later.
    if (next === REVIEW_PAGE) afterDelay(() => setSnapPoints(FULL_HEIGHT));
  };

  const editSplit = () => {
    log(REVIEW_ACTION, 'Edit Split');
    // Waits a frame because the body closes the sheet right after this call.
    requestAnimationFrame(() => navigation.navigate('SplitExpense', { transactionId: expense.id }));
  };

  const askToDiscard = () => {
    log(REVIEW_ACTION, 'Discard split');
    // The other way round than in openPage: the sheet shrinks to 300 first, and the question
    // appears 250 ms later.
    setSnapPoints(CONFIRM_HEIGHT);
    afterDelay(() => setPage(CONFIRM_PAGE));
  };

  const discardSplit = async () => {
    log(CONFIRM_ACTION, 'Discard split');
    try {
      await postDiscardSplitExpenses({ parent_expense_id: expense.id });
    } catch (error) {
      captureSentryException(error, 'postDiscardSplitExpenses');
      notifyError('The split could not be discarded. Please try again.');
      // Tells the confirm page to stay open so that the user can try again; nothing has been
      // marked obsolete yet.
      return false;
    }
    // Totals and itemized deductions were computed with the parts, so both have to be loaded
    // again.
    dispatch(setTxnTotalSummaryObsolete());
    dispatch(setItemizedObsolete());
    handleCardUndo({ hasUserConfirmedSplitUndo: true });
    return true;
  };

  return (
    <BottomSheetStack
      index={0}
      snapPoints={snapPoints}
      activeStackIndex={page}
      onStackIndexChange={openPage}
      portalName="splitExpenseUndo"
      onClose={() => {
        // Logged for every way the sheet reports being closed, including after a discard or "Keep
        // split".
        log(CLOSED);
        onClose();
      }}
    >
      <BottomSheetStack.Item title="Review split expenses">
        <SplitExpenseUndoBottomSheetBody
          merchantName={expense.merchant_name}
          parts={childExpenses}
          editSplit={editSplit}
          discardSplit={askToDiscard}
        />
      </BottomSheetStack.Item>
      <BottomSheetStack.Item title="Discard Split Expenses?">
        <SplitExpenseUndoBottomSheetConfirm
          discardSplit={discardSplit}
          keepSplit={() => log(CONFIRM_ACTION, 'Keep split')}
        />
      </BottomSheetStack.Item>
    </BottomSheetStack>
  );
};
