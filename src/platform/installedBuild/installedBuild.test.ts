/*
 * Checks how the installed version and the environment together decide what the app may do. Each
 * row plays one build through `install` and then asks about a feature, the connection or a minimum
 * version. The replaced values sit on objects that all tests share, so they are put back after
 * each one.
 */
import { environmentConfig } from '@/constants/buildConfig';
import type { Environment, VersionBasedFeature } from '@/constants/environment';
import { device } from '../device';
import * as network from '../network';
import { forgetRecordedCalls, recordedCalls } from '../recorder';
import {
  isCurrentAppVersionSupported,
  isFeatureSupportedInThisBuild,
  isOffline,
  showAppleLoginButton,
} from '.';

const install = (appVersion: string, environment: Environment) => {
  jest.replaceProperty(device, 'appVersion', appVersion);
  jest.replaceProperty(environmentConfig, 'environment', environment);
};

afterEach(() => jest.restoreAllMocks());

// FILE_PICKER begins exactly at 1.14.2 in Prod, while the Staging row has its feature even at
// 0.3.0.
test.each<[string, Environment, VersionBasedFeature, boolean]>([
  ['1.14.1', 'Prod', 'FILE_PICKER', false],
  ['1.14.2', 'Prod', 'FILE_PICKER', true],
  ['1.9.9', 'Prod', 'AMPLITUDE', false],
  ['2.0.0', 'Prod', 'RN_HAPTIC_FEEDBACK', true],
  ['0.3.0', 'Staging', 'RN_HAPTIC_FEEDBACK', true],
  ['0.3.0', 'Prod', 'AMPLITUDE', false],
])('version %s of a %s build has %s: %s', (version, environment, feature, expected) => {
  install(version, environment);
  expect(isFeatureSupportedInThisBuild(feature)).toBe(expected);
});

test('asking for no feature leaves a trail', () => {
  forgetRecordedCalls();
  expect(isFeatureSupportedInThisBuild(undefined)).toBe(false);
  expect(recordedCalls('crashReporting')).toHaveLength(1);
});

// The last column counts network queries: 0.3.30 in Prod passes for online without asking, though
// the network would say false, and 0.3.31 asks. An unknown connection (null) counts as offline.
test.each<[string, Environment, boolean | null, boolean, number]>([
  ['0.3.30', 'Prod', false, false, 0],
  ['0.3.31', 'Prod', false, true, 1],
  ['0.3.30', 'Dev', null, true, 1],
  ['1.40.0', 'Prod', true, false, 1],
])('version %s of a %s build, connected %s: offline %s', async (...row) => {
  const [version, environment, connected, offline, queries] = row;
  install(version, environment);
  const query = jest.spyOn(network, 'fetchIsConnected').mockResolvedValue(connected);
  await expect(isOffline()).resolves.toBe(offline);
  expect(query).toHaveBeenCalledTimes(queries);
});

// Parts compare as numbers: 1.5.0 lies below 1.40.0 because 5 < 40, though as text it would sort
// above. A missing or empty minimum is met.
test.each([
  [undefined, true],
  ['', true],
  ['1.40.0', true],
  ['1.40.1', false],
  ['1.5.0', true],
])('version 1.40.0 satisfies the minimum %s: %s', (minimum, expected) => {
  install('1.40.0', 'Prod');
  expect(isCurrentAppVersionSupported(minimum)).toBe(expected);
});

test('only iOS offers signing in with Apple', () => {
  expect(showAppleLoginButton()).toBe(true);
  jest.replaceProperty(device, 'isIOS', false);
  expect(showAppleLoginButton()).toBe(false);
});
