/*
 * Shows the toast for a finished action, with an UNDO button that calls back into the caller, and
 * a plain one once the undo is done.
 */
import { SWIPE_ACTIONS, type SwipeAction } from '@/constants/classification';
import { TOAST_INFO } from '@/constants/toasts';
import type { TransactionRecord } from '@/contract/records/transactions';
import { useToast } from '@/kit/ToastBar';
import { themeColor } from '@/kit/theme';

type Options = { isShown: boolean; bottomOffset: number };

/** Says what was done to the rows, with a way back. */
export const useListToasts = ({ isShown, bottomOffset }: Options) => {
  const { showToast } = useToast();
  return {
    showDone: (txns: TransactionRecord[], action: SwipeAction, onUndo: () => void) => {
      // The keys of TOAST_INFO are in lower case. An action without an entry shows no toast, and
      // so offers no undo.
      const info = TOAST_INFO[action.toLowerCase()];
      if (!isShown || !info) return;
      const { message, iconType, iconColor } = info;
      // Only a change of category counts its rows: for three rows the message begins with "3 ".
      showToast({
        message: action === SWIPE_ACTIONS.editCategory ? `${txns.length} ${message}` : message,
        icon: iconType,
        iconColor: iconColor && themeColor[iconColor],
        bottomOffset,
        actionText: 'UNDO',
        actionPressHandler: onUndo,
      });
    },
    showReverted: () => {
      if (isShown) showToast({ message: TOAST_INFO.undo.message, bottomOffset });
    },
  };
};
