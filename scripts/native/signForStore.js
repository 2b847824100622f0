const { withAppBuildGradle } = require('expo/config-plugins');
const { resolve } = require('node:path');
const { replaceText } = require('./replaceText');

// Gradle knows nothing of .env files, and the password must not stand in the generated project.
const printPassword =
  "require('@expo/env').loadProjectEnv('..', { silent: true }); process.env.ANDROID_KEYSTORE_PASSWORD";

const signingConfig = (keystore, alias) => `
        release {
            def password = ["node", "--print", "${printPassword}"].execute(null, rootDir).text.trim()
            storeFile file('${keystore}')
            storePassword password
            keyAlias '${alias}'
            keyPassword password
        }`;

const DEBUG_KEY = 'signed-apk-android.\n            signingConfig signingConfigs.debug';

/** Signs release builds with the maker's own key in place of the one for debugging. */
module.exports = (config, { keystore, alias }) =>
  withAppBuildGradle(config, (step) => {
    const path = resolve(step.modRequest.projectRoot, keystore).replaceAll('\\', '/');
    const { contents } = step.modResults;
    const withKey = replaceText(
      contents,
      '    signingConfigs {',
      `    signingConfigs {${signingConfig(path, alias)}`,
    );
    const signed = DEBUG_KEY.replace('signingConfigs.debug', 'signingConfigs.release');
    step.modResults.contents = replaceText(withKey, DEBUG_KEY, signed);
    return step;
  });
