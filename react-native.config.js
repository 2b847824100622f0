const { loadProjectEnv } = require('@expo/env');

// Xcode and Gradle ask for this file too, and they know nothing of .env files.
loadProjectEnv(__dirname, { silent: true });
const settings = process.env;

const services = {
  '@amplitude/analytics-react-native': settings.EXPO_PUBLIC_AMPLITUDE_KEY,
  '@react-native-firebase/analytics': settings.GOOGLE_SERVICES_JSON,
  '@react-native-firebase/app': settings.GOOGLE_SERVICES_JSON,
  '@react-native-firebase/perf': settings.GOOGLE_SERVICES_JSON,
  '@react-native-firebase/remote-config': settings.GOOGLE_SERVICES_JSON,
  '@sentry/react-native': settings.EXPO_PUBLIC_SENTRY_DSN,
  'mixpanel-react-native': settings.EXPO_PUBLIC_MIXPANEL_PROJECT_TOKEN,
  'react-native-appsflyer': settings.EXPO_PUBLIC_APPSFLYER_DEV_KEY,
  'react-native-fbsdk-next': settings.EXPO_PUBLIC_FACEBOOK_APP_ID,
  'react-native-freshchat-sdk': settings.EXPO_PUBLIC_FRESHCHAT_APP_ID,
  'react-native-ux-cam': settings.EXPO_PUBLIC_UXCAM_KEY,
};

/** Some services start with the app, whatever its code says: one without an account stays out. */
const leftOut = Object.keys(services).filter((name) => !services[name]);

module.exports = {
  dependencies: Object.fromEntries(
    leftOut.map((name) => [name, { platforms: { ios: null, android: null } }]),
  ),
};
