// Ends the build of a release that lacks settings: it would stop at its launch, or reach none of its
// services. Development and tests need none.
const { readFileSync } = require('node:fs');
const { join } = require('node:path');

const projects = [
  'FIREBASE_IOS',
  'FIREBASE_ANDROID',
  'FACEBOOK_APP_ID',
  'FACEBOOK_CLIENT_TOKEN',
  'GOOGLE_MAPS_KEY',
  'GOOGLE_IOS_URL_SCHEME',
  'BUILD_NUMBER',
];
/** All that the application reads, except its switches. */
const application = () =>
  Array.from(
    readFileSync(join(__dirname, '../app/core/config.ts'), 'utf8').matchAll(
      /: process\.env\.(\w+),$/gm,
    ),
    ([, name]) => name,
  );

// The first makes the projects; Gradle and Xcode run the second, and for a release say so.
const isRelease =
  process.env.NODE_ENV === 'production' &&
  ['prebuild', 'export:embed'].some((command) => process.argv.includes(command));

exports.checkSettings = () => {
  if (!isRelease) return;
  const missing = [...application(), ...projects].filter((name) => !process.env[name]);
  if (missing.length)
    throw new Error(
      `A release needs these settings, also while its projects are made: ${missing.join(', ')}`,
    );
};
