const { join } = require('node:path');

const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// Takes its packages and its picture from the app, so that both are built from the same.
config.watchFolders = ['node_modules', 'app/assets'].map((folder) => join(__dirname, '../..', folder));

module.exports = config;
