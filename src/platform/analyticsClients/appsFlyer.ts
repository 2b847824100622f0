import client from 'react-native-appsflyer';
import { afterTrackingAnswer } from '../trackingPermission';
import type { AppsFlyer, AppsFlyerOptions, AttributionData, AttributionListener } from './types';

type Report = { status?: string; deepLinkStatus?: string; data?: unknown };

/** In the place of the data stands a text when there is no link, or it could not be looked up. */
const readReport = ({ status, deepLinkStatus, data }: Report): AttributionData => {
  if (typeof data !== 'object' || data === null) {
    return { status, deepLinkStatus: 'NOT_FOUND', data: {} };
  }
  const fields = Object.entries(data).filter(([, value]) => value !== null);
  return {
    status,
    deepLinkStatus,
    data: Object.fromEntries(fields.map(([name, value]) => [name, String(value)])),
  };
};

const reading = (listener: AttributionListener) => (report: Report) => listener(readReport(report));

/** Links lead on for those who may not be tracked too, but no advertiser hears of them. */
const keepFromAdvertisers = () => {
  client.disableAdvertisingIdentifier(true);
  client.setSharingFilterForPartners(['all']);
};

const start = ({ devKey = '', ...options }: AppsFlyerOptions) =>
  new Promise<void>((resolve, reject) => {
    afterTrackingAnswer((isAllowed) => {
      if (!isAllowed) keepFromAdvertisers();
      client.initSdk({ ...options, devKey }).then(() => resolve(), reject);
    });
  });

export const createAppsFlyer = (): AppsFlyer => {
  let isStarted = false;
  const waiting: (() => void)[] = [];
  /** Also after a failure, since the service goes on trying by itself. */
  const noteStart = () => {
    isStarted = true;
    for (const go of waiting.splice(0)) go();
  };
  const started = () =>
    isStarted ? undefined : new Promise<void>((resolve) => waiting.push(resolve));

  return {
    initSdk: (options) => start(options).finally(noteStart),
    logEvent: async (name, values) => {
      await started();
      await client.logEvent(name, values);
    },
    attributeAppOpen: async (url) => {
      await started();
      client.performOnAppAttribution(
        url,
        () => {},
        () => {},
      );
    },
    // Whoever asks does not wait for the person's answer.
    getInstallId: async () =>
      isStarted
        ? new Promise((resolve, reject) => {
            client.getAppsFlyerUID((error, id) => (error ? reject(error) : resolve(id)));
          })
        : undefined,
    onDeepLink: (listener) => client.onDeepLink(reading(listener)),
    onInstallConversionData: (listener) => client.onInstallConversionData(reading(listener)),
    onAppOpenAttribution: (listener) => client.onAppOpenAttribution(reading(listener)),
  };
};
