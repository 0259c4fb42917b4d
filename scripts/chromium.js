// The one place that knows how a Chromium is found: for set-up, the browser tests and the tools.
const { existsSync } = require('node:fs');
const { delimiter, join } = require('node:path');

const names = ['chromium-headless-shell', 'chromium', 'google-chrome'];
const onMacs = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';

/** The program's path, undefined where there is none. */
exports.findChromium = () => {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const places = folders.flatMap((folder) => names.map((name) => join(folder, name)));
  return process.env.CHROMIUM || [...places, onMacs].find(existsSync);
};
