const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

// The page lies outside the application and shows what lies in it.
const root = join(__dirname, '../..');
const config = getDefaultConfig(__dirname);
config.watchFolders = [root];
// Of what is loaded later, such as maps, the browser asks for the address without its `../..`.
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, name.startsWith('./app/') ? join(root, name) : name, platform);
module.exports = config;
