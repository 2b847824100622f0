/*
 * Describes the tabs in one table, which the navigator uses for its screens and the bar for its
 * buttons. Sharing it keeps their indexes equal.
 */
import type { ComponentType } from 'react';
import { TAB_BAR_ROUTE_NAMES, type TabBarRouteName } from '@/constants/routeNames';
import type { IconType } from '@/kit/Icon';
import type { TabBarScrollContextValue } from '@/kit/navigation/TabBarScrollContext';
import { ExpenseStackScreens, HomeScreenContainerStack, ProfileStackScreens } from './stacks';

export type TabEntry = {
  /**
   * Serves as the route name, the button's label and the React key, so it must be unique.
   */
  name: TabBarRouteName;
  component: ComponentType;
  icon: IconType;
  activeIcon: IconType;
  scrollToTop: (refs: TabBarScrollContextValue) => void;
};

/** In the order of the buttons. */
export const tabEntries: readonly TabEntry[] = [
  {
    name: TAB_BAR_ROUTE_NAMES.home,
    component: HomeScreenContainerStack,
    icon: 'HOME',
    activeIcon: 'HOME_FILLED',
    // The ref is null until something is attached; the optional calls then do nothing.
    scrollToTop: ({ homeScrollRef }) => homeScrollRef.current?.scrollTo?.({ y: 0, animated: true }),
  },
  {
    name: TAB_BAR_ROUTE_NAMES.expenses,
    component: ExpenseStackScreens,
    icon: 'EXPENSES',
    activeIcon: 'EXPENSES_FILLED',
    // This tab scrolls by scrollToOffset, as React Native's lists do, while the other two use
    // scrollTo.
    scrollToTop: ({ expenseTabScrollRef }) =>
      expenseTabScrollRef.current?.scrollToOffset?.({ offset: 0, animated: true }),
  },
  {
    name: TAB_BAR_ROUTE_NAMES.more,
    component: ProfileStackScreens,
    icon: 'MORE',
    activeIcon: 'MORE_FILLED',
    scrollToTop: ({ moreTabScrollRef }) =>
      moreTabScrollRef.current?.scrollTo?.({ y: 0, animated: true }),
  },
];
