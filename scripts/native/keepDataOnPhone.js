const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins');
const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');

const places = ['root', 'file', 'database', 'sharedpref', 'external'];
const excluded = [...places, ...places.slice(0, -1).map((place) => `device_${place}`)]
  .map((place) => `    <exclude domain="${place}" path="." />`)
  .join('\n');

const rules = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <cloud-backup>
${excluded}
  </cloud-backup>
  <device-transfer>
${excluded}
  </device-transfer>
</data-extraction-rules>
`;

/** Since Android 12 a new phone gets the app's data from the old one unless these rules forbid it. */
const withRules = (config) =>
  withDangerousMod(config, [
    'android',
    (step) => {
      const folder = join(step.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      mkdirSync(folder, { recursive: true });
      writeFileSync(join(folder, 'data_extraction_rules.xml'), rules);
      return step;
    },
  ]);

/** Packages of services declare the same attributes, and Android takes two values for a mistake. */
module.exports = (config) =>
  withAndroidManifest(withRules(config), (step) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(step.modResults);
    Object.assign(application.$, {
      'android:dataExtractionRules': '@xml/data_extraction_rules',
      'tools:replace': 'android:allowBackup,android:dataExtractionRules',
    });
    return step;
  });
