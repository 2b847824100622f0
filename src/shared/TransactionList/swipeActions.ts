import { CLASSIFICATION_STATUS, SWIPE_ACTIONS, type SwipeAction } from '@/constants/classification';
import type { TransactionRecord } from '@/contract/records/transactions';

export const SWIPE_BUTTON_WIDTH = 66.7;

type Decided = Pick<TransactionRecord, 'classification_status'>;

/** What lies behind a row: all that it is not yet. */
export const getSwipeActions = (
  { classification_status }: Decided,
  isIncome: boolean,
): SwipeAction[] => {
  const { DEDUCTION, NON_DEDUCTION, INCOME, NOT_INCOME } = CLASSIFICATION_STATUS;
  const [accepted, rejected] = isIncome ? [INCOME, NOT_INCOME] : [DEDUCTION, NON_DEDUCTION];
  const actions: SwipeAction[] = [];
  if (classification_status !== accepted)
    actions.push(isIncome ? SWIPE_ACTIONS.acceptIncome : SWIPE_ACTIONS.accept);
  if (classification_status !== rejected)
    actions.push(isIncome ? SWIPE_ACTIONS.rejectIncome : SWIPE_ACTIONS.reject);
  return actions;
};

/** How far a swiped row stays open: an expense leaves some room beside its buttons. */
export const getRowOpening = (actions: readonly SwipeAction[], isIncome: boolean) =>
  SWIPE_BUTTON_WIDTH * (actions.length + (isIncome ? 0 : 1));

export const getGroupOpening = (actions: readonly SwipeAction[], isIncome: boolean) =>
  SWIPE_BUTTON_WIDTH * (isIncome ? 2 : actions.length);
