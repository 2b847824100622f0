/*
 * Keeps which view of the review is open and whether the merchant's deposits are decided together.
 * `switches` holds the changes a user can ask for, while `startAnew` stays apart for the review
 * itself to call when the merchant changes or the pile runs out.
 */
import { useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { CARD_SCREENS } from '@/constants/classification';
import { useStable } from '@/kit/hooks/useStable';
import { trackScreenOpen } from '@/services/analytics/events';

const { GroupedCardList, SingleCardList, IncomeList, SingleMerchantListView } = CARD_SCREENS;

type IncomeView =
  | typeof GroupedCardList
  | typeof SingleCardList
  | typeof IncomeList
  | typeof SingleMerchantListView;

/**
 * Applies to the next layout change only, so it has to be called before the state is set.
 */
const fadeToNextView = () => {
  const fade = { type: LayoutAnimation.Types.linear, property: LayoutAnimation.Properties.opacity };
  LayoutAnimation.configureNext({ duration: 300, create: fade, update: fade });
};

/** Whether the deposits show as cards or as lists, and how the merchant on top is decided. */
export const useIncomeViews = () => {
  const [view, setView] = useState<IncomeView>(GroupedCardList);
  const [allTogether, setAllTogether] = useState(false);
  const switches = useStable({
    setAllTogether: () => setAllTogether(true),
    // Only the way into the list is tracked. From a merchant's own list this leads to the full
    // list, not back to the cards.
    toggleCardListView: () => {
      if (view !== IncomeList) trackScreenOpen('depositlistview');
      setView(view === IncomeList ? GroupedCardList : IncomeList);
    },
    openSingleCardView: () => {
      fadeToNextView();
      setView(SingleCardList);
    },
    // Sets both together: the grouped card without `allTogether` would come up locked.
    handleSetAlltogetherFromSingleCard: () => {
      fadeToNextView();
      setAllTogether(true);
      setView(GroupedCardList);
    },
    openGroupCardView: () => setView(GroupedCardList),
    openSingleMerchantListView: () => setView(SingleMerchantListView),
  });
  // Also forgets the choice for the group, so the next merchant does not inherit it.
  const startAnew = () => {
    setView(GroupedCardList);
    setAllTogether(false);
  };
  return { view, allTogether, switches, startAnew };
};
