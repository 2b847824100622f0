/*
 * Checks, through `index.ts` and its lazy clients, that Firebase calls made before the tracking
 * answer are held back and then delivered in order, and that the conversion call arrives only
 * after `granted`. The fakes of the native modules write to `mockTold`, and the test changes
 * `mockPhone.answer` to play the person's choice.
 */
import type * as clients from '.';

type Call = [operation: string, ...args: unknown[]];
/**
 * Jest lifts `jest.mock` above the other statements and lets its factories refer to outer
 * variables whose names begin with `mock`.
 */
const mockTold: Call[] = [];
const mockPhone = { answer: 'undetermined' };

jest.mock('../nativePart', () => ({ hasNativePart: () => true }));
jest.mock('expo-tracking-transparency', () =>
  require('../trackingPermission/kitForTests').askOwnerOf(mockPhone),
);
jest.mock('@react-native-firebase/analytics', () => {
  const note =
    (operation: string) =>
    (_analytics: unknown, ...args: unknown[]) => {
      mockTold.push([operation, ...args]);
    };
  return {
    getAnalytics: () => ({}),
    setAnalyticsCollectionEnabled: note('collect'),
    logEvent: (_analytics: object, name: string, params: object) => {
      // One failing call must not stop those made after it; `EXPECTED` therefore has no entry for
      // it.
      if (name === 'error') throw new Error('the event name is reserved');
      mockTold.push([name, params]);
    },
    setUserId: note('user'),
    setUserProperty: note('property'),
    initiateOnDeviceConversionMeasurementWithEmailAddress: note('conversion'),
    getAppInstanceId: async () => 'instance-1',
  };
});

const start = () => {
  // A fresh module registry gives each case new lazy clients, so that nothing held by the previous
  // case leaks in.
  jest.resetModules();
  mockTold.length = 0;
  mockPhone.answer = 'undetermined';
  return require('.') as typeof clients;
};

const EXPECTED: Call[] = [
  ['collect', true],
  ['click', { short_desc: 'Next' }],
  ['screen_view', { screen_name: 'Home', screen_class: 'tab.Home' }],
  ['sign_up', { method: 'Email' }],
  ['user', '7'],
];

test.each([
  ['denied', EXPECTED],
  ['granted', [...EXPECTED, ['conversion', 'maria@velmor.test']]],
])('events wait for the answer "%s" and then arrive in their order', async (answer, expected) => {
  const { firebaseAnalytics, trackingPermission } = start();
  // This first use makes the client, which is why `collect` heads the expected list.
  const instance = firebaseAnalytics.getAppInstanceId();
  firebaseAnalytics.logEvent('click', { short_desc: 'Next' });
  firebaseAnalytics.logEvent('error', {});
  firebaseAnalytics.logScreenView({ screen_name: 'Home', screen_class: 'tab.Home' });
  firebaseAnalytics.logSignUp({ method: 'Email' });
  firebaseAnalytics.setUserId('7');
  firebaseAnalytics.initiateOnDeviceConversionMeasurementWithEmailAddress?.('maria@velmor.test');
  await trackingPermission.request();
  // Asking without getting an answer releases nothing.
  expect(mockTold).toEqual([]);

  mockPhone.answer = answer;
  await trackingPermission.request();
  expect(mockTold).toEqual(expected);
  await expect(instance).resolves.toBe('instance-1');
});
