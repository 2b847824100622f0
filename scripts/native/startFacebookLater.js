const { withPodfile } = require('expo/config-plugins');
const { replaceText } = require('./replaceText');

/**
 * Facebook's package brings a part for Expo that starts its SDK with the app: before anybody was asked,
 * and without an account as well, which may end the app. The app itself starts it after the answer.
 */
module.exports = (config) =>
  withPodfile(config, (step) => {
    step.modResults.contents = replaceText(
      step.modResults.contents,
      '  use_expo_modules!\n',
      "  use_expo_modules!(exclude: ['react-native-fbsdk-next'])\n",
    );
    return step;
  });
