/*
 * Holds the state of the deposit detail view and what its buttons do. A decision is dispatched for
 * the ids of the whole list, announced with a toast that can undo it, and the screen goes back
 * without waiting for the result. The category handlers hand the ids and the present category to
 * the edit screens.
 */
import { useState } from 'react';
import type { TransactionRecord } from '@/contract/records/transactions';
import { goBack } from '@/kit/NavBar/goBack';
import type { AppNavigation } from '@/kit/navigation/types';
import { classifyDeposit, updateDeposit } from '@/services/transactions/changes';
import { getUndoPatches } from '@/shared/TransactionList/undoPatches';
import { useListToasts } from '@/shared/TransactionList/useListToasts';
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
  // The first deposit speaks for a group. With an empty list it would be undefined, and the
  // handlers that read its category would throw.
  const [deposit] = deposits;
  const depositIds = deposits.map(({ id }) => id);

  return {
    deposit,
    deposits,
    isTypeSheetOpen,
    setIsTypeSheetOpen,
    classify: (action: IncomeAction) => {
      void dispatch(classifyDeposit({ depositIds, action }));
      // The undo function closes over the deposits of the render in which the button was pressed,
      // so its patches are built from the values before the decision.
      showDone(deposits, action, () => {
        for (const { ids, patch } of getUndoPatches(deposits))
          void dispatch(updateDeposit(ids, patch));
        showReverted();
      });
      goBack(navigation);
    },
    showList: () => {
      // The callback is optional; without it the press just goes back.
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
