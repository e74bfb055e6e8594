const { getDefaultConfig } = require('expo/metro-config');

const { packagesLeftOut } = require('./plugins/joined-services');

const config = getDefaultConfig(__dirname);

config.resolver.assetExts.push('woff2');

// Services without keys don't weigh on the app's code either; src/platform never asks for them then.
config.resolver.resolveRequest = (context, name, platform) =>
  packagesLeftOut.includes(name) ? { type: 'empty' } : context.resolveRequest(context, name, platform);

// On phones Expo's own fetch hands over the half of an answer that broke off as if it were whole; React Native's fails.
process.env.EXPO_PUBLIC_USE_RN_FETCH ??= '1';

// Settings are written into the code before it is cached: builds that differ in them must not share it.
const publicSettings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(publicSettings.sort());

module.exports = config;
