const { getDefaultConfig } = require('expo/metro-config');
const path = require('node:path');

const config = getDefaultConfig(__dirname);

// Build settings end up inside the transformed files, so a changed one must not find the old files.
config.cacheVersion = Object.entries(process.env)
  .filter(([key]) => key.startsWith('EXPO_PUBLIC_'))
  .sort()
  .join();

// `npm run gallery` builds the developers' page in place of the app; the app never contains it.
if (process.env.VELMOR_ENTRY === 'gallery') {
  config.resolver.resolveRequest = (context, name, platform) =>
    context.resolveRequest(
      context,
      name === './src/app/Root' ? path.join(__dirname, 'src/app/Gallery/index.tsx') : name,
      platform,
    );
}

module.exports = config;
