/*
 * Passes events and identity on to the analytics clients. Loading the module hands analyticsLog to
 * the store's outlet, and its switches decide between Firebase and Mixpanel, while the other
 * senders are called directly. The Amplitude and AppsFlyer clients can be undefined, depending on
 * environment and build, so calls to them use optional chaining and then do nothing.
 * setUserPropsForAnalytics gives one id to the clients and builds on the WebEngage and Amplitude
 * helpers.
 */
import { environmentConfig } from '@/constants/buildConfig';
import { ENVIRONMENTS, VERSION_BASED_FEATURES } from '@/constants/environment';
import { isInternalUser } from '@/constants/helpers/formats';
import {
  type Amplitude,
  type AppsFlyer,
  amplitude,
  appsFlyer,
  facebookEvents,
  firebaseAnalytics,
  mixpanel,
  type Params,
  webEngage,
} from '@/platform/analyticsClients';
import { addBreadcrumb, setCrashUser, setNativeCrashUser } from '@/platform/crashReporting';
import { isFeatureSupportedInThisBuild } from '@/platform/installedBuild';
import { bindAnalyticsLog } from '@/store/analyticsOutlet';
import { onlyListedParams } from './allowList';
import { captureSentryException } from './crashReports';
import { type AnalyticsPlatformsInfo, switchesOf } from './platforms';
import { UXCamSetUserInformation } from './sessionRecording';
import { isUntrackedStaff } from './userFacts';

export * from './crashReports';
export type { AnalyticsPlatformsInfo } from './platforms';
export * from './sessionRecording';

const { environment } = environmentConfig;

export const mixpanelClient = mixpanel;

/**
 * Both conditions are settled once, when the module loads; a DEV build or one without the feature
 * keeps undefined for the whole run.
 */
export const amplitudeClient: Amplitude | undefined =
  environment !== ENVIRONMENTS.DEV &&
  isFeatureSupportedInThisBuild(VERSION_BASED_FEATURES.AMPLITUDE)
    ? amplitude
    : undefined;

export const appsflyerClient: AppsFlyer | undefined =
  environment === ENVIRONMENTS.PROD ? appsFlyer : undefined;

type Name = string | null | undefined;

/**
 * Gives the text "true" or "false" and not a boolean, because Firebase user properties take text.
 */
const staffMarker = (email: Name) => String(isInternalUser(email));

// The lowest sink

export type AnalyticsLogRecord = {
  eventName: string;
  /**
   * Falls back to eventName when left out, and is the name that Firebase and Mixpanel see.
   */
  finalEventName?: string;
  finalParams: Params;
  platformsInfo?: AnalyticsPlatformsInfo;
  paramsWithAppVersion: Params;
};

export const analyticsLog = ({
  eventName,
  finalEventName = eventName,
  finalParams,
  platformsInfo,
  paramsWithAppVersion,
}: AnalyticsLogRecord) => {
  const switches = switchesOf(platformsInfo);
  if (switches.firebase) firebaseAnalytics.logEvent(finalEventName, finalParams);
  if (switches.mixpanel) mixpanelClient.track(finalEventName, finalParams);
  // The breadcrumb does not depend on the switches, so an event turned off for both clients still
  // leaves a trace. It carries eventName and the parameters with the app version, not the final
  // name and parameters sent above.
  addBreadcrumb({
    message: eventName,
    category: 'firebase logEvent',
    level: 'info',
    data: paramsWithAppVersion,
  });
};

// Runs on import, so the outlet has no sink from here until this module has been loaded.
bindAnalyticsLog(analyticsLog);

// Marketing automation

export const webengageTrackEvent = (name: string, data?: Params, email?: string | null) => {
  // A call without an email is judged by the signed-in user's address, so callers may leave it
  // out.
  if (!isUntrackedStaff(email)) webEngage.track(name, data);
};

export const webengageSetNames = (firstName: Name, lastName: Name) => {
  // A missing name is sent as empty text and not skipped.
  webEngage.setFirstName(firstName ?? '');
  webEngage.setLastName(lastName ?? '');
};

export const webengageSetUserAttribute = (name: string, value: unknown) =>
  webEngage.setAttribute(name, value);

export const webengageTrackUser = (id: string, email: Name, firstName: Name, lastName: Name) => {
  // Login goes ahead of the attributes so that they land on this user.
  webEngage.login(id);
  webEngage.setEmail(email ?? '');
  webengageSetNames(firstName, lastName);
  webengageSetUserAttribute('isInternalUser', staffMarker(email));
};

export const webengageLogout = () => webEngage.logout();

export const webengageOnUniversalLinkClick = (handler: (link: { location: string }) => void) =>
  webEngage.onUniversalLinkClick(handler);

// Install attribution

export const appsflyerLogEvent = ({
  eventName,
  eventValues,
  email,
}: {
  eventName: string;
  eventValues: Params;
  email?: string | null;
}) => {
  if (isUntrackedStaff(email)) return;
  // Without a client the optional chaining skips the catch as well. With one, a rejected promise
  // is reported here and does not reach the caller, who gets nothing to wait for.
  appsflyerClient
    ?.logEvent(eventName, eventValues)
    .catch((error) => captureSentryException(error, 'AppsFlyerLogEventFailed', { eventName }));
};

export const logEventToFb = ({
  eventName,
  eventValues,
  valueToSum = 1,
}: {
  eventName: string;
  eventValues: Params;
  valueToSum?: number;
}) => {
  // One call makes two Facebook records with the same name, value and parameters. The value is 1
  // unless given, which makes the sum a count of events.
  facebookEvents.logEvent(eventName, valueToSum, eventValues);
  facebookEvents.logAggregatedEvent(eventName, 'USD', valueToSum, eventValues);
};

// Product analytics

export const amplitudeLogEvent = (name: string, params: Params = {}) =>
  amplitudeClient?.track(name, onlyListedParams(params));

export const amplitudeSetUserProperty = (name: string, value: unknown) =>
  amplitudeClient?.setUserProperty(name, value);

export const amplitudeSetNames = (firstName: Name, lastName: Name) => {
  // Same rule as for WebEngage: null and undefined become empty text.
  amplitudeSetUserProperty('firstName', firstName ?? '');
  amplitudeSetUserProperty('lastName', lastName ?? '');
};

export const amplitudeTrackUser = (id: string, email: Name, firstName: Name, lastName: Name) => {
  amplitudeClient?.setUserId(id);
  amplitudeSetNames(firstName, lastName);
  amplitudeSetUserProperty('isInternalUser', staffMarker(email));
};

export const amplitudeLogout = () => amplitudeClient?.reset();

// Identity

export type AnalyticsUser = {
  userIdStr: string | number;
  userEmail?: string | null;
  firstName?: string | null;
  lastName?: string | null;
};

/** Staff are identified like everyone else, with the marker "true". */
export const setUserPropsForAnalytics = ({
  userIdStr,
  userEmail,
  firstName,
  lastName,
}: AnalyticsUser) => {
  // Numeric and text ids are brought to one form here, so 42 and "42" name the same user in the
  // calls below.
  const id = String(userIdStr);
  const isInternal = staffMarker(userEmail);
  setNativeCrashUser(id);
  firebaseAnalytics.setUserId(id);
  firebaseAnalytics.setUserProperty('userId', id);
  firebaseAnalytics.setUserProperty('isInternalUser', isInternal);
  // Needs an address, and the second optional call covers a Firebase client that lacks this
  // method.
  if (userEmail)
    firebaseAnalytics.initiateOnDeviceConversionMeasurementWithEmailAddress?.(userEmail);
  webengageTrackUser(id, userEmail, firstName, lastName);
  amplitudeTrackUser(id, userEmail, firstName, lastName);
  if (environment !== ENVIRONMENTS.DEV) setCrashUser({ id });
  mixpanelClient.identify(id);
  // Super properties go along with later Mixpanel events, so the marker need not be added to each
  // one.
  mixpanelClient.registerSuperProperties({ isInternalUser: isInternal });
  UXCamSetUserInformation({ userId: id });
};
