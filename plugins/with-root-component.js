const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

/** The phone's shell starts a component by its name; index.ts registers it under this one. */
const NAME = 'ZentravoyaApp';

const nameAfter = (words) => (config) => {
  const { modResults } = config;
  if (!modResults.contents.includes(`${words}"main"`)) throw new Error(`The generated shell has no ${words}"main"`);
  modResults.contents = modResults.contents.replace(`${words}"main"`, `${words}"${NAME}"`);
  return config;
};

module.exports = (config) =>
  withAppDelegate(
    withMainActivity(config, nameAfter('getMainComponentName(): String = ')),
    nameAfter('withModuleName: '),
  );
