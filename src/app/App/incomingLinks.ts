import { COMBINED_LEVEL_ROUTE_NAMES } from '@/constants/buckets';
import { SUPPORTED_YEARS } from '@/constants/years';
import type { NavigationHandle } from '@/flows/levels/navigation';
import { device } from '@/platform/device';
import { getInitialLink, subscribeToLinks } from '@/platform/links';
import { setCurrentYear } from '@/services/actions/session';
import { appsflyerClient, captureSentryEvent } from '@/services/analytics/sinks';
import { getName } from '@/services/userName';
import { openFreshchat } from '@/shared/SupportChat/chat';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch, getState } from '@/store/storeRef';
import { getPendingDeeplinkUrl, setPendingDeeplinkPath } from '../links/pendingLink';
import { pathOfLink } from '../links/prefixes';
import { actionOfState, resolvePath } from '../links/resolvePath';
import { type AppFields, followLink } from './fields';
import { getLastNotifDeepLink } from './notifications';
import { isSignedIn } from './sessionToken';

const SHORT_LINK_DOMAIN = process.env.EXPO_PUBLIC_ATTRIBUTION_SHORT_LINK_DOMAIN;

/** Features that make no sense before the onboarding is complete. */
const FEATURE_WORDS = [
  'POSSIBLE',
  'QTC',
  'CLASSIFICATION_STATUS_BUCKETS',
  'MY_CARDS',
  'FILE_TAX_RETURN',
  'EXPORT_DATA',
  'SHARE_DOCUMENTS',
  'PLAN_TAX_WITH_CPA',
  'FINANCIAL_TRACKER_INTRO',
];

/** As the screens will read it: what a link carries may be escaped, and escaped once more. */
const withoutEscapes = (url: string): string => {
  let text = url;
  for (let before = ''; before !== text; ) {
    before = text;
    text = before.replace(/%([0-9a-f]{2})/gi, (_, code) =>
      String.fromCharCode(Number.parseInt(code, 16)),
    );
  }
  return text;
};

const namesFeature = (url: string) => {
  const text = withoutEscapes(url);
  return FEATURE_WORDS.some((word) => text.includes(word));
};

const openChat = () => {
  const state = getState();
  openFreshchat({ ...getName(state), email: state.profile.email ?? undefined });
};

const YEAR_PARAMETER = 'app_year=';

const selectYearOf = (url: string) => {
  const start = url.indexOf(YEAR_PARAMETER);
  if (start < 0) return;
  const text = url.slice(start + YEAR_PARAMETER.length).slice(0, 4);
  const year = Number(text);
  if (text === '' || year === getState().appYear) return;
  // Selecting a year empties the undo stack, so junk must not get that far.
  if (SUPPORTED_YEARS.includes(year)) dispatch(setCurrentYear(year));
  else captureSentryEvent('YEAR_NOT_SUPPORTED', { year: text });
};

const isAttributionLink = (url: string) =>
  url.includes('af_deeplink=true') || Boolean(SHORT_LINK_DOMAIN && url.includes(SHORT_LINK_DOMAIN));

const setPendingDeeplink = (path: string | null) =>
  dispatch(savePersistedData(PERSIST_REDUX_PATHS.pendingDeeplinkPath, path));

/** Every screen with a link of its own shows what belongs to one person. */
const waitForSignIn = (url: string) => {
  const path = pathOfLink(url);
  if (path && resolvePath(path)) setPendingDeeplink(path);
};

/** False when the link is dealt with here, or must not be followed. */
export const preProcessDeeplink = (url: string): boolean => {
  if (isAttributionLink(url)) {
    appsflyerClient?.attributeAppOpen(url);
    return false;
  }
  if (url.includes('IN_APP_CHAT')) {
    openChat();
    return false;
  }
  if (!isSignedIn()) {
    waitForSignIn(url);
    return false;
  }
  const { isOnboardingComplete } = getState().levelsReached;
  if (!isOnboardingComplete && namesFeature(url)) return false;
  selectYearOf(url);
  // The bank link's own sheet listens for the return from a bank's page.
  return !(device.isIOS && url.includes('oauth_state_id'));
};

const pendingUrl = () => {
  const { persistedUserData, appUpdatePopupStatus } = getState();
  return getPendingDeeplinkUrl({
    pendingDeeplinkPath: persistedUserData.pendingDeeplinkPath,
    setPendingDeeplink,
    latestAppVersion: appUpdatePopupStatus.latestAppVersion,
  });
};

const openPath = (path: string, navigation: NavigationHandle) => {
  const navigationState = resolvePath(path);
  const { pendingDeeplinkPath } = getState().persistedUserData;
  setPendingDeeplinkPath({ path, navigationState, pendingDeeplinkPath, setPendingDeeplink });
  const action = navigationState && actionOfState(navigationState);
  if (action) navigation.dispatch?.({ ...action, target: navigation.getRootState?.()?.key });
};

const openerFor =
  (app: AppFields, navigation: NavigationHandle) =>
  ({ url }: { url?: string | null }) => {
    app.mayLinkWait = !isSignedIn();
    const link = url ?? (isSignedIn() ? pendingUrl() : null);
    if (!link || !preProcessDeeplink(link)) return;
    const path = pathOfLink(link);
    if (path !== undefined) openPath(path, navigation);
  };

/** Follows a link of before the sign-in, once the levels machine has placed the person. */
export const followWaitingLink = (app: AppFields, route: string | undefined) => {
  if (!app.mayLinkWait || !isSignedIn()) return;
  if (!route || !COMBINED_LEVEL_ROUTE_NAMES.includes(route)) return;
  app.navigationRedirectListener?.({});
};

const findLaunchLink = async () =>
  (await getInitialLink().catch(() => null)) ?? (await getLastNotifDeepLink().catch(() => null));

/**
 * Opens links in the app. Those that come before the levels machine has placed the user wait, since
 * its own first step would lead away from them again; the last one of them wins over the link that
 * opened the app.
 */
export const followLinks = (app: AppFields, navigation: NavigationHandle) => {
  const onReceiveURL = openerFor(app, navigation);
  let isListening = true;

  const takeFirst = async () => {
    const launchLink = await findLaunchLink();
    await app.initialURL.fired;
    if (!isListening) return;
    const url = app.initialLocationFromDeeplinks ?? launchLink;
    app.initialLocationFromDeeplinks = undefined;
    app.navigationRedirectListener = onReceiveURL;
    onReceiveURL({ url });
  };

  // A container that was built anew goes on where the one before it stopped.
  if (app.navigationRedirectListener) app.navigationRedirectListener = onReceiveURL;
  else void takeFirst();

  const stop = subscribeToLinks((url) => followLink(app, url));
  return () => {
    isListening = false;
    stop();
  };
};
