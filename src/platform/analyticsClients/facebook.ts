/*
 * Turns the app's events into Facebook SDK calls, each handed to `send` as a function, with event
 * parameters passed through `plainValues` on the way.
 */
import { AEMReporterIOS, AppEventsLogger, Settings } from 'react-native-fbsdk-next';
import { sendIfAllowed as send } from './send';
import type { FacebookEvents } from './types';
import { plainValues } from './values';

/** Whatever the package would collect by itself stays off (app.config.ts): it gets these events only. */
export const createFacebookEvents = (): FacebookEvents => ({
  initialize: () =>
    send(() => {
      Settings.setAdvertiserIDCollectionEnabled(true);
      Settings.initializeSDK();
      return Settings.setAdvertiserTrackingEnabled(true);
    }),
  logEvent: (name, valueToSum, params) =>
    send(() => AppEventsLogger.logEvent(name, valueToSum, plainValues(params))),
  // Two arguments change places: callers give the currency before the value, the SDK takes the
  // value first.
  logAggregatedEvent: (name, currency, valueToSum, params) =>
    send(() => AEMReporterIOS.logAEMEvent(name, valueToSum, currency, plainValues(params))),
});
