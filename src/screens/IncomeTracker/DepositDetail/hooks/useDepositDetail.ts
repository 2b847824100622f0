/*
 * Gives the deposit detail screen its state and its actions for one or more deposits that are
 * treated as a group. Classifying sends the change, offers an undo in a toast and leaves the
 * screen; the edit actions open another screen with the ids of the whole group.
 */
import { useState } from 'react';
import { goBack } from '@/common/NavBar/goBack';
import type { AppNavigation } from '@/common/navigation/types';
import { getUndoPatches } from '@/common/TransactionList/undoPatches';
import { useListToasts } from '@/common/TransactionList/useListToasts';
import type { TransactionRecord } from '@/contract/records/transactions';
import { classifyDeposit, updateDeposit } from '@/services/transactions/changes';
import { dispatch } from '@/store/storeRef';
import type { IncomeAction } from '../../PossibleIncome/data/incomeActions';

type Options = {
  navigation: AppNavigation;
  /** At least one. */
  deposits: TransactionRecord[];
  openListView?: () => void;
};

export const useDepositDetail = ({ navigation, deposits, openListView }: Options) => {
  const [isTypeSheetOpen, setIsTypeSheetOpen] = useState(false);
  const { showDone, showReverted } = useListToasts({ isShown: true, bottomOffset: 30 });
  // The first deposit stands for the group: its categories are the ones preselected in the edit
  // screens.
  const [deposit] = deposits;
  const depositIds = deposits.map(({ id }) => id);

  return {
    deposit,
    deposits,
    isTypeSheetOpen,
    setIsTypeSheetOpen,
    classify: (action: IncomeAction) => {
      // Not awaited, so the toast shows and the screen closes without waiting for the result.
      void dispatch(classifyDeposit({ depositIds, action }));
      showDone(deposits, action, () => {
        // These deposits are the records this render was given, before the change, so the patches
        // lead back to their earlier values. Each patch goes out as one update for the ids that
        // share it.
        for (const { ids, patch } of getUndoPatches(deposits))
          void dispatch(updateDeposit(ids, patch));
        showReverted();
      });
      goBack(navigation);
    },
    showList: () => {
      openListView?.();
      goBack(navigation);
    },
    editIrsCategory: () =>
      navigation.navigate('EditIncomeIrsCategory', {
        depositIds,
        defaultSelectedCategory: deposit.irs_category,
      }),
    editTransactionType: () => {
      navigation.navigate('EditIncomeTransactionCategory', {
        depositIds,
        defaultSelectedCategory: deposit.txn_category,
        prevScreen: 'DepositDetail',
      });
      setIsTypeSheetOpen(false);
    },
  };
};

export type DepositDetailValue = ReturnType<typeof useDepositDetail>;
