/*
 * Checks the analytics clients against fake packages that append what they are told to one shared
 * list, so a test can compare what reached the services and in which order. `start` loads the
 * modules afresh with accounts filled in, `tellEverybody` makes the calls of a typical launch, and
 * `settle` lets waiting work finish before the list is read. The owner's tracking answer, the
 * recorder's state and a refusing network are switched on one shared object, which is reset
 * together with the list before each test.
 */
import type * as settings from '@/constants/buildConfig';

type Call = [operation: string, ...args: unknown[]];
/**
 * The `mock` prefix matters: jest lifts `jest.mock` above the other statements and lets its
 * factories refer only to outside variables named this way.
 */
const mockTold: Call[] = [];
/** A package whose operations only note what they are told. */
const mockPackage = (name: string, ...operations: string[]) =>
  Object.fromEntries(
    operations.map((operation) => [
      operation,
      (...args: unknown[]) => {
        mockTold.push([`${name}.${operation}`, ...args]);
      },
    ]),
  );
/**
 * Tests change the fields of this object and never replace it, because the fakes keep hold of this
 * very one.
 */
const mockPhone = { answer: 'undetermined', isRecording: true, isRefused: false };

jest.mock('../nativePart', () => ({ hasNativePart: () => true }));
jest.mock('expo-tracking-transparency', () =>
  require('../trackingPermission/kitForTests').askOwnerOf(mockPhone),
);
jest.mock('@amplitude/analytics-react-native', () => ({
  createInstance: () => mockPackage('amplitude', 'init', 'track', 'setUserId', 'identify', 'reset'),
  Identify: class {
    /**
     * Gives back the bare pair, so what reaches `identify` can be compared as a plain object such
     * as `{ TrafficSource: 'ads' }`.
     */
    set = (name: string, value: unknown) => ({ [name]: value });
  },
}));
jest.mock('mixpanel-react-native', () => ({
  Mixpanel: class {
    constructor(token: string) {
      const client = mockPackage('mixpanel', 'init', 'registerSuperProperties');
      const refuse = () => {
        throw new Error('eventName is not a valid string');
      };
      // The two operations fail differently: `track` throws at once, while `identify` returns a
      // promise that rejects.
      Object.assign(this, client, { token, track: refuse, identify: async () => refuse() });
    }
  },
}));
jest.mock('react-native-fbsdk-next', () => ({
  Settings: mockPackage(
    'facebook',
    'setAdvertiserIDCollectionEnabled',
    'setAdvertiserTrackingEnabled',
    'initializeSDK',
  ),
  AppEventsLogger: mockPackage('facebook', 'logEvent'),
  AEMReporterIOS: mockPackage('facebook', 'logAEMEvent'),
}));
jest.mock('react-native-ux-cam', () => ({
  __esModule: true,
  OcclusionType: { OccludeAllTextFields: 1, Overlay: 2, Blur: 3 },
  default: {
    ...mockPackage('uxcam', 'optIntoVideoRecording', 'startWithConfiguration', 'applyOcclusion'),
    isRecording: () => mockPhone.isRecording,
  },
}));
jest.mock('react-native-appsflyer', () => ({
  __esModule: true,
  default: {
    ...mockPackage(
      'appsflyer',
      'disableAdvertisingIdentifier',
      'setSharingFilterForPartners',
      'performOnAppAttribution',
    ),
    initSdk: async (options: unknown) => {
      // Noted before the refusal, so a failed start still shows in the list.
      mockTold.push(['appsflyer.initSdk', options]);
      if (mockPhone.isRefused) throw 'No network';
    },
    logEvent: async (...args: unknown[]) => void mockTold.push(['appsflyer.logEvent', ...args]),
    // Calls back at once with a fixed id, which the tests expect from `getInstallId` after the
    // answer.
    getAppsFlyerUID: (callback: (error: null, id: string) => void) => callback(null, 'install-7'),
  },
}));

const start = () => {
  // Has to come first: the config filled in below must be the same fresh copy that the clients
  // load, and state kept in modules by an earlier test must be gone.
  jest.resetModules();
  const { amplitideConfig, ApplsFlyerConfig, MixpanelConfig, uxcamConfig } =
    require('@/constants/buildConfig') as typeof settings;
  amplitideConfig.key = 'amplitude-key';
  ApplsFlyerConfig.devKey = 'appsflyer-key';
  MixpanelConfig.projectToken = 'mixpanel-token';
  uxcamConfig.key = 'uxcam-key';
  // Loaded after the keys are set, since a service without its key yields no client.
  return require('.') as typeof import('.');
};
const options = { onInstallConversionDataListener: true, onDeepLinkListener: true };
/**
 * `setImmediate` fires only after the promise callbacks already due, including those they add, so
 * chains of settled promises have run through by then.
 */
const settle = () => new Promise(setImmediate);
const operations = () => mockTold.map(([operation]) => operation);
/**
 * Keeps the operation's name at index 0, so `[0][1]` is the first argument of the first matching
 * call.
 */
const argsOf = (name: string) => mockTold.filter(([operation]) => operation === name);

beforeEach(() => {
  // Empties the array in place; the fakes push into this same one.
  mockTold.length = 0;
  Object.assign(mockPhone, { answer: 'undetermined', isRecording: true, isRefused: false });
});

const tellEverybody = (clients: typeof import('.')) => {
  const { amplitude, appsFlyer, facebookEvents, mixpanel, uxCam } = clients;
  facebookEvents.initialize();
  appsFlyer.initSdk({ devKey: 'appsflyer-key', appId: '12', ...options });
  amplitude.init('amplitude-key');
  amplitude.setUserProperty('TrafficSource', 'ads');
  uxCam.optIntoSchematicRecordings();
  uxCam.startWithConfiguration({
    userAppKey: 'uxcam-key',
    enableAutomaticScreenNameTagging: false,
    enableImprovedScreenCapture: true,
    enableAdvancedGestureRecognition: false,
  });
  mixpanel.registerSuperProperties({ isInternalUser: 'false' });
  appsFlyer.logEvent('AF_SDK_INIT', {});
  // One parameter of each awkward kind: the array arrives as JSON text, the undefined one is left
  // out, and the boolean arrives as the text 'true'.
  facebookEvents.logEvent('fb_level', 1, { level: ['A', 'B'], none: undefined, isNew: true });
};

/**
 * What is told whichever answer is given, in the order of the calls above; both expected lists
 * take it in whole, between the start of AppsFlyer and the events.
 */
const FOR_EVERYBODY = [
  'amplitude.init',
  'amplitude.identify',
  'uxcam.optIntoVideoRecording',
  'uxcam.startWithConfiguration',
  'mixpanel.init',
  'mixpanel.registerSuperProperties',
];

test.each([
  [
    'granted',
    [
      'facebook.setAdvertiserIDCollectionEnabled',
      'facebook.initializeSDK',
      'facebook.setAdvertiserTrackingEnabled',
      'appsflyer.initSdk',
      ...FOR_EVERYBODY,
      'facebook.logEvent',
      'appsflyer.logEvent',
    ],
  ],
  [
    'denied',
    [
      'appsflyer.disableAdvertisingIdentifier',
      'appsflyer.setSharingFilterForPartners',
      'appsflyer.initSdk',
      ...FOR_EVERYBODY,
      'appsflyer.logEvent',
    ],
  ],
])(
  'no service hears anything before the answer; after "%s" each gets its part in order',
  async (answer, expected) => {
    const clients = start();
    tellEverybody(clients);
    // The answer is still 'undetermined' after this request, so everything told above must go on
    // waiting.
    await clients.trackingPermission.request();
    await settle();
    expect(mockTold).toEqual([]);
    // The fake recorder says it is recording, yet the client answers false because its own queued
    // start has not run.
    expect(clients.uxCam.isRecording()).toBe(false);
    // Whoever registers the device does not wait for it.
    await expect(clients.appsFlyer.getInstallId()).resolves.toBeUndefined();

    // Plays the person's decision; the second request finds it and releases what waited.
    mockPhone.answer = answer;
    await clients.trackingPermission.request();
    await settle();
    expect(operations()).toEqual(expected);
    expect(clients.uxCam.isRecording()).toBe(true);
    await expect(clients.appsFlyer.getInstallId()).resolves.toBe('install-7');
  },
);

test('each service is told things in the form it takes', async () => {
  // With the answer standing from the beginning, the calls go through without a request.
  mockPhone.answer = 'granted';
  tellEverybody(start());
  await settle();
  expect(argsOf('appsflyer.initSdk')[0][1]).toEqual({
    devKey: 'appsflyer-key',
    appId: '12',
    ...options,
  });
  expect(argsOf('amplitude.identify')[0][1]).toEqual({ TrafficSource: 'ads' });
  expect(argsOf('facebook.logEvent')[0].slice(1)).toEqual([
    'fb_level',
    1,
    { level: '["A","B"]', isNew: 'true' },
  ]);
});

test('the recording hides what people type from its first picture on', async () => {
  mockPhone.answer = 'granted';
  const clients = start();
  tellEverybody(clients);
  clients.uxCam.applyOcclusion({ type: 'occludeAllTextFields', screens: ['LoginOtp'] });
  await settle();
  // `toMatchObject` looks only at the fields named here, so the other recording settings may
  // change without breaking this.
  expect(argsOf('uxcam.startWithConfiguration')[0][1]).toMatchObject({
    userAppKey: 'uxcam-key',
    occlusions: [{ type: 1 }],
  });
  expect(argsOf('uxcam.applyOcclusion')[0][1]).toEqual({ type: 1, screens: ['LoginOtp'] });
});

test('what a service refuses does not reach the person', async () => {
  mockPhone.answer = 'granted';
  mockPhone.isRefused = true;
  const { appsFlyer, mixpanel } = start();
  mixpanel.track('');
  mixpanel.identify('');
  // Its events go on all the same: the service keeps them until it gets through.
  const event = appsFlyer.logEvent('AF_FIRST_OPEN', {});
  // The caller of `initSdk` does get the failure, as the bare string the fake throws, which is why
  // `toBe` can compare it.
  await expect(appsFlyer.initSdk({ devKey: 'k', appId: '1', ...options })).rejects.toBe(
    'No network',
  );
  await event;
  expect(argsOf('appsflyer.logEvent')).toHaveLength(1);
});
