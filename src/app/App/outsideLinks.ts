/*
 * Takes in links from the marketing and attribution services and leads them into the app or out to
 * the phone. An own link goes to navigation or waits on the app fields; an attribution link also
 * sets experiment values and is stored with its campaign data. The attribution listeners are in
 * place before the client starts, and its absence leaves just the marketing service's link taps.
 */
import { ApplsFlyerConfig } from '@/constants/buildConfig';
import { APPSFLYER_EVENT_NAMES } from '@/constants/events';
import { parseOnelinkDeeplinkData } from '@/constants/helpers/attribution';
import { setDeeplinkInfo } from '@/flows/attribution';
import type { AppsFlyer, AttributionData } from '@/platform/analyticsClients';
import { canOpenLink, openLink } from '@/platform/links';
import { logDebugEvent, logHighPriorityEvent } from '@/services/analytics/events';
import {
  appsflyerClient,
  appsflyerLogEvent,
  captureSentryException,
  webengageOnUniversalLinkClick,
} from '@/services/analytics/sinks';
import { dispatch, getState } from '@/store/storeRef';
import { BASIC_SUPPORTED_NAVIGATION_PREFIX, isOwnLink } from '../links/prefixes';
import { setExperimentValuesFromDeeplink } from './experiments';
import { type AppFields, followLink } from './fields';

/**
 * Callers do not wait for this, so a failure has to end here.
 */
const openOutside = async (url: string) => {
  try {
    if (await canOpenLink(url)) await openLink(url);
  } catch {
    // What neither the app nor the phone can open leads nowhere.
  }
};

/** A tap on a link in one of the marketing service's messages. */
export const onUniversalLink = (app: AppFields, url: string) => {
  // An own link goes straight to a listening navigation. Before that it becomes the initial
  // location, unless an earlier link already holds that place.
  if (!isOwnLink(url)) void openOutside(url);
  else if (app.navigationRedirectListener) app.navigationRedirectListener({ url });
  else app.initialLocationFromDeeplinks ??= url;
};

const decoded = (path: string): string | undefined => {
  // Malformed escapes make decodeURIComponent throw: 'a%20b' gives 'a b', while a lone '%' gives
  // undefined and opens nothing.
  try {
    return decodeURIComponent(path);
  } catch {
    return undefined;
  }
};

const openAttributedPath = (app: AppFields, encodedPath: string) => {
  const path = decoded(encodedPath);
  // An empty path stops here too, else the bare prefix would be followed as a link.
  if (!path) return;
  followLink(app, `${BASIC_SUPPORTED_NAVIGATION_PREFIX}${path}`);
};

/**
 * One key is enough: { deep_link_sub2: 'x' } counts, { campaign: 'x' } does not.
 */
const isFromOnelink = (data: Record<string, string>) =>
  Object.keys(data).some((key) => key === 'deep_link_value' || key.startsWith('deep_link_sub'));

export const onAttributionLink = (app: AppFields, { deepLinkStatus, data }: AttributionData) => {
  // Any other status goes on, so data is read below even when the status is not a success.
  if (deepLinkStatus === 'NOT_FOUND') return;
  logDebugEvent({
    short_desc: 'DeepLinkFound',
    extraParams: { ...data, link_type: 'appsflyer', deepLinkStatus },
  });
  const linkSource = isFromOnelink(data) ? 'onelink' : '';
  if (linkSource) {
    appsflyerLogEvent({
      eventName: APPSFLYER_EVENT_NAMES.DEEP_LINK_ONELINK,
      eventValues: { ...data, deepLinkStatus },
    });
  }
  const link = parseOnelinkDeeplinkData(data);
  openAttributedPath(app, link.path);
  setExperimentValuesFromDeeplink(link.experimentValueStr);
  const isKnownUser = Boolean(getState().profile.id);
  const affiliateType = data.deep_link_sub2;
  // The separate affiliateType comes after the spread and replaces one that the parsed link may
  // hold.
  dispatch(setDeeplinkInfo({ ...link, affiliateType }, isKnownUser, linkSource));
};

const startAttribution = async (client: AppsFlyer) => {
  // Read before the await, so a change of the flag during the start cannot hide a first opening.
  const wasOpenedBefore = getState().persistedUserData.isAppFirstOpened;
  const tell = (name: 'AF_SDK_INIT' | 'AF_FIRST_OPEN') =>
    logHighPriorityEvent({
      firebaseEventName: name,
      appsflyerEventName: APPSFLYER_EVENT_NAMES[name],
    });
  try {
    await client.initSdk({
      ...ApplsFlyerConfig,
      onInstallConversionDataListener: true,
      onDeepLinkListener: true,
    });
    tell('AF_SDK_INIT');
    if (!wasOpenedBefore) tell('AF_FIRST_OPEN');
  } catch (error) {
    // A failed start is reported and leaves out both events, as they come after initSdk.
    captureSentryException(error, 'AppsFlyerSdkInitFailed');
  }
};

/** Hears of links from the services that bring users to the app. */
export const followOutsideLinks = (app: AppFields) => {
  webengageOnUniversalLinkClick(({ location }) => onUniversalLink(app, location));
  if (!appsflyerClient) return () => {};
  const subscriptions = [
    appsflyerClient.onDeepLink((result) => onAttributionLink(app, result)),
    appsflyerClient.onInstallConversionData(({ data }) =>
      logDebugEvent({ short_desc: 'AFInstallConversionData', extraParams: data }),
    ),
    appsflyerClient.onAppOpenAttribution(({ data, status }) =>
      logDebugEvent({ short_desc: 'AFAppOpenAttribution', extraParams: { ...data, status } }),
    ),
  ];
  // Not awaited: the caller gets its clean-up function at once, and startAttribution catches a
  // failed start itself.
  void startAttribution(appsflyerClient);
  return () => {
    for (const unsubscribe of subscriptions) unsubscribe();
  };
};
