import { UrlConfig } from '@/constants/buildConfig';

import { firebasePostCall, getExternalUrl } from './http';

/** Replies with an object whose `professions` is the list. */
export const getProfessions = () => getExternalUrl(UrlConfig.professionListUrl);

export const pushDataToiOSOfflineConversion = (conversion: object) =>
  firebasePostCall('pushDataToiOSOfflineConversion', conversion);
