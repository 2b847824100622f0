import type { ExpoConfig } from 'expo/config';
import { withEntitlementsPlist } from 'expo/config-plugins';
import identity from './src/constants/identity.json';

// All of it works without a single setting; docs/phones.md says what each brings.
const {
  EXPO_PUBLIC_BUNDLE_ID: bundleId = identity.bundleId,
  EXPO_PUBLIC_APPLE_TEAM_ID: appleTeamId,
  EXPO_PUBLIC_GOOGLE_CLIENT_ID_IOS: googleClientId,
  EXPO_PUBLIC_APPSFLYER_DEV_KEY: attributionKey,
  EXPO_PUBLIC_FACEBOOK_APP_ID: facebookId,
  EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN: facebookToken,
  EXPO_PUBLIC_FRESHCHAT_APP_ID: supportChatId,
  ANDROID_KEYSTORE: keystore,
  ANDROID_KEY_ALIAS: alias = 'upload',
  BUILD_NUMBER: buildNumber = '1',
  GOOGLE_SERVICES_JSON: googleServicesAndroid,
  GOOGLE_SERVICES_PLIST: googleServicesIos,
  SENTRY_ORG: sentryOrg,
  SENTRY_PROJECT: sentryProject,
  UPDATES_URL: updatesUrl,
} = process.env;

type Plugin = NonNullable<ExpoConfig['plugins']>[number];
const given = (setting: string | undefined, ...plugins: Plugin[]) => (setting ? plugins : []);

/** The maker's pages that open in the app; e-mails link to one part of their host only. */
const linkPages = [
  { host: process.env.EXPO_PUBLIC_EMAIL_LINK_HOST, pathPrefix: '/email/open' },
  { host: process.env.EXPO_PUBLIC_TRACKING_LINK_HOST },
  { host: process.env.EXPO_PUBLIC_ATTRIBUTION_LINK_HOST },
  { host: process.env.EXPO_PUBLIC_SECOND_ATTRIBUTION_LINK_HOST },
  { host: process.env.EXPO_PUBLIC_TEST_ATTRIBUTION_LINK_HOST },
  { host: process.env.EXPO_PUBLIC_WEB_APP_LINK_HOST },
].filter(({ host }) => host);

if (Boolean(googleServicesAndroid) !== Boolean(googleServicesIos)) {
  throw new Error('GOOGLE_SERVICES_JSON and GOOGLE_SERVICES_PLIST are needed together.');
}
if (!/^[1-9]\d*$/.test(buildNumber)) {
  throw new Error('BUILD_NUMBER must be a whole number above 0.');
}
// Without the token Facebook's package ends the app on Android.
if (facebookId && !facebookToken) {
  throw new Error('EXPO_PUBLIC_FACEBOOK_APP_ID needs EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN.');
}

const FONTS = {
  Inter: { Light: 300, Regular: 400, Medium: 500, SemiBold: 600, Bold: 700, ExtraBold: 800 },
  Caveat: { SemiBold: 600 },
  Kalam: { Regular: 400 },
};
/** Android takes the names from here, iPhones from the files, where they are the same. */
const fonts = Object.entries(FONTS).flatMap(([family, weights]) =>
  Object.entries(weights).map(([name, weight]) => {
    const folder = `@expo-google-fonts/${family.toLowerCase()}/${weight}${name}`;
    const path = `${folder}/${family}_${weight}${name}.ttf`;
    return { fontFamily: `${family}-${name}`, fontDefinitions: [{ path, weight }] };
  }),
);

/** With Firebase packages become frameworks, which those that read React's headers cannot be. */
const firebasePods = {
  useFrameworks: 'static',
  forceStaticLinking: [
    'RNFBApp',
    'RNFBAnalytics',
    'RNFBPerf',
    'RNFBRemoteConfig',
    'react-native-appsflyer',
    'RNFreshchatSDK',
  ],
};

/** None of these collects anything by itself: the app starts them, after the consent. */
const servicePlugins = [
  ...given(googleClientId, [
    '@react-native-google-signin/google-signin',
    { iosUrlScheme: googleClientId?.split('.').reverse().join('.') },
  ]),
  ...given(
    googleServicesIos,
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    ['@react-native-firebase/perf', {}],
  ),
  ...given(attributionKey, ['react-native-appsflyer', {}]),
  ...given(facebookId, [
    'react-native-fbsdk-next',
    {
      appID: facebookId,
      clientToken: facebookToken,
      displayName: 'Velmor',
      scheme: `fb${facebookId}`,
      isAutoInitEnabled: false,
      autoLogAppEventsEnabled: false,
      advertiserIDCollectionEnabled: false,
    },
  ]),
  ...given(supportChatId, './scripts/native/leaveOutOldMessaging.js'),
  // Sends the names of functions to the service with each build, so that its reports can be read.
  ...given(sentryOrg, [
    '@sentry/react-native/expo',
    { organization: sentryOrg, project: sentryProject },
  ]),
];

/** What leaves the phone for the app's own backend; each service's package names its own part. */
const COLLECTED_DATA = [
  'Name',
  'EmailAddress',
  'PhoneNumber',
  'PhysicalAddress',
  'PaymentInfo',
  'PurchaseHistory',
  'OtherFinancialInfo',
  'PhotosorVideos',
  'CustomerSupport',
  'OtherUserContent',
  'UserID',
  'DeviceID',
  'ProductInteraction',
  'OtherDataTypes',
].map((type) => ({
  NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
  NSPrivacyCollectedDataTypeLinked: true,
  NSPrivacyCollectedDataTypeTracking: false,
  NSPrivacyCollectedDataTypePurposes: [
    'NSPrivacyCollectedDataTypePurposeAppFunctionality',
    ...(type === 'ProductInteraction' ? ['NSPrivacyCollectedDataTypePurposeAnalytics'] : []),
  ],
}));

const config: ExpoConfig = {
  name: 'Velmor',
  slug: 'velmor',
  scheme: 'velmor',
  version: identity.version,
  orientation: 'portrait',
  icon: './src/assets/app-icon.png',
  userInterfaceStyle: 'dark',
  backgroundColor: '#000000',
  runtimeVersion: { policy: 'appVersion' },
  // The app looks for updates itself.
  updates: updatesUrl
    ? { url: updatesUrl, checkAutomatically: 'ON_ERROR_RECOVERY' }
    : { enabled: false },
  ios: {
    bundleIdentifier: bundleId,
    buildNumber,
    supportsTablet: false,
    appleTeamId,
    usesAppleSignIn: true,
    associatedDomains: [...new Set(linkPages.map(({ host }) => `applinks:${host}`))],
    googleServicesFile: googleServicesIos,
    config: { usesNonExemptEncryption: false },
    privacyManifests: { NSPrivacyCollectedDataTypes: COLLECTED_DATA },
    infoPlist: {
      NSCameraUsageDescription:
        'Takes pictures for your stories, and of tax documents for your accountants.',
      NSMicrophoneUsageDescription:
        'Records sound only while you film something for your accountants.',
      NSPhotoLibraryUsageDescription:
        'Lets you choose pictures for your accountants and for our support.',
      NSPhotoLibraryAddUsageDescription: 'Keeps the stories you make here among your photos.',
      NSUserTrackingUsageDescription: 'Shows us which ads bring people to Velmor.',
    },
  },
  android: {
    package: bundleId,
    versionCode: Number(buildNumber),
    googleServicesFile: googleServicesAndroid,
    adaptiveIcon: {
      foregroundImage: './src/assets/app-icon-front.png',
      monochromeImage: './src/assets/app-icon-front.png',
      backgroundColor: '#4AFFE0',
    },
    // A restored copy would lack the session, whose key never leaves the phone.
    allowBackup: false,
    permissions: ['CAMERA', 'POST_NOTIFICATIONS'],
    blockedPermissions: [
      'DOWNLOAD_WITHOUT_NOTIFICATION',
      'RECORD_AUDIO',
      'SYSTEM_ALERT_WINDOW',
    ].map((name) => `android.permission.${name}`),
    // One filter for each host: within a filter every path would count for every host.
    intentFilters: linkPages.map((page) => ({
      action: 'VIEW',
      autoVerify: true,
      data: { scheme: 'https', ...page },
      category: ['BROWSABLE', 'DEFAULT'],
    })),
  },
  plugins: [
    [
      'expo-splash-screen',
      {
        image: './src/assets/splash-logo.png',
        imageWidth: 72,
        backgroundColor: '#0D0F0F',
      },
    ],
    [
      'expo-notifications',
      {
        icon: './src/assets/notification-icon.png',
        color: '#4AFFE0',
        defaultChannel: 'default',
      },
    ],
    [
      'expo-font',
      {
        ios: { fonts: fonts.flatMap((font) => font.fontDefinitions.map(({ path }) => path)) },
        android: { fonts },
      },
    ],
    ['expo-camera', { recordAudioAndroid: false, barcodeScannerEnabled: false }],
    [
      'expo-build-properties',
      {
        // The package for bank links takes nothing older.
        android: { minSdkVersion: 25 },
        ios: { enableSceneSupport: true, ...(googleServicesIos && firebasePods) },
      },
    ],
    './scripts/native/keepDataOnPhone.js',
    './scripts/native/startFacebookLater.js',
    ...given(keystore, ['./scripts/native/signForStore.js', { keystore, alias }]),
    ...servicePlugins,
  ],
  web: { bundler: 'metro', output: 'single' },
};

/** Sign-in, notifications and links: Apple signs no app with these unless a paid team builds it. */
const withoutPaidRights = (whole: ExpoConfig) =>
  withEntitlementsPlist(whole, (step) => ({ ...step, modResults: {} }));

export default appleTeamId ? config : withoutPaidRights(config);
