// Takes pictures of pages at phone size and tells what the page's console complained about:
//
//   node tools/shot.mjs http://localhost:4000 375x667 /tmp/a.png as:lucia@yorbel.test open:GetPoints
//
// Each action is a word of `perform` below with what it needs, and they go in their order. The last
// picture goes into the file named first, and `shot:FILE` takes one on the way.
import { launchBrowser } from './application.mjs';
import { signIn } from './signIn.mjs';

const [url, size = '375x667', file = '/tmp/shot.png', ...actions] = process.argv.slice(2);
const [width, height] = size.split('x').map(Number);

const find = (page, text) =>
  page.getByLabel(text).or(page.getByText(text)).filter({ visible: true }).last();
async function take(page, path) {
  await page.evaluate(() => document.fonts.ready);
  await page.waitForTimeout(200);
  await page.screenshot({ path });
}
const perform = {
  /** Signs a sample member in: `as:lucia@yorbel.test`. */
  as: (page, email) => signIn(page, email),
  /** Opens a route, with its params as JSON: `open:Profile={"profile":{"username":"ana"}}`. */
  async open(page, given) {
    const [, routeName, params = '{}'] = given.match(/^(\w+)=?(.+)?$/s);
    await page.evaluate((detail) => dispatchEvent(new CustomEvent('yorbel:route', { detail })), {
      routeName,
      params: JSON.parse(params),
    });
    await page.waitForTimeout(700);
    await page.waitForLoadState('networkidle');
  },
  /** Presses what has this text or label. */
  click: (page, text) => find(page, text).click(),
  /** Types into a field: `fill:Nombre=Ana`. */
  fill: (page, given) => {
    const [label, text] = given.split('=');
    const named = page.getByLabel(label).or(page.getByPlaceholder(label));
    // The button beside a field may have its name.
    return named.and(page.locator('input, textarea')).filter({ visible: true }).last().fill(text);
  },
  /** Presses a key: `key:Enter`. */
  key: (page, key) => page.keyboard.press(key),
  /** Brings a text into view. */
  scroll: (page, text) => find(page, text).scrollIntoViewIfNeeded(),
  /** Waits some milliseconds. */
  wait: (page, time) => page.waitForTimeout(Number(time)),
  /** Stretches the window, to see all of a long page at once: `tall:2000`. */
  tall: (page, tall) => page.setViewportSize({ width, height: Number(tall) }),
  shot: take,
};

const browser = await launchBrowser();
const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: 2 });
try {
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
} finally {
  // Also of a page where an action has failed.
  await take(page, file);
  await browser.close();
}
