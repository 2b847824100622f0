import { COMBINED_LEVEL_ROUTE_NAMES } from '@/constants/buckets';
import { SUPPORTED_YEARS } from '@/constants/years';
import { currentStep, type NavigationHandle } from '@/flows/levels/navigation';
import { device } from '@/platform/device';
import { forgetInitialLink, getInitialLink, subscribeToLinks } from '@/platform/links';
import { isOnboardingComplete } from '@/services/actions/levelsConditions';
import { setCurrentYear } from '@/services/actions/session';
import { appsflyerClient, captureSentryEvent } from '@/services/analytics/sinks';
import { getName } from '@/services/userName';
import { openFreshchat } from '@/shared/SupportChat/chat';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch, getState } from '@/store/storeRef';
import { anyScreenOf } from '../links/anyScreen';
import { duringOnboarding } from '../links/duringOnboarding';
import { getPendingDeeplinkUrl, setPendingDeeplinkPath } from '../links/pendingLink';
import { pathOfLink } from '../links/prefixes';
import { actionOfState, type LinkState, resolvePath } from '../links/resolvePath';
import { type AppFields, followLink } from './fields';
import { getLastNotifDeepLink } from './notifications';
import { isSignedIn } from './sessionToken';

const SHORT_LINK_DOMAIN = process.env.EXPO_PUBLIC_ATTRIBUTION_SHORT_LINK_DOMAIN;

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

/** What a path opens now, or why it opens nothing; undefined when this version has no screen for it. */
const stateNow = (path: string): LinkState | 'later' | 'never' | undefined => {
  const state = resolvePath(path);
  if (!state) return undefined;
  // Every screen with a link of its own shows what belongs to one person.
  if (!isSignedIn()) return 'later';
  const { isOnboardingComplete, levelsReached } = getState().levelsReached;
  if (isOnboardingComplete || anyScreenOf(path)) return state;
  return duringOnboarding(state, { step: currentStep(), levelsReached });
};

/** False when the link is dealt with here, or must not be followed now. */
export const preProcessDeeplink = (url: string): boolean => {
  if (isAttributionLink(url)) {
    appsflyerClient?.attributeAppOpen(url);
    return false;
  }
  if (url.includes('IN_APP_CHAT')) {
    openChat();
    return false;
  }
  const path = pathOfLink(url) ?? '';
  const state = stateNow(path);
  if (state === 'later') setPendingDeeplink(path);
  if (!isSignedIn() || typeof state === 'string') return false;
  selectYearOf(url);
  // The bank link's own sheet listens for the return from a bank's page.
  return !(device.isIOS && url.includes('oauth_state_id'));
};

const keptPath = () => getState().persistedUserData.pendingDeeplinkPath;

const pendingUrl = () => {
  const pendingDeeplinkPath = keptPath();
  if (pendingDeeplinkPath && stateNow(pendingDeeplinkPath) === 'later') return null;
  const { latestAppVersion } = getState().appUpdatePopupStatus;
  return getPendingDeeplinkUrl({ pendingDeeplinkPath, setPendingDeeplink, latestAppVersion });
};

const openPath = (path: string, navigation: NavigationHandle) => {
  const state = stateNow(path);
  const navigationState = typeof state === 'string' ? undefined : state;
  const pendingDeeplinkPath = keptPath();
  setPendingDeeplinkPath({ path, navigationState, pendingDeeplinkPath, setPendingDeeplink });
  const action = navigationState && actionOfState(navigationState);
  if (action) navigation.dispatch?.({ ...action, target: navigation.getRootState?.()?.key });
};

const openerFor =
  (app: AppFields, navigation: NavigationHandle) =>
  ({ url }: { url?: string | null }) => {
    app.mayLinkWait = !isSignedIn() || !isOnboardingComplete();
    const link = url ?? pendingUrl();
    if (!link || !preProcessDeeplink(link)) return;
    const path = pathOfLink(link);
    if (path !== undefined) openPath(path, navigation);
  };

/** Follows a link that had to wait, once the person has come to where it may lead on. */
export const followWaitingLink = (app: AppFields, route: string | undefined) => {
  if (!app.mayLinkWait || !route || !COMBINED_LEVEL_ROUTE_NAMES.includes(route)) return;
  // The onboarding may end with a review, from which nobody is led away.
  if (route === 'PossibleCards') return;
  const path = keptPath();
  const state = path ? stateNow(path) : undefined;
  if (state && state !== 'later') app.navigationRedirectListener?.({});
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
    forgetInitialLink();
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
