import identity from './identity.json';

export const ENVIRONMENTS = {
  DEV: 'Dev',
  STAGING: 'Staging',
  PROD: 'Prod',
} as const;
export type Environment = (typeof ENVIRONMENTS)[keyof typeof ENVIRONMENTS];

/** Features whose native code older installed builds lack. */
export const VERSION_BASED_FEATURES = {
  AMPLITUDE: 'AMPLITUDE',
  FILE_PICKER: 'FILE_PICKER',
  RN_KEYBOARD_MANAGER: 'RN_KEYBOARD_MANAGER',
  RN_HAPTIC_FEEDBACK: 'RN_HAPTIC_FEEDBACK',
} as const;
export type VersionBasedFeature =
  (typeof VERSION_BASED_FEATURES)[keyof typeof VERSION_BASED_FEATURES];

/** The installed version must be higher than this for the feature to exist. */
export const FEATURE_VERSION_CUTOFFS: Readonly<Record<VersionBasedFeature, string>> = {
  AMPLITUDE: '1.11.0',
  FILE_PICKER: '1.14.1',
  RN_KEYBOARD_MANAGER: '1.17.1',
  RN_HAPTIC_FEEDBACK: '1.27.2',
};

export const bundleIdentifier = process.env.EXPO_PUBLIC_BUNDLE_ID ?? identity.bundleId;
const iosStore = process.env.EXPO_PUBLIC_IOS_STORE_BASEURL ?? 'https://itunes.apple.com';
const androidStore = process.env.EXPO_PUBLIC_ANDROID_STORE_BASEURL ?? 'https://play.google.com';

/** Where the latest published version of the app can be looked up. */
export const STORE_URL = {
  ios: `${iosStore}/lookup?bundleId=${encodeURIComponent(bundleIdentifier)}`,
  android: `${androidStore}/store/apps/details?id=${encodeURIComponent(bundleIdentifier)}`,
} as const;

/** The App Store assigns the number when the app is first published. */
export const iosAppId = process.env.EXPO_PUBLIC_IOS_APP_ID ?? '0000000000';

/** Pages of the web app, relative to its address. */
export const WEB_VIEW_URL = {
  LIST_OF_TOOLS: 'app-tools',
  CPA_REPORT: 'webapp/cpa-report',
} as const;
export const DYNAMIC_DEEPLINK_WEBVIEW_POPUP_PATH = 'webapp/set-aside-flow/home';
/** Raise it to show the pop-up once more to those who have seen it. */
export const DYNAMIC_DEEPLINK_WEBVIEW_POPUP_CURRENT_VERSION = 2;

export const NOTIF_STATUS = {
  UNKNOWN: 0,
  DENIED: 1,
  AUTHORIZED: 2,
} as const;
export type NotifStatus = (typeof NOTIF_STATUS)[keyof typeof NOTIF_STATUS];

/** From this level on, posting notifications needs a run-time permission. */
export const ANDROID_13_API_LEVEL = 33;

export const RN_APPSTATE = {
  ACTIVE: 'active',
  BACKGROUND: 'background',
  INACTIVE: 'inactive',
} as const;

export const INVALID_EMAIL_ERROR_TEXT = {
  NONE: '',
  APPLE_ID: 'Please enter a non-apple email address!',
  WRONG_FORMAT: 'Kindly check the email format you have entered!',
  ALREADY_EXIST: 'This account already exists.',
} as const;

export const NO_NETWORK_ERROR_MESSAGE = 'No internet connection';
export const NO_NETWORK_ERROR_OVERLAY_DATA = {
  TITLE: 'Oh no!',
  SUBTITLE: 'No internet found. Check your connection or try again.',
} as const;

export const SLACK_CHANNEL_NAME = {
  CPA_REVIEW_EXPENSES: 'CPA_REVIEW_EXPENSES',
} as const;

export const INCOME_FEEDBACK_CATEGORY = {
  MISC: 'MISC',
  PROJECTED_INCOME: 'PROJECTED_INCOME',
  INCOME_TRACKER: 'INCOME_TRACKER',
} as const;

/** Taken up around the scrolling part of a screen. */
export const ONBOARDING_QUESTION_NON_CONTENT_HEIGHT = 235;
