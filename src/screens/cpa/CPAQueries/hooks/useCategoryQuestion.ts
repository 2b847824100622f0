/*
 * Takes expenses through the choice of a category and keeps what the sheet needs afterwards. The
 * category screen opens first; its answer fills the state, which the caller spreads into the
 * sheet. Finishing there accepts the group, while going back returns it to the CPA.
 */
import { useState } from 'react';
import { SWIPE_ACTIONS } from '@/constants/classification';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { useCpaQueries } from '../CpaQueriesListContext';

type Open = {
  expenseIds: TransactionId[];
  defaultUserSelectedCategory: string;
  onDone: () => void;
};

/** Asks for the IRS category of what was just accepted. */
export const useCategoryQuestion = (id: number) => {
  const { handleAction, giveBackToCpa } = useCpaQueries();
  const navigation = useAppNavigation();
  const [taxonomy, setTaxonomy] = useState<Open>();

  /** Gets the expenses as they were before, for the undo. */
  const openTaxonomy = (before: TransactionRecord[]) => {
    const expenseIds = before.map((expense) => expense.id);
    navigation.navigate('EditExpenseIrsCategory', {
      expenseIds,
      isTaxonomy: true,
      onGoBack: ({ newCategory }) => {
        // Coming back without a category opens no sheet and decides nothing.
        if (!newCategory) return;
        setTaxonomy({
          expenseIds,
          defaultUserSelectedCategory: newCategory,
          // The earlier expenses are handed on so that an undo restores them, and not the group as
          // it is by then.
          onDone: () => handleAction({ id, action: SWIPE_ACTIONS.accept, before }),
        });
      },
    });
  };
  return {
    openTaxonomy,
    taxonomy: taxonomy && {
      ...taxonomy,
      close: () => setTaxonomy(undefined),
      onBackPress: () => giveBackToCpa(id),
    },
  };
};
