/*
 * Holds the profile menu as plain data: titled sections, each with its list of entries. An entry
 * may carry a target, a tuple of a route name and, where the route needs them, its parameters. The
 * entries without a target all fall under one rule, the request for statements, so adding a target
 * is what gives an entry a page of its own.
 */
import type { IconType } from '@/kit/Icon';
import type { Destination } from '@/kit/navigation/types';

/**
 * Limits the route names a target may use; an entry for another page needs its name added here
 * first.
 */
type MenuRoute =
  | 'ReminderOptions'
  | 'PrivacyPolicy'
  | 'ContactUs'
  | 'AppRateAndFeedback'
  /** The mode's own screen of this name. */
  | 'RecommendationEngine';

export type MenuEntry = {
  title: string;
  subtitle?: string;
  newTag?: boolean;
  icon: IconType;
  /** What a press is called in the analytics; else the title. */
  clickText?: string;
  /** Without one the entry asks for statements, as it has nothing to show without expenses. */
  target?: Destination<MenuRoute>;
};

/**
 * Five of the thirteen entries have a target. Where `clickText` is absent the title doubles as the
 * analytics name, so rewording 'Tax filing' also changes what is logged, while 'Contact us' can be
 * reworded freely because it logs 'Contact Us'.
 */
export const PROFILE_MENU: readonly { title: string; entries: readonly MenuEntry[] }[] = [
  {
    title: 'Smart tools',
    entries: [
      {
        title: 'Income tracker',
        subtitle: 'Track and analyze your income',
        newTag: true,
        icon: 'INCOME_TRACKER',
      },
      {
        title: 'Tax recommendations',
        icon: 'TAX_RECOMMENDATION',
        target: ['RecommendationEngine'],
      },
    ],
  },
  {
    title: 'Your taxes & tools',
    entries: [
      { title: 'Tax profile', newTag: true, icon: 'TAX_PROFILE' },
      { title: 'Tax filing', icon: 'TAX_FILING' },
      { title: 'Quarterly tax calculator', icon: 'QTC' },
      { title: 'Export data', icon: 'EXPORT_DATA' },
    ],
  },
  {
    title: 'Your transactions',
    entries: [
      { title: 'Expenses', icon: 'EXPENSES' },
      { title: 'Deposits', icon: 'DEPOSTIS' },
      { title: 'All transactions', icon: 'ALL_TRANSACTIONS' },
    ],
  },
  {
    title: 'More options',
    entries: [
      { title: 'Manage Reminders', icon: 'MANAGE_REMINDERS', target: ['ReminderOptions'] },
      {
        title: 'Privacy policy',
        icon: 'PRIVACY_POLICY',
        clickText: 'Privacy Policy',
        target: ['PrivacyPolicy'],
      },
      {
        title: 'Contact us',
        icon: 'CONTACT_US',
        clickText: 'Contact Us',
        target: ['ContactUs'],
      },
      {
        title: 'Rate us',
        icon: 'RATE_US',
        target: ['AppRateAndFeedback', { flowType: 'LINK_LATER_PROFILE' }],
      },
    ],
  },
];
