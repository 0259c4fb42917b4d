const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// What a bundle was compiled with; without this a changed EXPO_PUBLIC_* value is not picked up.
const values = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
const { version } = require('babel-preset-expo/package.json');
config.cacheVersion = JSON.stringify([version, ...values.sort()]);
// A phone evaluates a module when it is first used: most aren't needed for the first drawing. What a
// module does on import would therefore come late; `App.tsx` starts such services by name.
config.transformer.getTransformOptions = async (_, { platform }) => ({
  transform: { experimentalImportSupport: true, inlineRequires: platform !== 'web' },
});
module.exports = config;
