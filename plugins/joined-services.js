const { existsSync } = require('node:fs');
const { join } = require('node:path');

const settingsFile = (name) => {
  const path = join(__dirname, '..', 'settings', name);
  return existsSync(path) && !process.env.NO_SETTINGS_FILES ? path : undefined;
};

const firebaseFiles = { android: settingsFile('google-services.json'), ios: settingsFile('GoogleService-Info.plist') };

/** The outside services that this build has keys for. `.env.example` names the keys. */
const joinedServices = {
  firebase: Boolean(firebaseFiles.android ?? firebaseFiles.ios),
  maps: Boolean(process.env.GOOGLE_MAPS_API_KEY),
  attribution: Boolean(process.env.EXPO_PUBLIC_ADJUST_APP_TOKEN),
  marketingPush: Boolean(process.env.EXPO_PUBLIC_INSIDER_APP_GROUP),
};

const packages = {
  firebase: ['app', 'analytics', 'crashlytics', 'messaging'].map((name) => `@react-native-firebase/${name}`),
  maps: ['react-native-maps'],
  attribution: ['react-native-adjust'],
  marketingPush: ['react-native-insider'],
};

const packagesLeftOut = Object.entries(packages).flatMap(([service, names]) => (joinedServices[service] ? [] : names));

module.exports = { firebaseFiles, joinedServices, packagesLeftOut };
