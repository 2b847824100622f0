/*
 * Opens the category picker for the deductions above zero and passes its answers back to the
 * editor.
 */
import { CARD_SCREENS } from '@/constants/classification';
import { Taxonomy } from '@/shared/Taxonomy';
import { getDeductions, getStaying } from '../data/splitRules';
import type { SplitEditor } from '../hooks/useSplitExpense';

/** Asks for the IRS category of each part that is a deduction. */
export const CategoryStep = ({ editor }: { editor: SplitEditor }) => {
  const expenses = getDeductions(editor.split);
  const expenseIds = expenses.map(({ id }) => id);
  // Counts empty parts too, as takeCategory does. With parts of 60 and 0 there is one expense to
  // categorise, yet the list view is used and the picker's onDone ends the step.
  const isOnly = getStaying(editor.split).length === 1;
  return (
    <Taxonomy
      screen={isOnly ? CARD_SCREENS.GroupedCardList : CARD_SCREENS.SingleMerchantListView}
      expenses={expenses}
      expenseIds={expenseIds}
      ignoreSuggestedCategories
      hideSkip
      getExpenseTitle={({ id }) => `Deduction ${expenseIds.indexOf(id) + 1}`}
      close={editor.closeCategories}
      onBackPressFromQTCAndExport={editor.closeCategories}
      onDoneAddExpenseFlow={editor.takeCategory}
      onDone={editor.finish}
    />
  );
};
