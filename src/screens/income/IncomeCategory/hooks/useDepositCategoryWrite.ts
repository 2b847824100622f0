/*
 * Gives a picker a function that stores one category on several deposits and then offers to undo
 * it. The values from before the change live in the closure of the toast, so each write undoes its
 * own change.
 */
import { TOAST_INFO } from '@/constants/toasts';
import type { TransactionId } from '@/contract/records/transactions';
import { useToast } from '@/kit/ToastBar';
import { updateDeposit } from '@/services/transactions/changes';
import { getDepositsByIds } from '@/services/transactions/selectors';
import { dispatch, getState } from '@/store/storeRef';

/** What a picker changes of a deposit. */
export type CategoryField = 'irs_category' | 'txn_category';

const BOTTOM_OFFSET = 30;

/** Writes a category to deposits; the toast that tells of it can take it back. */
export const useDepositCategoryWrite = (field: CategoryField, shouldShowSnackbar = true) => {
  const { showToast } = useToast();
  const show = (toast: Parameters<typeof showToast>[0]) => {
    if (shouldShowSnackbar) showToast({ ...toast, bottomOffset: BOTTOM_OFFSET });
  };

  return async (depositIds: TransactionId[], category: string) => {
    // Must be read before the dispatch, as the undo needs the old values.
    const previous = getDepositsByIds(getState(), depositIds);
    await dispatch(updateDeposit(depositIds, { [field]: category }));
    show({
      message: TOAST_INFO.categoryUpdate.message,
      actionText: 'UNDO',
      actionPressHandler: () => {
        // The deposits may have had different categories, so each gets its own update instead of
        // one for the whole group.
        for (const deposit of previous)
          void dispatch(updateDeposit([deposit.id], { [field]: deposit[field] }));
        show({ message: TOAST_INFO.undo.message });
      },
    });
  };
};
