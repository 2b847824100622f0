/*
 * Stands in for the analytics services locally: calls are passed to `record` under a service name,
 * and questions get fixed or locally kept answers. Listeners for links and attribution live in
 * module-level sets, so `clickUniversalLink` and `deliverAttribution` reach whoever subscribed
 * through any client made here. UXCam differs: its recording flag and its verification listeners
 * belong to the single client.
 */
import { record } from '../recorder';
import type {
  Amplitude,
  AppsFlyer,
  AttributionData,
  AttributionListener,
  FacebookEvents,
  FirebaseAnalytics,
  Mixpanel,
  UXCam,
  WebEngage,
} from './types';

type Calls<K extends string> = Record<K, (...args: unknown[]) => void>;

/** Operations that only hand something over: each is recorded under its own name. */
const recording = <K extends string>(service: string, ...operations: K[]): Calls<K> =>
  Object.fromEntries(
    operations.map((name) => [name, (...args: unknown[]) => record(service, name, ...args)]),
  ) as Calls<K>;

/**
 * A set keeps each function once, so a listener added twice is told once, and the first remover to
 * run takes it away for both. Nothing is kept for later: a value told before a listener was added
 * never reaches it.
 */
const listenersOf = <T>() => {
  const listeners = new Set<(value: T) => void>();
  return {
    add: (listener: (value: T) => void) => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    tell: (value: T) => {
      for (const listener of listeners) listener(value);
    },
  };
};

export const createFirebaseAnalytics = (): FirebaseAnalytics => ({
  ...recording(
    'firebaseAnalytics',
    'logEvent',
    'logScreenView',
    'logLogin',
    'logSignUp',
    'setUserId',
    'setUserProperty',
    'initiateOnDeviceConversionMeasurementWithEmailAddress',
  ),
  getAppInstanceId: async () => null,
});

// Keys are left out of what is recorded.
export const createMixpanel = (): Mixpanel => ({
  ...recording('mixpanel', 'track', 'identify', 'registerSuperProperties'),
  // Written out rather than listed above, because `recording` would pass the token on to `record`.
  init: () => record('mixpanel', 'init'),
});

export const createAmplitude = (): Amplitude => ({
  ...recording('amplitude', 'track', 'setUserId', 'setUserProperty', 'reset'),
  init: () => record('amplitude', 'init'),
});

const universalLinkClicks = listenersOf<{ location: string }>();

export const createWebEngage = (): WebEngage => ({
  ...recording(
    'webengage',
    'track',
    'login',
    'logout',
    'setEmail',
    'setFirstName',
    'setLastName',
    'setAttribute',
  ),
  onUniversalLinkClick: (handler) => {
    universalLinkClicks.add(handler);
  },
});

/** Plays a tap on a link in one of the marketing service's messages. */
export const clickUniversalLink = (location: string) => universalLinkClicks.tell({ location });

/**
 * Each kind has its own set, and the keys here are what `deliverAttribution` accepts as `kind`.
 */
const attribution = {
  deepLink: listenersOf<AttributionData>(),
  installConversion: listenersOf<AttributionData>(),
  appOpen: listenersOf<AttributionData>(),
};

export const createAppsFlyer = (): AppsFlyer => ({
  // Taking `devKey` out by name leaves the other options for the record.
  initSdk: async ({ devKey: _key, ...options }) => record('appsflyer', 'initSdk', options),
  logEvent: async (name, values) => record('appsflyer', 'logEvent', name, values),
  attributeAppOpen: (url) => record('appsflyer', 'attributeAppOpen', url),
  getInstallId: async () => undefined,
  onDeepLink: (listener: AttributionListener) => attribution.deepLink.add(listener),
  onInstallConversionData: (listener: AttributionListener) =>
    attribution.installConversion.add(listener),
  onAppOpenAttribution: (listener: AttributionListener) => attribution.appOpen.add(listener),
});

/** Plays what the attribution service reports after an install or a tapped link. */
export const deliverAttribution = (kind: keyof typeof attribution, result: AttributionData) =>
  attribution[kind].tell(result);

export const createUXCam = (): UXCam => {
  const verified = listenersOf<void>();
  let recordingNow = false;
  // Builds an operation that sets the flag before it records, so `isRecording` answers false after
  // a pause and true after a resume.
  const setRecording = (operation: string, next: boolean) => () => {
    recordingNow = next;
    record('uxcam', operation);
  };
  return {
    ...recording(
      'uxcam',
      'optIntoSchematicRecordings',
      'logEvent',
      'tagScreenName',
      'applyOcclusion',
      'allowShortBreakForAnotherApp',
      'setUserIdentity',
      'setUserProperty',
    ),
    startWithConfiguration: ({ userAppKey: _key, ...configuration }) => {
      recordingNow = true;
      record('uxcam', 'startWithConfiguration', configuration);
      // Told only after the current synchronous code, so a listener added right after the start
      // still hears of it.
      queueMicrotask(verified.tell);
    },
    isRecording: () => recordingNow,
    pauseScreenRecording: setRecording('pauseScreenRecording', false),
    resumeScreenRecording: setRecording('resumeScreenRecording', true),
    onVerification: (listener) => ({ remove: verified.add(listener) }),
    urlForCurrentSession: async () => 'local-session',
  };
};

export const createFacebookEvents = (): FacebookEvents =>
  recording('facebook', 'initialize', 'logEvent', 'logAggregatedEvent');
