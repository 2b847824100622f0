const { getDefaultConfig } = require('expo/metro-config');
const path = require('node:path');
const { splitSharedCode } = require('./scripts/metro/splitSharedCode');

const config = getDefaultConfig(__dirname);

// Build settings end up inside the transformed files, so a changed one must not find the old files.
config.cacheVersion = Object.entries(process.env)
  .filter(([key]) => key.startsWith('EXPO_PUBLIC_'))
  .sort()
  .join();

if (process.argv.includes('export') && process.argv.includes('web')) {
  config.transformer.assetPlugins = [require.resolve('./scripts/metro/sharpestPicture')];
  config.serializer.customSerializer = splitSharedCode(config.serializer.customSerializer, [
    '/src/screens/onboarding/Welcome/screens.ts',
    '/src/app/tabs/screens.ts',
  ]);
}

// A browser runs each module when it is first used, not all of them at the start.
config.transformer.getTransformOptions = async (_entries, { platform }) => ({
  transform: {
    experimentalImportSupport: true,
    inlineRequires: platform === 'web',
    // What others find only because these have run.
    nonInlinedRequires: [
      'react',
      'react/jsx-runtime',
      'react/jsx-dev-runtime',
      'expo-modules-core',
    ],
  },
});

const UNUSED_ANIMATIONS =
  /^\.\/(animation\/)?(Bounce|Flip|Lightspeed|Pinwheel|Roll|Rotate|Stretch|Zoom)(\.web)?\.js$/;

const isGallery = process.env.VELMOR_ENTRY === 'gallery';

config.resolver.resolveRequest = (context, name, platform) => {
  // Of the animations packed with reanimated the app uses two kinds, and a browser's page would set
  // up all of them at each start.
  if (platform === 'web' && UNUSED_ANIMATIONS.test(name)) return { type: 'empty' };
  // The gesture package brings its retired code for browsers along, which nothing turns on.
  if (platform === 'web' && name.includes('/web_hammer/')) return { type: 'empty' };
  // Crash reports come without a film of the screen, and with one copy of their packages: there is
  // another for modules that pass on what they import.
  // Two packages check at each start whether they fit together; the phones' builds do that too.
  if (platform === 'web' && name.endsWith('/validate-worklets-version'))
    return {
      type: 'sourceFile',
      filePath: path.join(__dirname, 'scripts/metro/fittingVersions.js'),
    };
  if (platform === 'web' && name.startsWith('@sentry-internal/replay')) return { type: 'empty' };
  if (name.startsWith('@sentry'))
    return context.resolveRequest({ ...context, isESMImport: true }, name, platform);
  // `npm run gallery` builds the developers' page in place of the app; the app never contains it.
  const isReplaced = isGallery && name === './src/app/Root';
  const wanted = isReplaced ? path.join(__dirname, 'src/app/Gallery/index.tsx') : name;
  return context.resolveRequest(context, wanted, platform);
};

module.exports = config;
