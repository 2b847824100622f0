/*
 * Reports a finished link to the analytics services, with two extra events for a first link made
 * during onboarding.
 */
import { TXN_SOURCE } from '@/constants/categories';
import { APPSFLYER_EVENT_NAMES } from '@/constants/events';
import { FACEBOOK_EVENT_PARAMS, FACEBOOK_EVENTS } from '@/platform/analyticsClients';
import { getActiveAccounts } from '@/services/actions/accounts';
import { isOnboardingComplete } from '@/services/actions/levelsConditions';
import { appsflyerLogEvent, logEventToFb, webengageTrackEvent } from '@/services/analytics/sinks';
import { getState } from '@/store/storeRef';
import type { FinicityConnectMessage } from './messages';

const source = TXN_SOURCE.FINICITY;

/** The first link of a new user also counts for attribution. */
export const reportFinicityLink = (message: FinicityConnectMessage) => {
  // Read at the moment of the call: once the new account is in the store as an active one, the
  // length is above 0 and the link no longer counts as a first one.
  const { profile, plaidAccountInfo } = getState();
  const hasActiveAccounts = getActiveAccounts(plaidAccountInfo.plaidAccounts).length > 0;
  if (!isOnboardingComplete() && !hasActiveAccounts) {
    appsflyerLogEvent({
      eventName: APPSFLYER_EVENT_NAMES.AF_NEW_USER_LINKED_ACCOUNT,
      eventValues: { source, userId: String(profile.id ?? '') },
    });
    logEventToFb({
      eventName: FACEBOOK_EVENTS.AddedPaymentInfo,
      eventValues: {
        [FACEBOOK_EVENT_PARAMS.Description]: source,
        [FACEBOOK_EVENT_PARAMS.Success]: '1',
      },
    });
  }
  // Outside the condition, so later links are tracked too, along with the fields of the page's
  // message.
  webengageTrackEvent('NewUserLinkedAccount', { source, ...message });
};
