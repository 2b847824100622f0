/**
 * Appends a Gradle block to the root build file, so that one old messaging library is left out of
 * every project's configurations.
 */
const { withProjectBuildGradle } = require('expo/config-plugins');

const exclusion = `
// The support chat's package asks for a library from before AndroidX, which the app cannot hold.
allprojects {
  configurations.configureEach {
    exclude group: 'com.google.android.gms', module: 'play-services-gcm'
  }
}
`;

module.exports = (config) =>
  withProjectBuildGradle(config, (step) => {
    // A file that already holds the block stays as it is.
    if (!step.modResults.contents.includes(exclusion)) step.modResults.contents += exclusion;
    return step;
  });
