/*
 * Describes the routes around the home tabs as plain data.
 */
import type { RouteRegistration } from '@/common/navigation/types';

/**
 * The deep link tests expect `tabBarScreens` and `DynamicDeeplinkWebViewRedirect` by name, so a
 * rename must reach the link table as well.
 */
export const homeRoutes: RouteRegistration[] = [
  { name: 'DynamicDeeplinkWebViewRedirect', screenView: 'DynamicDeeplinkWebViewRedirect' },
  { name: 'DynamicDeeplinkWebView', screenView: 'DynamicDeeplinkWebView' },
  { name: 'tabBarScreens', screenView: 'HomeScreens', options: { animation: 'slide_from_left' } },
  { name: 'LinkLater', screenView: 'link_later_home', isRecorded: true },
  { name: 'AllowNotifications', screenView: 'AllowNotifications' },
  { name: 'MyTaxJourney', screenView: 'MyTaxJourney' },
];
