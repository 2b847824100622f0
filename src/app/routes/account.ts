/*
 * Describes account, card and legal routes as plain data, one record per route.
 */
import { commonNavigationScreenOptions } from '@/common/navigation/options';
import type { RouteRegistration } from '@/common/navigation/types';

/**
 * Each `screenView` here repeats the route's name, so a rename touches both strings.
 * `AccountDetails` and the two delete account steps also take the shared navigation options; the
 * others set none.
 */
export const accountRoutes: RouteRegistration[] = [
  { name: 'TOS', screenView: 'TOS' },
  { name: 'ContactUs', screenView: 'ContactUs' },
  {
    name: 'DeleteAccountConfirmation',
    screenView: 'DeleteAccountConfirmation',
    options: commonNavigationScreenOptions,
  },
  {
    name: 'DeleteAccountAfterConfirm',
    screenView: 'DeleteAccountAfterConfirm',
    options: commonNavigationScreenOptions,
  },
  { name: 'AccountDetails', screenView: 'AccountDetails', options: commonNavigationScreenOptions },
  { name: 'PrivacyPolicy', screenView: 'PrivacyPolicy' },
  { name: 'MyCards', screenView: 'MyCards' },
  { name: 'CardDetails', screenView: 'CardDetails' },
  { name: 'UnlinkingReason', screenView: 'UnlinkingReason' },
  { name: 'UnsubscribeDelete', screenView: 'UnsubscribeDelete' },
];
