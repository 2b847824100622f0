/*
 * Sums the counts in the pending-transactions summary, for the year held in the store and without
 * expenses the user accepted. Each opening asks anew; the last number stays until the answer
 * comes.
 */
import { useEffect, useState } from 'react';
import { useEffectEvent } from '@/platform/effectEvent';
import { getPendingTransactionsSummary } from '@/services/api/transactions';
import { getState } from '@/store/storeRef';

/** How many expenses of the accounts are still to be reviewed, asked for each time the pop-up opens. */
export const useNewExpenseCount = (visible: boolean, accountIds: number[]): number => {
  const [expenseCount, setExpenseCount] = useState(0);
  const loadCount = useEffectEvent(() => {
    if (!visible) return;
    let isOpen = true;
    const show = (count: number) => {
      if (isOpen) setExpenseCount(count);
    };
    getPendingTransactionsSummary({
      account_ids: accountIds,
      year: getState().appYear,
      exclude_user_accepted: true,
    }).then(
      ({ data }) => show(data.reduce((sum, { count = 0 }) => sum + count, 0)),
      () => show(0),
    );
    // Closing or unmounting before the answer comes turns show into a no-op, so a late answer
    // cannot overwrite a newer count.
    return () => {
      isOpen = false;
    };
  });
  useEffect(() => loadCount(), [visible]);
  return expenseCount;
};
