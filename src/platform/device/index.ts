import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';
import { bundleIdentifier } from '@/constants/environment';
import identity from '@/constants/identity.json';
import type { PlatformName } from './types';

export type { PlatformName } from './types';

export const platformName: PlatformName = Platform.OS === 'ios' ? 'ios' : 'android';
export const isIOS = platformName === 'ios';
export const isAndroid = !isIOS;

// Version gates compare numbers; a shell that reports none counts as the version it was built from.
const installed = Application.nativeApplicationVersion;
export const appVersion: string = installed && /^\d/.test(installed) ? installed : identity.version;
export const buildNumber: string = Application.nativeBuildVersion ?? '1';
export const bundleId: string = Application.applicationId ?? bundleIdentifier;
export const osVersion: string = Device.osVersion ?? '';
export const deviceModel: string = Device.modelName ?? '';
/** iPads run the app as a phone. */
export const isTablet: boolean = isAndroid && Device.deviceType === Device.DeviceType.TABLET;

export const device = {
  platformName,
  isIOS,
  isAndroid,
  appVersion,
  buildNumber,
  bundleId,
  osVersion,
  deviceModel,
};
