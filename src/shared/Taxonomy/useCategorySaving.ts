import { useState } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { logClickEvent } from '@/services/analytics/events';
import { applyAnsweredShare, updateExpense } from '@/services/transactions/changes';
import { dispatch } from '@/store/storeRef';
import type { CardOverlayProps } from './cardOverlayProps';
import { OVERLAY_IMPRESSION } from './useCardOverlayLogs';

/** Gives the expenses their category, and the merchant's others with them if that is wished. */
export const useCategorySaving = (props: CardOverlayProps) => {
  const { expenseIds, allRemainingExpenses } = props;
  // Without the merchant's other expenses the choice is for this one alone.
  const canApplyToAll = props.isSingleExpense && allRemainingExpenses !== undefined;
  const [applicableForAll, setApplicableForAll] = useState(true);
  const appliesToAll = canApplyToAll && applicableForAll;

  // The order of the groups can change while the sheet is open, so the merchant's is kept.
  const [idsOfMerchant] = useState(() => {
    const group = allRemainingExpenses?.find((one) =>
      one.some(({ id }) => expenseIds.includes(id)),
    );
    const others = group?.map(({ id }) => id).filter((id) => !expenseIds.includes(id)) ?? [];
    return [...expenseIds, ...others];
  });
  const idsToUpdate = () => {
    if (!appliesToAll) return expenseIds;
    // Some may have been decided elsewhere while an intervention was open.
    const remaining = new Set(allRemainingExpenses?.flat().map(({ id }) => id));
    return idsOfMerchant.filter((id) => expenseIds.includes(id) || remaining.has(id));
  };

  return {
    idsToUpdate,
    /** True once the expenses have it; a form that is still open takes the choice itself. */
    save: async (choice: { irsCategory: string; l2: string }, isShareAnswered: boolean) => {
      if (props.onDoneAddExpenseFlow) {
        props.onDoneAddExpenseFlow(choice);
        return false;
      }
      logClickEvent({
        short_desc: 'CardCategoryConfirmationClick',
        text: 'Yes, it is',
        type: CLICK_EVENT_TYPE.PRIMARY,
        screen: OVERLAY_IMPRESSION,
      });
      const { irsCategory: irs_category, l2 } = choice;
      const ids = idsToUpdate();
      await dispatch(updateExpense(ids, { irs_category, l2 }));
      if (isShareAnswered) dispatch(applyAnsweredShare(ids));
      if (appliesToAll) props.setSingleCardListTaxnomoyApplicableForAll?.(true);
      return true;
    },
    /** What the sheet shows. */
    shown: {
      canApplyToAll,
      applicableForAll,
      handleApplicableForAll: () => setApplicableForAll((applies) => !applies),
    },
  };
};
