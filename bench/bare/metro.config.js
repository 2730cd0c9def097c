const { join } = require('node:path');

const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// Uses the app's packages and picture, so that both pages are built from the same.
config.watchFolders = ['node_modules', 'app/assets'].map((folder) => join(__dirname, '../..', folder));

module.exports = config;
