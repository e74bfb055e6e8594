const { getDefaultConfig } = require('expo/metro-config');
const path = require('node:path');

const config = getDefaultConfig(__dirname);
// It has no packages of its own: it stands on exactly those of the app.
config.watchFolders = [path.resolve(__dirname, '../../node_modules')];

module.exports = config;
