/*
 * Holds the menu as data: section titles, the shape of a row, and a function that builds the rows
 * from a few facts about the user. The function reads no store and no clock, so equal facts give
 * equal rows. Hidden rows stay in the lists with isVisible set to false, and whoever renders them
 * must filter. Targets are plain tuples, so nothing here navigates.
 */
import { WEB_VIEW_URL } from '@/constants/environment';
import { TAB_BAR_ROUTE_NAMES } from '@/constants/routeNames';
import type { Destination } from '@/kit/navigation/types';
import { themeColor } from '@/kit/theme';
import type { ProfileTabButtonProps } from '@/shared/ProfileTab';

/**
 * The keys also serve as a type: a section added here makes categorizeButtons fail to compile
 * until it returns rows for it, unless the key is excluded there as INVITE_FRIENDS is.
 */
export const MORE_TAB_SECTIONS = {
  SMART_TOOLS: 'Smart tools',
  YOUR_TAXES_AND_TOOLS: 'Your taxes & tools',
  INVITE_FRIENDS: 'Invite friends ',
  YOUR_TRANSACTIONS: 'Your transactions',
  MORE_OPTIONS: 'More options',
} as const;

/**
 * The routes a row may lead to. A row for another screen needs its route added here first.
 */
type MenuRoute =
  | 'FinancialTracker.Introduction'
  | 'RecommendationEngine'
  | 'TaxProfile'
  | 'FileTaxReturn'
  | 'QtcFlow'
  | 'ExportData'
  | 'TaxPaymentLinks'
  | 'MyTaxJourney'
  | 'DynamicDeeplinkWebViewRedirect'
  | 'tabBarScreens'
  | 'AllDeposits'
  | 'AllTransactions'
  | 'ReminderOptions'
  | 'PrivacyPolicy'
  | 'ContactUs'
  | 'AppRateAndFeedback';

/**
 * onPress is left out because the screen adds it when it renders the row.
 */
export type MenuRow = Omit<ProfileTabButtonProps, 'onPress'> & {
  /**
   * Left out means shown.
   */
  isVisible?: boolean;
  /**
   * Spread into navigate as its arguments: the route name first, then the params if the route
   * takes some.
   */
  target: Destination<MenuRoute>;
};

type Circumstances = {
  /**
   * Decides whether the tracker row is shown at all. The flag below merely removes its "new" tag,
   * so it has no visible effect while this one is false.
   */
  hasFinancialTracker: boolean;
  /** The tracker has been opened before. */
  knowsFinancialTracker: boolean;
  /**
   * Shows or hides the row that opens the list of tools in a web view.
   */
  hasCalculators: boolean;
  /** Only while last year's return can be filed. */
  deadline?: string;
};

/**
 * Highlight and label belong together and share one colour. The result is spread into the filing
 * row; without a deadline null is spread instead, which adds no keys, so the row then has neither
 * mark.
 */
const deadlineMarks = (text: string) => ({
  leftHighlightColor: themeColor.velmorYellow,
  label: { text, color: themeColor.velmorYellow },
});

/** The rows of each section; the invitation of friends is a card of its own. */
export const categorizeButtons = ({
  hasFinancialTracker,
  knowsFinancialTracker,
  hasCalculators,
  deadline,
}: Circumstances): Record<
  Exclude<keyof typeof MORE_TAB_SECTIONS, 'INVITE_FRIENDS'>,
  readonly MenuRow[]
> => ({
  SMART_TOOLS: [
    {
      title: 'Monthly Financial Tracker',
      subtitle: 'Track and analyze your finances',
      newTag: !knowsFinancialTracker,
      icon: 'FINANCIAL_PLANNER',
      isVisible: hasFinancialTracker,
      target: ['FinancialTracker.Introduction'],
    },
    {
      title: 'Tax recommendations',
      icon: 'TAX_RECOMMENDATION',
      target: ['RecommendationEngine'],
    },
  ],
  YOUR_TAXES_AND_TOOLS: [
    { title: 'Tax profile', icon: 'TAX_PROFILE', target: ['TaxProfile'] },
    {
      title: 'Tax filing',
      icon: 'TAX_FILING',
      target: ['FileTaxReturn'],
      ...(deadline === undefined ? null : deadlineMarks(deadline)),
    },
    { title: 'Quarterly tax calculator', icon: 'QTC', target: ['QtcFlow'] },
    { title: 'Export data', icon: 'EXPORT_DATA', target: ['ExportData'] },
    {
      title: 'Tax payment links',
      newTag: true,
      icon: 'EXTERNAL_LINK',
      target: ['TaxPaymentLinks'],
    },
    { title: 'Tax journey', newTag: true, icon: 'MY_TAX_JOURNEY', target: ['MyTaxJourney'] },
    {
      title: 'More tools & calculators',
      icon: 'MORE_HORIZONTAL_OUTLINED',
      isVisible: hasCalculators,
      target: ['DynamicDeeplinkWebViewRedirect', { webPath: WEB_VIEW_URL.LIST_OF_TOOLS }],
    },
  ],
  YOUR_TRANSACTIONS: [
    {
      title: 'Expenses',
      icon: 'EXPENSES',
      target: ['tabBarScreens', { screen: TAB_BAR_ROUTE_NAMES.expenses }],
    },
    { title: 'Deposits', icon: 'DEPOSTIS', target: ['AllDeposits'] },
    { title: 'All transactions', icon: 'ALL_TRANSACTIONS', target: ['AllTransactions'] },
  ],
  MORE_OPTIONS: [
    { title: 'Manage Reminders', icon: 'MANAGE_REMINDERS', target: ['ReminderOptions'] },
    { title: 'Privacy policy', icon: 'PRIVACY_POLICY', target: ['PrivacyPolicy'] },
    { title: 'Contact us', icon: 'CONTACT_US', target: ['ContactUs'] },
    {
      title: 'Rate us',
      icon: 'RATE_US',
      target: ['AppRateAndFeedback', { flowType: 'PROFILE' }],
    },
  ],
});
