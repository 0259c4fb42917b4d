const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

// The page lies outside the application and shows what lies in it.
const config = getDefaultConfig(__dirname);
config.watchFolders = [join(__dirname, '../..')];
module.exports = config;
