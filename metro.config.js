const { getDefaultConfig } = require('expo/metro-config');
const path = require('node:path');
const compiledWhileLoading = require('./scripts/metro/compiledWhileLoading');

const config = getDefaultConfig(__dirname);

// Build settings end up inside the transformed files, so a changed one must not find the old files.
config.cacheVersion = Object.entries(process.env)
  .filter(([key]) => key.startsWith('EXPO_PUBLIC_'))
  .sort()
  .join();

if (process.argv.includes('export') && process.argv.includes('web')) {
  config.transformer.assetPlugins = [require.resolve('./scripts/metro/sharpestPicture')];
  config.serializer.customSerializer = compiledWhileLoading(config.serializer.customSerializer);
}

const isGallery = process.env.VELMOR_ENTRY === 'gallery';

config.resolver.resolveRequest = (context, name, platform) => {
  // The gesture package brings its retired code for browsers along, which nothing turns on.
  if (platform === 'web' && name.includes('/web_hammer/')) return { type: 'empty' };
  // `npm run gallery` builds the developers' page in place of the app; the app never contains it.
  const isReplaced = isGallery && name === './src/app/Root';
  const wanted = isReplaced ? path.join(__dirname, 'src/app/Gallery/index.tsx') : name;
  return context.resolveRequest(context, wanted, platform);
};

module.exports = config;
