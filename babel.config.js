// In a browser nothing runs outside the page's own thread, so worklets need not carry their source.
const onWeb = (caller) => caller?.platform === 'web';

module.exports = (api) => {
  if (!api.caller(onWeb)) return { presets: ['babel-preset-expo'] };
  return {
    presets: [['babel-preset-expo', { worklets: false }]],
    plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
  };
};
