import type { TabBarRouteName } from '@/constants/routeNames';

export type LinkLaterTabs = Record<TabBarRouteName, undefined>;

/** The screens of the mode with their parameters. */
export type LinkLaterScreens = {
  LinkLaterTabBarScreens: undefined;
  /** Which tip is shown first, counted from 0. */
  TaxTip: { initialIndex: number };
  /** Which card is shown first, counted from 0. */
  RecommendationEngine: { firstItem?: number } | undefined;
};
