import { Platform } from 'react-native';
import { environmentConfig } from '@/constants/buildConfig';
import {
  ENVIRONMENTS,
  FEATURE_VERSION_CUTOFFS,
  type VERSION_BASED_FEATURES,
  type VersionBasedFeature,
} from '@/constants/environment';
import { FIREBASE_EVENT_CATEGORIES } from '@/constants/events';
import { compareVersions } from '@/constants/helpers/versions';
import { addBreadcrumb } from '../crashReporting';
import { device } from '../device';
import { fetchIsConnected } from '../network';
import { openStorePage } from '../storePage';
import { restartApp } from '../updates';

/** Builds of this version outside production have every optional feature. */
const ALL_FEATURES_VERSION = '0.3.0';
const LAST_VERSION_WITHOUT_OFFLINE_TEST = '0.3.30';

const isProduction = () => environmentConfig.environment === ENVIRONMENTS.PROD;

/** Whether the installed build contains the native code behind a feature. */
export const isFeatureSupportedInThisBuild = (
  feature: VersionBasedFeature | '' | null | undefined,
  allowDevBuild = true,
): boolean => {
  const version = device.appVersion;
  if (!feature) {
    addBreadcrumb({
      message: FIREBASE_EVENT_CATEGORIES.DEBUG,
      category: 'firebase logEvent',
      level: 'info',
      data: { version, short_desc: 'feature is undefined' },
    });
    return false;
  }
  if (allowDevBuild && !isProduction() && version === ALL_FEATURES_VERSION) return true;
  return compareVersions(version, FEATURE_VERSION_CUTOFFS[feature]) > 0;
};

const FILE_PICKER: (typeof VERSION_BASED_FEATURES)['FILE_PICKER'] = 'FILE_PICKER';

/** Statements are picked on the device; older builds send them by e-mail. */
export const shouldShowUploadStatementsFlow = (): boolean =>
  isFeatureSupportedInThisBuild(FILE_PICKER);

export const isRequiredVersionGT330 = (): boolean =>
  !isProduction() || compareVersions(device.appVersion, LAST_VERSION_WITHOUT_OFFLINE_TEST) > 0;

/** An unknown state counts as offline. */
export const isOffline = async (): Promise<boolean> =>
  isRequiredVersionGT330() && !(await fetchIsConnected());

export const isCurrentAppVersionSupported = (minimum?: string | null): boolean =>
  !minimum || compareVersions(device.appVersion, minimum) >= 0;

/** Leads to the newest version: a phone has it from its store, a browser with the page. */
export const redirectForAppUpdate = (): Promise<void> =>
  Platform.OS === 'web' ? restartApp() : openStorePage();

const SECOND_BUNDLE_ID = process.env.EXPO_PUBLIC_SECOND_BUNDLE_ID;

/** Every iOS that runs this app can sign in with Apple; the second app is not registered for it. */
export const showAppleLoginButton = (): boolean =>
  device.isIOS && device.bundleId !== SECOND_BUNDLE_ID;
