// Leaves the native parts of services without keys out of the build.
const { existsSync } = require('node:fs');

// Gradle and CocoaPods read this file without Expo's own loading of settings.
for (const file of process.env.EXPO_NO_DOTENV ? [] : ['.env.local', '.env']) {
  if (existsSync(`${__dirname}/${file}`)) process.loadEnvFile(`${__dirname}/${file}`);
}

const { packagesLeftOut } = require('./plugins/joined-services');

const nowhere = { platforms: { android: null, ios: null } };

module.exports = { dependencies: Object.fromEntries(packagesLeftOut.map((name) => [name, nowhere])) };
