/*
 * Defines the text protocol between the app and the welcome page, in both directions. Outgoing
 * events become script text that the caller injects into the web view. Incoming messages are
 * strings of two JSON parts, which are split, decoded and then checked against a form chosen by
 * the event name. What comes out is either a typed pair of event and data or an empty object, so a
 * caller tells the two apart by whether `event` is undefined.
 */
import { device } from '@/platform/device';
import { literal } from '@/platform/webView/scripts';
import type { AnalyticsPlatformsInfo } from '@/services/analytics/platforms';
import type { FlowEvent, FlowEventName } from '../../levels/types';

/**
 * Stands between the two JSON parts of an incoming message. `"EXIT_APP"__s__null` splits into
 * `"EXIT_APP"` and `null`, which decode to the event EXIT_APP with null as its data.
 */
export const WEB_MESSAGE_EVENT_DATA_SEPARATOR = '__s__';
export const SERVER_KEYS_PREFIX = 's__';
export const ANALYTICS_EVENT_PREFIX = '__ANALYTICS__';

/** What the app tells the page. */
export const WebEvent = {
  HARDWARE_BACK_BUTTON: 'HARDWARE_BACK_BUTTON',
  GO_TO_ONBOARDING_QUESTION: 'GO_TO_ONBOARDING_QUESTION',
} as const;

/** What the page tells the app. */
export const AppEvent = {
  PAGE_LOAD_COMPLETE: 'PAGE_LOAD_COMPLETE',
  JSON_SET_KEY_VALUE_PAIR: 'JSON_SET_KEY_VALUE_PAIR',
  JSON_DUMP: 'JSON_DUMP',
  REDUX_DISPATCH: 'REDUX_DISPATCH',
  XSTATE_NAVIGATION: 'XSTATE_NAVIGATION',
  EXIT_APP: 'EXIT_APP',
  LOG_SENTRY_EXCEPTION: 'LOG_SENTRY_EXCEPTION',
  LOG_SENTRY_EVENT: 'LOG_SENTRY_EVENT',
  FIREBASE_SCREEN_VIEW: '__ANALYTICS__FIREBASE_SCREEN_VIEW',
  UXCAM_SCREEN_VIEW: '__ANALYTICS__UXCAM_SCREEN_VIEW',
  FIREBASE_GENERIC: '__ANALYTICS__FIREBASE_GENERIC',
  APPSFLYER_EVENT: '__ANALYTICS__APPSFLYER_EVENT',
  FB_EVENT: '__ANALYTICS__FB_EVENT',
  WE_TRACK_EVENT: '__ANALYTICS__WE_TRACK_EVENT',
  WE_SET_NAME: '__ANALYTICS__WE_SET_NAME',
  WE_SET_ATTRIBUTE: '__ANALYTICS__WE_SET_ATTRIBUTE',
  AMPLITUDE_SET_PROPERTY: '__ANALYTICS__AMPLITUDE_SET_PROPERTY',
  WORK_TYPE_NEXT_BTN_FB_EVENT: '__ANALYTICS__WORK_TYPE_NEXT_BTN_FB_EVENT',
} as const;

/**
 * Only builds the script and sends nothing itself. The event name becomes the type of the
 * MessageEvent, so the page has to listen for that name, on `window` under iOS and on `document`
 * elsewhere.
 */
export const sendEventToWeb = (event: string, data: unknown = ''): string => {
  const target = device.isIOS ? 'window' : 'document';
  return `${target}.dispatchEvent(new MessageEvent(${literal(event)}, { data: ${literal(data)} }));`;
};

/**
 * `typeof` gives 'object' for null and for arrays too, so both have to be ruled out by hand.
 */
const isRecord = (data: unknown): data is Record<string, unknown> =>
  typeof data === 'object' && data !== null && !Array.isArray(data);
const isName = (value: unknown): value is string => typeof value === 'string' && value !== '';
/**
 * An empty list passes, because `every` is true when there is nothing to test.
 */
const isTextOrTexts = (data: unknown) =>
  typeof data === 'string' ||
  (Array.isArray(data) && data.every((item) => typeof item === 'string'));
const isAnything = () => true;

/**
 * The order matters: a Map keeps the last entry for a key. Every event first gets `isRecord`, then
 * the entries below replace it where something else is expected. With the spread at the end,
 * EXIT_APP with null as its data would be refused.
 */
const forms = new Map<string, (data: unknown) => boolean>([
  ...Object.values(AppEvent).map((event) => [event, isRecord] as const),
  [AppEvent.PAGE_LOAD_COMPLETE, isAnything],
  [AppEvent.EXIT_APP, isAnything],
  [AppEvent.JSON_SET_KEY_VALUE_PAIR, (data) => isRecord(data) && isName(data.key)],
  [AppEvent.XSTATE_NAVIGATION, (data) => isName(isRecord(data) ? data.type : data)],
  [AppEvent.WORK_TYPE_NEXT_BTN_FB_EVENT, isTextOrTexts],
]);

type Fields = Record<string, unknown>;
type Tracked = { eventName: string; eventValues: Fields };
type Screen = { screenName: string; platformsInfo?: AnalyticsPlatformsInfo };

/** What the page sends along. `forms` checks as much of it as the app itself relies on. */
type Contents = {
  PAGE_LOAD_COMPLETE: unknown;
  JSON_SET_KEY_VALUE_PAIR: { key: string; value: unknown };
  JSON_DUMP: Fields;
  REDUX_DISPATCH: Fields;
  /**
   * Either a bare name or an object with a `type`; the check in `forms` takes both, as long as the
   * name is not empty.
   */
  XSTATE_NAVIGATION: FlowEventName | FlowEvent;
  EXIT_APP: unknown;
  LOG_SENTRY_EXCEPTION: { errorName: string; extras?: Fields };
  LOG_SENTRY_EVENT: { message: string; extras?: Fields };
  __ANALYTICS__FIREBASE_SCREEN_VIEW: Screen;
  __ANALYTICS__UXCAM_SCREEN_VIEW: Screen;
  __ANALYTICS__FIREBASE_GENERIC: {
    name: string;
    params?: Fields;
    platformsInfo?: AnalyticsPlatformsInfo;
    appendSuffixIfOnboarded?: boolean;
  };
  __ANALYTICS__APPSFLYER_EVENT: Tracked & { email?: string };
  __ANALYTICS__FB_EVENT: Tracked & { valueToSum?: number };
  __ANALYTICS__WE_TRACK_EVENT: { eventName: string; eventData?: Fields };
  __ANALYTICS__WE_SET_NAME: { firstName?: string; lastName?: string };
  __ANALYTICS__WE_SET_ATTRIBUTE: { name: string; value: unknown };
  __ANALYTICS__AMPLITUDE_SET_PROPERTY: { name: string; value: unknown };
  __ANALYTICS__WORK_TYPE_NEXT_BTN_FB_EVENT: string | string[];
};
/**
 * A union with one pair per event, so that a test of `event` also narrows the type of `data`. The
 * keys of `Contents` repeat the values of `AppEvent`, and a new event needs an entry in both.
 */
export type WelcomeWebMessage = {
  [Event in keyof Contents]: { event: Event; data: Contents[Event] };
}[keyof Contents];
/**
 * Both fields are declared as undefined so that `event` can be read before it is known whether the
 * message was valid.
 */
type Invalid = { event?: undefined; data?: undefined };

const parse = (raw: string): { event?: unknown; data?: unknown } => {
  const [event, data] = raw.split(WEB_MESSAGE_EVENT_DATA_SEPARATOR);
  // Without a separator there is just one piece, and no JSON is parsed.
  if (data === undefined) return {};
  try {
    return { event: JSON.parse(event), data: JSON.parse(data) };
  } catch {
    return {};
  }
};

/** An empty result for anything that is not a message of the page's. */
export const validateAndDecodeMessage = (raw: unknown): WelcomeWebMessage | Invalid => {
  if (typeof raw !== 'string') return {};
  const message = parse(raw);
  if (!isName(message.event)) return {};
  // A name without an entry in `forms` passes with whatever data it carries, so the cast below
  // does not prove that the event is one of the union.
  const hasItsForm = forms.get(message.event) ?? isAnything;
  return hasItsForm(message.data) ? (message as WelcomeWebMessage) : {};
};
