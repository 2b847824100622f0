import { type Environment, iosAppId } from './environment';

// The bundler writes the settings into the code, so each must be read by its full name. A setting
// that is defined but empty counts as set.
const pageOrigin = process.env.EXPO_OS === 'web' ? globalThis.location?.origin : undefined;
const origin = process.env.EXPO_PUBLIC_VELMOR_ORIGIN ?? pageOrigin ?? 'http://localhost:4180';

export const environmentConfig = {
  environment: process.env.EXPO_PUBLIC_ENVIRONMENT as Environment | undefined,
};

export const VelmorConfig = {
  apiBasePath: process.env.EXPO_PUBLIC_VELMOR_API_BASEURL ?? `${origin}/api`,
  plaidWebhookUrl: process.env.EXPO_PUBLIC_VELMOR_PLAID_WEBHOOK_URL,
};

// The local backend gives the website an origin of its own.
const websiteOfPage =
  process.env.EXPO_OS === 'web'
    ? globalThis.document?.querySelector<HTMLMetaElement>('meta[name="velmor-website"]')?.content
    : undefined;

export const VelmorWebConfig = {
  baseUrl: process.env.EXPO_PUBLIC_WEBSITE_BASEURL ?? websiteOfPage ?? `${origin}/website`,
};

const contentUrlBase = process.env.EXPO_PUBLIC_CONTENT_BASEURL ?? origin;

export const UrlConfig = {
  contentUrlBase,
  firebaseUrlBase: process.env.EXPO_PUBLIC_FIREBASE_FUNCTIONS_BASE_URL ?? `${origin}/functions`,
  professionListUrl: `${contentUrlBase}/json/profession-list.json`,
};

export const CalendlyConfig = {
  baseUrl: process.env.EXPO_PUBLIC_CALENDLY_BASEURL ?? `${origin}/scheduling/cpa-call`,
};

export const CalendlyCpaQueryConfig = {
  baseUrl: process.env.EXPO_PUBLIC_ASK_CPA_CALENDLY_BASEURL ?? `${origin}/scheduling/cpa-question`,
};

/** Where the scheduling service moves a booked call, what draws its pages, and where it sends people to. */
export const SchedulingConfig = {
  reschedulingUrl:
    process.env.EXPO_PUBLIC_RESCHEDULING_BASEURL ?? `${origin}/scheduling/reschedulings`,
  widgetScriptUrl:
    process.env.EXPO_PUBLIC_SCHEDULING_WIDGET_URL ?? `${origin}/scheduling/widget.js`,
  /** By default that of the website. */
  redirectHost: process.env.EXPO_PUBLIC_BOOKING_REDIRECT_HOST,
};

export const GoogleSignInConfig = {
  webClientId: process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID_WEB,
  iosClientId: process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID_IOS,
};

export const AppleSignInConfig = {
  /** Apple lets only apps of a paid team sign people in. */
  teamId: process.env.EXPO_PUBLIC_APPLE_TEAM_ID,
};

export const PlaidLinkConfig = {
  publicKey: process.env.EXPO_PUBLIC_PLAIDLINK_PUBLIC_KEY,
  clientName: process.env.EXPO_PUBLIC_PLAIDLINK_CLIENT_NAME,
  env: process.env.EXPO_PUBLIC_PLAIDLINK_ENV,
  products: process.env.EXPO_PUBLIC_PLAIDLINK_PRODUCTS?.split(',') ?? [],
  linkCustomizationName: 'noselect',
  language: 'en',
  countryCodes: ['US'],
  logLevel: 'debug',
};

export const FinicityConfig = {
  insti_id: process.env.EXPO_PUBLIC_FINICITY_INSTITUTION_ID,
};

export const SentryConfig = {
  dsn: process.env.EXPO_PUBLIC_SENTRY_DSN,
};

export const ApplsFlyerConfig = {
  devKey: process.env.EXPO_PUBLIC_APPSFLYER_DEV_KEY,
  appId: process.env.EXPO_PUBLIC_APPSFLYER_APP_ID ?? iosAppId,
};

export const amplitideConfig = {
  key: process.env.EXPO_PUBLIC_AMPLITUDE_KEY,
};

export const MixpanelConfig = {
  projectToken: process.env.EXPO_PUBLIC_MIXPANEL_PROJECT_TOKEN,
};

export const uxcamConfig = {
  key: process.env.EXPO_PUBLIC_UXCAM_KEY,
};

export const SupportChatConfig = {
  appId: process.env.EXPO_PUBLIC_FRESHCHAT_APP_ID,
  appKey: process.env.EXPO_PUBLIC_FRESHCHAT_APP_KEY,
  /** The conversations that the chat shows, as agreed with its service. */
  topic: process.env.EXPO_PUBLIC_FRESHCHAT_TOPIC || 'velmor_app',
};
