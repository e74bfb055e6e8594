const { withAppBuildGradle } = require('expo/config-plugins');

/** The marketing push SDK reads the agency's name with that service from the Android manifest. */
module.exports = (config) =>
  withAppBuildGradle(config, (gradle) => {
    const { modResults } = gradle;
    const block = 'defaultConfig {';
    if (!modResults.contents.includes(block)) throw new Error(`The generated build.gradle has no ${block}`);
    modResults.contents = modResults.contents.replace(
      block,
      `${block}\n        manifestPlaceholders["partner"] = "zentravoya"`,
    );
    return gradle;
  });
