/*
 * Compares the installed version with the newest one in the store. The lookup reads a JSON listing
 * on iOS and searches page text on Android, and throws when it finds no version. The comparison
 * catches that, reports it and goes on with the caller's fallback version.
 */
import { STORE_URL } from '@/constants/environment';
import { compareVersions } from '@/constants/helpers/versions';
import { device } from '@/platform/device';
import { captureSentryException } from '@/services/analytics/sinks';
import { getExternalUrl } from '@/services/api/http';

/**
 * Needs at least one dot: [[["4.12.0"]]], yields 4.12.0, while a bare "4" does not match.
 */
const ANDROID_VERSION = /\[\[\[['"](\d+(?:\.\d+)+)['"]\]\]\],/;

type StoreListing = { results: { version?: unknown }[] };

const readStoreVersion = async (): Promise<string> => {
  const { data } = await getExternalUrl(device.isIOS ? STORE_URL.ios : STORE_URL.android);
  if (device.isIOS) {
    // The cast checks nothing at run time, so null data or an empty result list must end as
    // undefined and reach the error below.
    const version = (data as Partial<StoreListing> | null)?.results?.[0]?.version;
    if (typeof version !== 'string') throw new Error("can't get ios app version.");
    return version;
  }
  const [, version] = ANDROID_VERSION.exec(String(data)) ?? [];
  if (!version) throw new Error("can't get android app version.");
  return version;
};

const HOLDS = {
  '<': (difference: number) => difference < 0,
  '=': (difference: number) => difference === 0,
  '>': (difference: number) => difference > 0,
};

/** How the installed version stands to the newest in the store, or to the one the backend knows. */
export const compareAppVersionToLatest = async (
  operator: keyof typeof HOLDS,
  fallbackVersion: string,
): Promise<boolean> => {
  // Starts as the fallback, so a failed lookup leaves a usable value.
  let latest = fallbackVersion;
  try {
    latest = await readStoreVersion();
  } catch (error) {
    captureSentryException(error, 'CompareAppVersionError', {
      currentDeviceVersion: device.appVersion,
      info: 'update latest app version in BE',
    });
  }
  // The installed version goes first; swapping the two would reverse "<" and ">".
  return HOLDS[operator](compareVersions(device.appVersion, latest));
};
