/*
 * Hands the selection to the income or the deduction taxonomy bar, depending on the kind of list.
 */
import { EXPENSE_ACTION_TYPES, SWIPE_ACTIONS } from '@/constants/classification';
import { IncomeTaxonomyBottomBar } from '../Taxonomy/IncomeTaxonomyBottomBar';
import { TaxonomyBottomBar } from '../Taxonomy/TaxonomyBottomBar';
import { useTransactionListContext } from './context';

const nothing = () => {};

/** Gives the selection an IRS category. */
export const CategoryBar = () => {
  const list = useTransactionListContext();
  // A new array at each render, in the order of selection.
  const txnIds = [...list.selectedTransactionsIds];
  if (list.isIncome)
    return (
      <IncomeTaxonomyBottomBar
        txnIds={txnIds}
        postTaxonomyEditCategory={list.postTaxonomyEditCategory}
      />
    );
  // The CPA action takes its ids from the result it is given, not from the selection, and goes
  // ahead without the CPA question.
  return (
    <TaxonomyBottomBar
      txnIds={txnIds}
      postTaxonomyEditCategory={list.postTaxonomyEditCategory ?? nothing}
      continueCPAAction={({ ids }) =>
        list.handleAction({
          expenseIds: ids,
          action: SWIPE_ACTIONS.cpa,
          showCpaQuestion: false,
          actionType: EXPENSE_ACTION_TYPES.button,
        })
      }
    />
  );
};
