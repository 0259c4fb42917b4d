import { setTimeout } from 'node:timers/promises';
import type { Route } from 'playwright-core';
import { withBrowser } from './browser';
import { signIn } from './signIn';

const phone = withBrowser();
const card = 'Bufanda y guantes de lana';
const discard = `Descartar «${card}»`;
const firstCard = 'Tu karma está creciendo';

/** Throws the card out to the right with the mouse. */
async function swipe() {
  await phone.sees(card);
  const { mouse } = phone.page();
  const { x = 0, y = 0 } = (await phone.page().getByText(card).boundingBox()) ?? {};
  await mouse.move(x + 20, y + 5);
  await mouse.down();
  await mouse.move(x + 220, y + 5, { steps: 8 });
  await mouse.up();
}
/** Leaves the application by its menu. */
async function signOut() {
  for (const button of ['Menú', 'Ayuda', 'Salir']) await phone.press(button);
  await phone.sees('Preparad@ para regalar');
}

test('a card is thrown out and brought back, then closed for good', async () => {
  await signIn(phone);
  await swipe();
  await phone.leaves(card);
  await phone.press('Deshacer');
  await phone.sees(card);

  await phone.press(discard);
  await phone.leaves(card);
  await phone.reload();
  await phone.sees(firstCard);
  expect(await phone.page().getByText(card).count()).toBe(0);
});

test('signing out leads to the sign-in choice, and leaves nothing of the member', async () => {
  await signIn(phone);
  await phone.sees(firstCard);
  const stored = () => phone.page().evaluate(() => JSON.stringify(localStorage));
  expect(await stored()).toContain('lucia@yorbel.test');
  await swipe();
  await signOut();
  expect(await stored()).not.toMatch(/luc[ií]a|AUTH_TOKEN/i);

  // What could still have been brought back is gone.
  await signIn(phone);
  await phone.sees(firstCard);
  expect(await phone.page().getByText(card).count()).toBe(0);
});

test('a deck that could not be loaded is asked for again', async () => {
  await signIn(phone);
  // It is asked for at the start, as the screen opens, and again as that comes into focus.
  for (const _ of [1, 2, 3]) await phone.answerNext({ path: '/api/user/timeline', status: 500 });
  await phone.reload();
  await phone.press('Reintentar');
  await phone.sees(card);
});

test.each<[string, (call: Route) => Promise<void>, boolean]>([
  ['is refused', (call) => call.fulfill({ status: 500 }), true],
  ['gets no answer', (call) => call.abort(), true],
  [
    'is answered late',
    (call) => setTimeout(1000, undefined, { ref: false }).then(() => call.continue()),
    false,
  ],
])('home can be used when each call %s once', async (_, fault, isKept) => {
  await signIn(phone);
  const spoiled = new Set<string>();
  await phone.page().route(/\/api\//, (call) => {
    const name = call.request().method() + new URL(call.request().url()).pathname;
    if (spoiled.has(name)) return call.continue();
    spoiled.add(name);
    return fault(call);
  });
  await phone.reload();
  await phone.sees(card);
  await phone.press(discard);
  // What the back-end has kept comes back.
  if (isKept) await phone.press(discard);
  await phone.leaves(card);
  await signOut();
});
