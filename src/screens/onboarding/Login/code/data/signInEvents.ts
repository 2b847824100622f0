/*
 * Reports the outcome of a sign-in to analytics: a new user, a returning one, or nobody found. The
 * caller picks the function, and each spreads the same few facts over the services that take that
 * outcome.
 */
import type { LoginMethod, LoginProvider } from '@/constants/buckets';
import { APPSFLYER_EVENT_NAMES, WEBENGAGE_EVENT_NAMES } from '@/constants/events';
import { FACEBOOK_EVENT_PARAMS, FACEBOOK_EVENTS } from '@/platform/analyticsClients';
import { logInfoEvent, logLoginEvent, logSignUpEvent } from '@/services/analytics/events';
import { appsflyerLogEvent, logEventToFb, webengageTrackEvent } from '@/services/analytics/sinks';

export type SignedIn = {
  /**
   * Goes out as authProvider and as Facebook's registration method, while method is used for the
   * sign-up and login events.
   */
  provider: LoginProvider;
  method: LoginMethod;
  userId: number;
  /** Only tells staff from users; it is part of no event. */
  email?: string | null;
};

const platformsInfo = { uxcam: true };

export const reportNewUser = ({ provider, method, userId, email }: SignedIn) => {
  // The id is text in these values but stays a number in the info event below.
  const eventValues = { userId: String(userId), authProvider: provider };
  logInfoEvent({ short_desc: 'NewUserSignup', extraParams: { userId } });
  logSignUpEvent({ method, email, platformsInfo });
  appsflyerLogEvent({ eventName: APPSFLYER_EVENT_NAMES.AF_NEW_USER_SIGNIN, eventValues, email });
  // Facebook gets the provider but no user id.
  logEventToFb({
    eventName: FACEBOOK_EVENTS.CompletedRegistration,
    eventValues: { [FACEBOOK_EVENT_PARAMS.RegistrationMethod]: provider },
  });
  webengageTrackEvent(WEBENGAGE_EVENT_NAMES.NEW_USER_SIGNUP, eventValues, email);
};

export const reportReturningUser = ({ provider, method, userId, email }: SignedIn) => {
  const eventValues = { userId: String(userId), authProvider: provider };
  logInfoEvent({ short_desc: 'SignedupUserSignedupAgain', extraParams: { userId } });
  logLoginEvent({ method, email, platformsInfo });
  // A returning user sends no registration event, which would count the same person as registered
  // again.
  appsflyerLogEvent({ eventName: APPSFLYER_EVENT_NAMES.AF_EXISTING_USER_SIGNIN, eventValues });
};

export const reportUnknownUser = (authProvider: LoginProvider) =>
  logInfoEvent({ short_desc: 'UserDoesNotExist', extraParams: { authProvider } });
