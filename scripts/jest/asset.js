// What a test gets in the place of a picture or font: its address, as in the browser.
const { createHash } = require('node:crypto');
const { relative } = require('node:path');

module.exports = {
  process: (_, file) => ({
    code: `module.exports = { uri: ${JSON.stringify(relative('app/assets', file))}, width: 3, height: 3 };`,
  }),
  getCacheKey: (_, file) => createHash('sha1').update(file).digest('hex'),
};
