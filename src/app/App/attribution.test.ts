/*
 * Checks what a link from the attribution service does to the app's first location and to the
 * store. The service is replaced by mockService, which writes its calls down in order and keeps
 * the app's listener, so that a test can deliver a report itself. Each test loads the modules anew
 * through open, because settings and store live in them.
 */
import type * as Settings from '@/constants/buildConfig';
import type * as Store from '@/store';
import type * as Fields from './fields';
import type * as OutsideLinks from './outsideLinks';

type Listener = (report: unknown) => void;
const mockService = {
  order: [] as string[],
  deepLink: (_report: unknown) => {},
};
jest.mock('@/platform/nativePart', () => ({
  hasNativePart: (name: string) => name === 'RNAppsFlyer',
}));
jest.mock('expo-tracking-transparency', () => ({
  getTrackingPermissionsAsync: async () => ({ status: 'granted' }),
}));
jest.mock('react-native-appsflyer', () => ({
  __esModule: true,
  default: {
    onDeepLink: (listener: Listener) => {
      mockService.order.push('onDeepLink');
      mockService.deepLink = listener;
      return () => mockService.order.push('stop');
    },
    onInstallConversionData: () => () => {},
    onAppOpenAttribution: () => () => {},
    initSdk: async () => void mockService.order.push('initSdk'),
    logEvent: async (name: string) => void mockService.order.push(name),
  },
}));

const open = () => {
  // From here on require gives fresh modules, and the later calls share them: the key and
  // environment set below are those the links code sees, and getState reads the store it writes
  // to.
  jest.resetModules();
  mockService.order = [];
  const { ApplsFlyerConfig, environmentConfig } =
    require('@/constants/buildConfig') as typeof Settings;
  ApplsFlyerConfig.devKey = 'key';
  environmentConfig.environment = 'Prod';
  const { store } = require('@/store') as typeof Store;
  const { createAppFields } = require('./fields') as typeof Fields;
  const { followOutsideLinks } = require('./outsideLinks') as typeof OutsideLinks;
  const app = createAppFields(() => {});
  return { app, stop: followOutsideLinks(app), getState: store.getState };
};
/**
 * Promise callbacks already waiting run before setImmediate does, so the start has gone through
 * its steps by then.
 */
const settle = () => new Promise(setImmediate);

test('an attribution link opens its screen, sets the experiments and says who sent the person', async () => {
  const { app, stop, getState } = open();
  await settle();
  // The listener has to be in place before the service starts, or a link found at the start would
  // have nobody to go to.
  expect(mockService.order).toEqual(['onDeepLink', 'initSdk', 'AF_SDK_INIT', 'AF_FIRST_OPEN']);
  // The value arrives encoded: %3F is ? and %3D is =, which gives ReferAndEarnInvite?from=ad.
  // 'ads|spring' is split at the bar into media source and campaign, so the campaign of null does
  // not win, and 'preSignup-13' sets bucket 13.
  mockService.deepLink({
    status: 'success',
    deepLinkStatus: 'FOUND',
    isDeferred: true,
    data: {
      deep_link_value: 'ReferAndEarnInvite%3Ffrom%3Dad',
      deep_link_sub3: 'ads|spring',
      deep_link_sub4: 'preSignup-13',
      campaign: null,
      is_deferred: true,
    },
  });
  expect(app.initialLocationFromDeeplinks).toBe('velmor://ReferAndEarnInvite?from=ad');
  expect(getState().bucketInfo.preSignupBucketId).toBe(13);
  expect(getState().deeplinkInfo).toMatchObject({ mediaSource: 'ads', campaign: 'spring' });
  stop();
  expect(mockService.order.at(-1)).toBe('stop');
});

test.each([
  ['no link', { status: 'failure', deepLinkStatus: 'NOT_FOUND', data: 'deep link not found' }],
  ['a failed search for one', { status: 'failure', deepLinkStatus: 'ERROR', data: 'TIMEOUT' }],
])('%s leaves room for the link that brings the person', (_, report) => {
  const { app, getState } = open();
  // The store returns the same object until a reducer changes something, so comparing identity
  // shows that the report left no trace at all.
  const before = getState();
  mockService.deepLink(report);
  expect(getState()).toBe(before);
  expect(app.initialLocationFromDeeplinks).toBeUndefined();
});
