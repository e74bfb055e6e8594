const { readdirSync } = require('node:fs');
const path = require('node:path');

const { getDefaultConfig } = require('expo/metro-config');

const { packagesLeftOut } = require('./plugins/joined-services');

const config = getDefaultConfig(__dirname);

config.resolver.assetExts.push('woff2');

// Services without keys don't weigh on the app's code either; src/platform never asks for them then.
config.resolver.resolveRequest = (context, name, platform) =>
  packagesLeftOut.includes(name) ? { type: 'empty' } : context.resolveRequest(context, name, platform);

// Nothing here calls `fetch`; without this, Expo's own would be part of the phone's code.
process.env.EXPO_PUBLIC_USE_RN_FETCH ??= '1';

// Settings are written into the code before it is cached: builds that differ in them must not share it.
const publicSettings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(publicSettings.sort());

// A module is read when something of it is first used: the first screen then needs a quarter fewer. Those of later screens
// are read while their code is fetched ahead, or the press that opens one would have to wait for them.
const features = path.join(__dirname, 'src/features');
const ofLaterScreens = readdirSync(features, { recursive: true }).filter((file) => !file.startsWith('home'));
const blockList = Object.fromEntries(ofLaterScreens.map((file) => [path.join(features, file), true]));
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: { blockList } },
});

module.exports = config;
