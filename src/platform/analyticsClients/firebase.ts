/*
 * Adapts Firebase Analytics to the app's own interface by handing each call to `send` as a
 * function, in the order the calls are made. The conversion call alone goes through
 * `sendIfAllowed`, so it depends on the person's permission and not just on an answer.
 */
import {
  getAnalytics,
  getAppInstanceId,
  initiateOnDeviceConversionMeasurementWithEmailAddress,
  logEvent,
  setAnalyticsCollectionEnabled,
  setUserId,
  setUserProperty,
} from '@react-native-firebase/analytics';
import { sendAfterAnswer as send, sendIfAllowed } from './send';
import type { FirebaseAnalytics } from './types';

export const createFirebaseAnalytics = (): FirebaseAnalytics => {
  const analytics = getAnalytics();
  // Handed over at creation, ahead of whatever the callers send.
  send(() => setAnalyticsCollectionEnabled(analytics, true));
  return {
    logEvent: (name, params) => send(() => logEvent(analytics, name, params)),
    logScreenView: (names) => send(() => logEvent(analytics, 'screen_view', names)),
    logLogin: (params) => send(() => logEvent(analytics, 'login', params)),
    logSignUp: (params) => send(() => logEvent(analytics, 'sign_up', params)),
    setUserId: (id) => send(() => setUserId(analytics, id)),
    setUserProperty: (name, value) => send(() => setUserProperty(analytics, name, value)),
    // It tells advertisers whether their ad has worked.
    initiateOnDeviceConversionMeasurementWithEmailAddress: (email) =>
      sendIfAllowed(() => initiateOnDeviceConversionMeasurementWithEmailAddress(analytics, email)),
    getAppInstanceId: () =>
      new Promise((resolve, reject) => {
        // The caller's promise settles only once `send` has run this, with the id or with the
        // failure.
        send(() => getAppInstanceId(analytics).then(resolve, reject));
      }),
  };
};
