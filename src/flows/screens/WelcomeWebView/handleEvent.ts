/*
 * Carries out what a web page asks of the app, one message at a time. The event's prefix decides
 * between two switches, one passing data to the analytics services and one acting on the store,
 * the navigation or the app itself. An event neither recognises is reported and otherwise ignored.
 * Fields are read without checks, so a message must already have the shape its event calls for
 * when it arrives here.
 */
import { exitApp } from '@/platform/hardwareBack';
import { logDebugEvent, logGenericEvent, trackScreenOpen } from '@/services/analytics/events';
import {
  amplitudeSetUserProperty,
  appsflyerLogEvent,
  captureSentryEvent,
  captureSentryException,
  logEventToFb,
  UXCamScreenTrack,
  webengageSetNames,
  webengageSetUserAttribute,
  webengageTrackEvent,
} from '@/services/analytics/sinks';
import { SET_WEBVIEW_JSON_KEY_VALUE_PAIR, SET_WEBVIEW_JSON_KEYS } from '@/store/actionTypes';
import { type Action, dispatch } from '@/store/storeRef';
import type { Send } from '../../levels/service';
import { questionNewWorkTypeFBEvent } from '../../questions/nextEvents';
import { ANALYTICS_EVENT_PREFIX, AppEvent, type WelcomeWebMessage } from './protocol';
import { acceptedStoreAction } from './storeActions';

/**
 * Sets a single key and keeps the others, whereas the action below carries a whole object of keys.
 */
export const setWebViewJSONKeyValuePair = (payload: { key: string; value: unknown }): Action => ({
  type: SET_WEBVIEW_JSON_KEY_VALUE_PAIR,
  payload,
});

export const setWebviewJSONKeys = (payload: Record<string, unknown>): Action => ({
  type: SET_WEBVIEW_JSON_KEYS,
  payload,
});

/**
 * The data is turned into text, so a value of whatever shape fits into the extras of both reports.
 */
const handleUnknownEvent = ({ event, data }: { event: string; data: unknown }) => {
  const extras = { event, data: JSON.stringify(data) };
  logDebugEvent({ short_desc: 'WelcomeWebviewUnknownEvent', extraParams: extras });
  captureSentryEvent('WelcomeWebviewUnknownEvent', extras);
};

/**
 * The fields are picked one by one for several services, so extra ones sent by the page are not
 * passed along.
 */
const handleAnalyticsEvent = (message: WelcomeWebMessage) => {
  const { event, data } = message;
  switch (event) {
    case AppEvent.FIREBASE_SCREEN_VIEW:
      return trackScreenOpen(data.screenName, data.platformsInfo);
    case AppEvent.UXCAM_SCREEN_VIEW:
      return UXCamScreenTrack(data.screenName);
    case AppEvent.FIREBASE_GENERIC:
      return logGenericEvent(
        data.name,
        data.params,
        data.platformsInfo,
        data.appendSuffixIfOnboarded,
      );
    case AppEvent.APPSFLYER_EVENT: {
      const { eventName, eventValues, email } = data;
      return appsflyerLogEvent({ eventName, eventValues, email });
    }
    case AppEvent.FB_EVENT: {
      const { eventName, eventValues, valueToSum } = data;
      return logEventToFb({ eventName, eventValues, valueToSum });
    }
    case AppEvent.WE_TRACK_EVENT:
      return webengageTrackEvent(data.eventName, data.eventData);
    case AppEvent.WE_SET_NAME:
      return webengageSetNames(data.firstName, data.lastName);
    case AppEvent.WE_SET_ATTRIBUTE:
      return webengageSetUserAttribute(data.name, data.value);
    case AppEvent.AMPLITUDE_SET_PROPERTY:
      return amplitudeSetUserProperty(data.name, data.value);
    case AppEvent.WORK_TYPE_NEXT_BTN_FB_EVENT:
      return questionNewWorkTypeFBEvent(data);
    default:
      return handleUnknownEvent(message);
  }
};

/**
 * What the screen lends to the handler: its navigation sender and a callback for the end of
 * loading.
 */
type Host = { send: Send; onPageLoadComplete: () => void };

const handleNonAnalyticsEvent = (message: WelcomeWebMessage, host: Host) => {
  const { event, data } = message;
  switch (event) {
    case AppEvent.PAGE_LOAD_COMPLETE:
      return host.onPageLoadComplete();
    case AppEvent.JSON_SET_KEY_VALUE_PAIR:
      return dispatch(setWebViewJSONKeyValuePair({ key: data.key, value: data.value }));
    case AppEvent.JSON_DUMP:
      return dispatch(setWebviewJSONKeys(data));
    // The page's object is not dispatched as it came; what counts is the action
    // acceptedStoreAction returns. When it returns none, as for USER_LOGOUT, the message is
    // reported like an unknown event and the store stays untouched.
    case AppEvent.REDUX_DISPATCH: {
      const action = acceptedStoreAction(data);
      return action ? dispatch(action) : handleUnknownEvent(message);
    }
    case AppEvent.XSTATE_NAVIGATION:
      return host.send(data);
    case AppEvent.EXIT_APP:
      return exitApp();
    // Only plain data crosses from the page, so an Error is built here from the name; its stack
    // therefore points to this line and not to the page.
    case AppEvent.LOG_SENTRY_EXCEPTION:
      return captureSentryException(new Error(data.errorName), data.errorName, data.extras);
    case AppEvent.LOG_SENTRY_EVENT:
      return captureSentryEvent(data.message, data.extras);
    default:
      return handleUnknownEvent(message);
  }
};

export const handleEvent = (message: WelcomeWebMessage, host: Host) => {
  // The prefix alone picks the switch. A new analytics event must carry it and have its case in
  // the first switch, or it ends up reported as unknown.
  if (message.event.startsWith(ANALYTICS_EVENT_PREFIX)) handleAnalyticsEvent(message);
  else handleNonAnalyticsEvent(message, host);
};
