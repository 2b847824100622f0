/*
 * Reaches two services outside the app's own API, through helpers that take an address or a
 * function name.
 */
import { UrlConfig } from '@/constants/buildConfig';

import { firebasePostCall, getExternalUrl } from './http';

export const getProfessions = () => getExternalUrl(UrlConfig.professionListUrl);

export const pushDataToiOSOfflineConversion = (conversion: { gclid: string; date: number }) =>
  firebasePostCall('pushDataToiOSOfflineConversion', conversion);
