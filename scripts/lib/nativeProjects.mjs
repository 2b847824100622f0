// Makes the projects that Xcode and Gradle build, without and with accounts at the outside services,
// and looks whether the settings have arrived in them.
import { cpSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fail, root, run, tool } from './steps.mjs';

/**
 * Copied by `make` into an emptied folder. A file that the configuration reads from inside the
 * project must be added here, or the projects are made without it.
 */
const sources = [
  'package.json',
  'app.config.ts',
  'react-native.config.js',
  'scripts/native',
  'src/constants/identity.json',
  'src/assets/app-icon.png',
  'src/assets/app-icon-front.png',
  'src/assets/splash-logo.png',
  'src/assets/notification-icon.png',
];

/** A build for the stores, with made-up accounts at every service that changes the projects. */
const accounts = {
  BUILD_NUMBER: '42',
  ANDROID_KEYSTORE: './upload.keystore',
  EXPO_PUBLIC_BUNDLE_ID: 'test.velmor',
  EXPO_PUBLIC_APPLE_TEAM_ID: 'TEAM000001',
  EXPO_PUBLIC_EMAIL_LINK_HOST: 'mail.velmor.test',
  EXPO_PUBLIC_WEB_APP_LINK_HOST: 'app.velmor.test',
  EXPO_PUBLIC_GOOGLE_CLIENT_ID_IOS: '1-x.apps.googleusercontent.com',
  EXPO_PUBLIC_APPSFLYER_DEV_KEY: 'key',
  EXPO_PUBLIC_FACEBOOK_APP_ID: '123',
  EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN: 'token',
  EXPO_PUBLIC_SENTRY_DSN: 'https://key@sentry.velmor.test/1',
  EXPO_PUBLIC_AMPLITUDE_KEY: 'key',
  EXPO_PUBLIC_MIXPANEL_PROJECT_TOKEN: 'token',
  EXPO_PUBLIC_UXCAM_KEY: 'key',
  EXPO_PUBLIC_FRESHCHAT_APP_ID: 'app',
  GOOGLE_SERVICES_JSON: './google-services.json',
  GOOGLE_SERVICES_PLIST: './GoogleService-Info.plist',
  SENTRY_ORG: 'velmor',
  SENTRY_PROJECT: 'app',
  UPDATES_URL: 'https://updates.velmor.test',
};
/**
 * The same names, all undefined. Node leaves undefined variables out of a child's environment, so
 * accounts set in the developer's own shell do not reach the project without accounts.
 */
const noAccounts = Object.fromEntries(Object.keys(accounts).map((name) => [name, undefined]));
/**
 * Empty but well-formed files, written into both projects; only the settings with accounts point
 * to them.
 */
const googleServices = {
  'google-services.json': '{}',
  'GoogleService-Info.plist': '<plist version="1.0"><dict/></plist>',
};

/**
 * Paths inside a made project. The two text files do not come from the prebuild: listPackages
 * writes them, so that packages can be checked in the same way as files.
 */
const manifest = 'android/app/src/main/AndroidManifest.xml';
const info = 'ios/Velmor/Info.plist';
const rights = 'ios/Velmor/Velmor.entitlements';
const packages = 'packages.txt';
const starters = 'starters.txt';
/**
 * Used in two ways: as one alternation that must not occur without accounts, and split at the bars
 * into one pattern each that must occur with them.
 */
const services = 'amplitude|appsflyer|fbsdk|firebase|freshchat|mixpanel|sentry|ux-cam';
/**
 * Pairs of a file and a pattern that it must match, in both projects. The same pattern objects are
 * tested twice, so none may carry the g flag: it would remember its position from one test to the
 * next.
 */
const everywhere = [
  // Whatever joins these on iPhones must not collect anything before its owner was asked.
  [
    starters,
    /^((GoogleSignIn|Linking|Notifications|SplashScreen)AppDelegate(Subscriber)?\n?|FileSystemBackgroundSessionHandler\n?)+$/,
  ],
  [manifest, /allowBackup="false".*dataExtractionRules="@xml\/data_extraction_rules"/],
  ['android/app/src/main/res/xml/data_extraction_rules.xml', /<device-transfer>\s*<exclude/],
  ['ios/Velmor/PrivacyInfo.xcprivacy', /CollectedDataTypeOtherFinancialInfo/],
  ['android/app/src/main/res/font/xml_inter_semi_bold.xml', /fontWeight="600"/],
  [info, /<string>Inter_600SemiBold\.ttf<\/string>/],
  [manifest, /POST_NOTIFICATIONS"\/>/],
  [manifest, /RECORD_AUDIO" tools:node="remove"/],
  [manifest, /<data android:scheme="velmor"\/>/],
  [manifest, /default_notification_icon" android:resource="@drawable\/notification_icon"/],
  [info, /<string>velmor<\/string>/],
  [info, /UISceneDelegateClassName/],
  ...['Camera', 'Microphone', 'PhotoLibrary', 'PhotoLibraryAdd', 'UserTracking'].map((name) => [
    info,
    // The packages' own texts say nothing of the reason.
    new RegExp(`<key>NS${name}UsageDescription</key>\\s*<string>(?!Allow )`),
  ]),
];

/**
 * What must be absent is written as a negative lookahead from the start of the file; the s flag
 * lets the dot cross lines, without which only the first line would be searched. Some patterns
 * expect a derived value: the client ID 1-x.apps.googleusercontent.com has to arrive reversed as
 * com.googleusercontent.apps.1-x, and ./upload.keystore as an absolute path.
 */
const projects = {
  'without accounts': {
    settings: noAccounts,
    expected: [
      ...everywhere,
      [manifest, /^(?!.*autoVerify)/s],
      [rights, /<dict\/>/],
      ['android/app/build.gradle', /applicationId 'app\.velmor\.mobile'/],
      ['android/build.gradle', /^(?!.*play-services-gcm)/s],
      [packages, new RegExp(`^(?!.*(${services}))`, 's')],
    ],
  },
  'with every account': {
    settings: accounts,
    expected: [
      ...everywhere,
      [manifest, /autoVerify="true".{0,300}host="mail\.velmor\.test" android:pathPrefix="\/email/s],
      [manifest, /autoVerify="true".{0,300}host="app\.velmor\.test"\/>/s],
      [manifest, /facebook\.sdk\.AutoInitEnabled" android:value="false"/],
      [info, /<string>com\.googleusercontent\.apps\.1-x<\/string>/],
      [rights, /applesignin.*applinks:mail\.velmor\.test.*applinks:app\.velmor\.test/s],
      ['ios/Velmor/AppDelegate.swift', /FirebaseApp\.configure\(\)/],
      ['ios/Velmor/AppDelegate.swift', /AppsFlyerAttribution\.shared\(\)\.handleOpen/],
      ['ios/Podfile.properties.json', /"ios\.useFrameworks": "static"/],
      ['ios/Podfile.properties.json', /forceStaticLinking.*react-native-appsflyer.*RNFreshchatSDK/],
      [info, /<key>CFBundleVersion<\/key>\s*<string>42</],
      ['android/app/build.gradle', /applicationId 'test\.velmor'.*versionCode 42\b/s],
      [
        'android/app/build.gradle',
        /storeFile file\('\/.*upload\.keystore'\).*release \{\s+\/\/.*?signingConfig signingConfigs\.release/s,
      ],
      ['android/build.gradle', /exclude.*module: 'play-services-gcm'/],
      ...services.split('|').map((name) => [packages, new RegExp(name)]),
    ],
  },
};

const quietly = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_GIT_STATUS: '1', CI: '1' };

/**
 * Empties the folder first, so that a file left from an earlier run cannot satisfy a check. The
 * folder lies below the root, where Node's upward search finds the root's node_modules; therefore
 * the prebuild needs no installation of its own.
 */
const make = (folder, settings) => {
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  for (const source of sources)
    cpSync(join(root, source), join(folder, source), { recursive: true });
  for (const [file, text] of Object.entries(googleServices))
    writeFileSync(join(folder, file), text);
  const env = { ...quietly, ...settings };
  run(tool('expo'), ['prebuild', '--no-install', folder], { env, quiet: true });
};

/** The packages whose native code comes into the app, and what of it starts before the app's own. */
const listPackages = (folder, settings) => {
  // Has to run quietly: only then is the output piped back as text that can be parsed, instead of
  // going to the terminal.
  const ask = (command, platform, ...options) => {
    const args = [command, '--json', '--platform', platform, '--project-root', folder, ...options];
    const { stdout } = run(tool('expo-modules-autolinking'), args, { env: settings, quiet: true });
    return JSON.parse(stdout);
  };
  const podfile = readFileSync(join(folder, 'ios/Podfile'), 'utf8');
  // Reads from the made Podfile which modules it leaves out. From exclude: ['a', 'b'] the group
  // holds 'a', 'b' with their quotes, and the match below takes a and b out of it. Without such a
  // list the word none is passed, so that the option still has a value.
  const [, leftOut = ''] = /use_expo_modules!\(exclude: \[(.*)\]\)/.exec(podfile) ?? [];
  const { modules } = ask(
    'resolve',
    'apple',
    '--exclude',
    ...(leftOut.match(/[^', ]+/g) ?? ['none']),
  );
  // Joins the packages that React Native links itself with the Expo modules of both platforms.
  const names = [
    ...Object.keys(ask('react-native-config', 'ios').dependencies),
    ...[...modules, ...ask('resolve', 'android').modules].map(({ packageName }) => packageName),
  ];
  // A package can come from more than one of these lists; the set keeps it once.
  writeFileSync(join(folder, packages), [...new Set(names)].sort().join('\n'));
  writeFileSync(
    join(folder, starters),
    modules.flatMap((module) => module.appDelegateSubscribers).join('\n'),
  );
};

/**
 * Stops the whole script at the first pattern that does not match, since `fail` ends the process.
 * The made projects stay in .velmor/native, for example in with-every-account, where the file
 * named in the message can be opened.
 */
export const checkNativeProjects = () => {
  for (const [name, { settings, expected }] of Object.entries(projects)) {
    const folder = join(root, '.velmor', 'native', name.replaceAll(' ', '-'));
    make(folder, settings);
    listPackages(folder, settings);
    for (const [file, text] of expected) {
      if (!text.test(readFileSync(join(folder, file), 'utf8')))
        fail(`The native projects ${name}: ${file} does not match ${text}`);
    }
    console.log(`native projects ${name}: made in .velmor/native`);
  }
};
