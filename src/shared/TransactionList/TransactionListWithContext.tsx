/*
 * Draws a transaction list together with the overlays that ask about IRS categories. The exported
 * component calls useTransactionList once and puts the result in the context, so the list and the
 * overlays read the same state. In that state, taxonomyState and editIRSConfirmationBS say which
 * overlay is open and carry the callbacks that take its answer.
 */
import { CARD_SCREENS, EXPENSE_ACTION_TYPES, SWIPE_ACTIONS } from '@/constants/classification';
import { Taxonomy } from '../Taxonomy';
import { TransactionListContext, useTransactionListContext } from './context';
import { EditIrsCategoryConfirmationBS } from './EditIrsCategoryConfirmationBS';
import { TransactionListComp } from './TransactionListComp';
import type { TransactionListProps } from './types';
import { useTransactionList } from './useTransactionList';

const nothing = () => {};

/**
 * Taxonomy is mounted only while it is open, so its local state starts anew each time. The
 * confirmation stays mounted and is steered by isVisible, which is why each of its props needs a
 * fallback.
 */
const CategoryQuestions = () => {
  const list = useTransactionListContext();
  const { taxonomyState, editIRSConfirmationBS: warning, handleAction } = list;
  const { onCancel = nothing } = taxonomyState;
  return (
    <>
      {taxonomyState.open ? (
        <Taxonomy
          screen={taxonomyState.screen ?? CARD_SCREENS.GroupedCardList}
          expenseIds={taxonomyState.expenseIds}
          defaultUserSelectedCategory={taxonomyState.defaultUserSelectedCategory}
          appScreen={list.currentScreen}
          hideSkip
          onBackPress={onCancel}
          isBeforeAccepting
          close={onCancel}
          onDone={taxonomyState.onDone}
          continueCPAAction={({ ids }) =>
            handleAction({
              expenseIds: ids,
              action: SWIPE_ACTIONS.cpa,
              showCpaQuestion: false,
              actionType: EXPENSE_ACTION_TYPES.button,
            })
          }
        />
      ) : null}
      <EditIrsCategoryConfirmationBS
        isVisible={warning.isOpen ?? false}
        deductions={warning.deductions ?? []}
        selectedExpenses={warning.selectedExpenses ?? []}
        onConfirm={warning.onConfirm ?? nothing}
        onCancel={warning.onCancel ?? nothing}
      />
    </>
  );
};

const TransactionList = () => {
  const { expenses } = useTransactionListContext();
  // With no rows left the overlays go too, even one that is open.
  if (expenses.length === 0) return null;
  return (
    <>
      <TransactionListComp />
      <CategoryQuestions />
    </>
  );
};

/** The list of expenses or deposits that every screen uses, with all that can be done to its rows. */
export const TransactionListWithContext = (props: TransactionListProps) => (
  <TransactionListContext.Provider value={useTransactionList(props)}>
    <TransactionList />
  </TransactionListContext.Provider>
);
