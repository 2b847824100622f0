/*
 * Holds the way of viewing the user chose and derives from it the screen that is really shown. The
 * two differ when "one at a time" was chosen for a merchant that is no longer on top. The switches
 * log against the top group and then change the choice.
 */
import { useState } from 'react';
import {
  CARD_SCREENS,
  EXPENSE_ACTION_INTERFACES,
  EXPENSE_LOG_ACTIONS,
} from '@/constants/classification';
import { useStable } from '@/kit/hooks/useStable';
import { logExpenseActionEvent, logInfoEvent } from '@/services/analytics/events';
import type { ReviewMode } from './cardScreenState';
import type { ReviewPile } from './useReviewPile';

/** Whether the pile shows as cards, one expense at a time or in groups, or as a list. */
export const useReviewMode = ({ groupedPossibleExpenses, currentScreen }: ReviewPile) => {
  const [chosen, setScreen] = useState<ReviewMode>(CARD_SCREENS.GroupedCardList);
  // An empty pile gives an empty group, so the logs carry no ids and the merchant is `undefined`.
  const topGroup = groupedPossibleExpenses[0] ?? [];
  const topMerchant = topGroup[0]?.merchant_name;
  // "One at a time" was said of one merchant, and a reload can bring another one to the top.
  const [singleMerchant, setSingleMerchant] = useState<string>();
  // The choice is overruled but not erased. If it was made for merchant A and B comes to the top,
  // groups show; once A is on top again, so are its single cards.
  const isOfOther = chosen === CARD_SCREENS.SingleCardList && singleMerchant !== topMerchant;
  const screen = isOfOther ? CARD_SCREENS.GroupedCardList : chosen;

  const groupInterface =
    topGroup.length === 1
      ? EXPENSE_ACTION_INTERFACES.SingleCard
      : EXPENSE_ACTION_INTERFACES.GroupCard;
  // Outside the grouped cards no interface is reported. Within them, a top group of one expense
  // counts as a single card and one of three as a group card.
  const _interface = screen === CARD_SCREENS.GroupedCardList ? groupInterface : undefined;

  const logOnTopGroup = (action: string, surface?: string) =>
    logExpenseActionEvent({
      action,
      screen: currentScreen,
      expenseIds: topGroup.map(({ id }) => id),
      _interface: surface,
    });

  const switches = useStable({
    // The merchant is stored along with the screen, or the check above would send the user
    // straight back to groups.
    openSingleCardList: () => {
      setSingleMerchant(topMerchant);
      setScreen(CARD_SCREENS.SingleCardList);
    },
    openGroupCardList: () => {
      logOnTopGroup(EXPENSE_LOG_ACTIONS.GroupMerchantList, _interface);
      setScreen(CARD_SCREENS.GroupedCardList);
    },
    // The event carries the interface of the screen being left, since `_interface` still belongs
    // to the render before the switch.
    openListView: () => {
      logOnTopGroup(EXPENSE_LOG_ACTIONS.ExpenseList, _interface);
      setScreen(CARD_SCREENS.SingleMerchantListView);
    },
    openMultipleMerchantView: () => {
      logOnTopGroup(EXPENSE_LOG_ACTIONS.MerchantList);
      logInfoEvent({
        short_desc: 'expense_list_view',
        platformsInfo: { uxcam: true, firebase: false },
      });
      setScreen(CARD_SCREENS.MultipleMerchantListView);
    },
    // Finished lists use this way back, which logs nothing.
    returnToGroups: () => setScreen(CARD_SCREENS.GroupedCardList),
    logTaxTip: () => logOnTopGroup(EXPENSE_LOG_ACTIONS.TipBulbIcon, _interface),
  });

  return { screen, _interface, switches };
};

export type ReviewModeState = ReturnType<typeof useReviewMode>;
