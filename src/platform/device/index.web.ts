import { bundleIdentifier } from '@/constants/environment';
import identity from '@/constants/identity.json';
import type { PlatformName } from './types';

export type { PlatformName } from './types';

/** The rest of the app knows two platforms only, so a browser plays one of them. */
export const platformName: PlatformName =
  process.env.EXPO_PUBLIC_PLATFORM === 'ios' ? 'ios' : 'android';
export const isIOS = platformName === 'ios';
export const isAndroid = !isIOS;

export const appVersion: string = identity.version;
export const buildNumber: string = '1';
export const bundleId: string = bundleIdentifier;
export const osVersion: string = '';
export const deviceModel: string = 'Browser';
/** Wide windows show the app in a frame of a phone's size. */
export const isTablet: boolean = false;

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
