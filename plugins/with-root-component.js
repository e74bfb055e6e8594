const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

/** The phone's shell starts a component by its name; index.ts registers it under this one. */
const NAME = 'ZentravoyaApp';

const replace = (words, named) => (config) => {
  const { modResults } = config;
  if (!modResults.contents.includes(words)) throw new Error(`The generated shell has no ${words}`);
  modResults.contents = modResults.contents.replace(words, named);
  return config;
};

module.exports = (config) =>
  withAppDelegate(
    withMainActivity(config, replace('String = "main"', `String = "${NAME}"`)),
    replace(
      'ExpoReactNativeFactoryProvider {',
      `ExpoReactNativeFactoryProvider {\n  var reactNativeFactoryModuleName: String { "${NAME}" }\n`,
    ),
  );
