// Takes a picture of a page at phone size and tells what the page's console complained about:
//
//   node tools/shot.mjs http://localhost:8090 375x667 /tmp/a.png click:Publicar fill:Nombre=Ana wait:300
//
// click:TEXT presses what has this text or label, fill:LABEL=TEXT types into a field, key:Enter
// presses a key, scroll:TEXT brings a text into view, wait:MS waits, and tall:HEIGHT stretches the
// window once the page stands, to see all of a long page at once.
import { launchBrowser } from './application.mjs';

const [url, size = '375x667', file = '/tmp/shot.png', ...actions] = process.argv.slice(2);
const [width, height] = size.split('x').map(Number);

const find = (page, text) => page.getByLabel(text).or(page.getByText(text)).first();
const perform = {
  click: (page, text) => find(page, text).click(),
  fill: (page, given) => {
    const [label, text] = given.split('=');
    return page.getByLabel(label).or(page.getByPlaceholder(label)).first().fill(text);
  },
  key: (page, key) => page.keyboard.press(key),
  scroll: (page, text) => find(page, text).scrollIntoViewIfNeeded(),
  wait: (page, time) => page.waitForTimeout(Number(time)),
  tall: (page, tall) => page.setViewportSize({ width, height: Number(tall) }),
};

const browser = await launchBrowser();
try {
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: 2 });
  page.setDefaultTimeout(10000);
  page.on('console', (line) => {
    if (['error', 'warning'].includes(line.type())) console.log(`${line.type()}: ${line.text()}`);
  });
  page.on('pageerror', (error) => console.log(`thrown: ${error.stack}`));
  // The first load of a development server also makes the bundle.
  await page.goto(url, { waitUntil: 'networkidle', timeout: 120000 });
  for (const action of actions) {
    const [, name, value] = action.match(/^(\w+):(.*)$/s) ?? [];
    await perform[name](page, value);
  }
  await page.evaluate(() => document.fonts.ready);
  await page.waitForTimeout(200);
  await page.screenshot({ path: file });
} finally {
  await browser.close();
}
