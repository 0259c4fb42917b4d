// Takes the pictures of the home screen on which its first tips lie, after
// `node scripts/build.mjs web`: `node tools/previews.mjs`.
import { withApplication } from './application.mjs';
import { signIn } from './signIn.mjs';

/** The first cards of each picture, and what stays light: the tip over the rest points there. */
const previews = [
  { cards: ['friend-product', 'karma', 'friend-wish'], light: 'Tu karma está creciendo' },
  {
    cards: ['friend-wish', 'friend-product', 'points', 'groups'],
    light: 'Tienes llaves para gastar',
    scroll: 77,
  },
  { cards: ['friend-product', 'friend-wish', 'invite'], light: 'Publicar' },
];

/** Has the back-end send some cards before the others. */
const putFirst = (page, names) =>
  page.route('**/api/user/timeline?*', async (route) => {
    const all = new URL(route.request().url());
    all.searchParams.set('perPage', '100');
    const response = await route.fetch({ url: String(all) });
    const { data, ...rest } = await response.json();
    const first = names.map((name) => data.find((card) => card.name === name));
    const others = data.filter((card) => !first.includes(card));
    const cards = [...first, ...others].map((card) => ({ ...card, read: false }));
    await route.fulfill({ response, json: { ...rest, data: cards } });
  });

/** Dims the page but for the card or the button that has this text. */
const dimBut = (page, text) =>
  page
    .getByLabel(text, { exact: true })
    .or(page.getByText(text, { exact: true }))
    .last()
    .evaluate((found) => {
      const { x, y, width, height } = found.getBoundingClientRect();
      let lit = document.elementFromPoint(x + width / 2, y + height / 2);
      while (getComputedStyle(lit).borderRadius === '0px') lit = lit.parentElement;
      const light = document.createElement('div');
      const place = lit.getBoundingClientRect();
      Object.assign(light.style, {
        position: 'fixed',
        left: `${place.x}px`,
        top: `${place.y}px`,
        width: `${place.width}px`,
        height: `${place.height}px`,
        borderRadius: getComputedStyle(lit).borderRadius,
        boxShadow: '0 0 0 100vmax rgba(0, 0, 0, 0.5)',
      });
      document.body.append(light);
    });

await withApplication(async (browser, url) => {
  for (const [at, { cards, light, scroll = 0 }] of previews.entries()) {
    const page = await browser.newPage({
      viewport: { width: 375, height: 667 },
      deviceScaleFactor: 2,
    });
    await putFirst(page, cards);
    await page.goto(url);
    await signIn(page);
    await page.mouse.move(187, 300);
    await page.mouse.wheel(0, scroll);
    // Until the pill with the member's karma has unfolded.
    await page.waitForTimeout(3000);
    await dimBut(page, light);
    await page.screenshot({
      path: `app/assets/images/preview/homePreview${at + 1}.jpg`,
      type: 'jpeg',
      quality: 85,
    });
    await page.close();
  }
});
