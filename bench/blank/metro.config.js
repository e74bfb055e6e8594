const { getDefaultConfig } = require('expo/metro-config');
const path = require('node:path');

const config = getDefaultConfig(__dirname);
// Has no packages of its own: it uses exactly those of the app.
config.watchFolders = [path.resolve(__dirname, '../../node_modules')];

module.exports = config;
