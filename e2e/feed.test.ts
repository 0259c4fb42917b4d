import type { Response } from 'playwright-core';
import { withBrowser } from './browser';
import { signIn } from './signIn';

const phone = withBrowser();
const search = '/api/product/search';
const newest = 'Bufanda y guantes de lana';
const painting = 'Cuadro de montañas';
/** Its owner is no friend of Lucía's. */
const bookcase = 'Librería de pino restaurada';
const farthest = 'Lavadora de 7 kilos';

const discover = () => phone.page().getByRole('tab', { name: 'Descubre' }).click();
const openGift = (name: string) => phone.page().getByText(name, { exact: true }).last().click();

/** Turns the wheel over the feed until a gift shows. */
async function scrollTo(text: string) {
  const { mouse } = phone.page();
  const found = phone.page().getByText(text, { exact: true });
  await mouse.move(180, 450);
  for (let turn = 0; turn < 60 && !(await found.isVisible()); turn++) {
    await mouse.wheel(0, 500);
    await phone.page().waitForTimeout(50);
  }
  await found.waitFor();
}

test('a member finds a gift by its category and by a filter, and opens it', async () => {
  await signIn(phone);
  await discover();
  await phone.sees(newest);
  await phone.press('Categorias');
  await phone.page().getByRole('radio', { name: 'Hogar' }).click();
  await phone.leaves(newest);
  await phone.sees(bookcase);

  await phone.press('Filtros');
  await phone.page().getByRole('switch', { name: 'No requieren llaves' }).click();
  await phone.press('Volver');
  await phone.leaves(bookcase);
  await phone.press('Filtros');
  await phone.press('Restablecer');
  await phone.press('Volver');
  await phone.sees(newest);

  // What the feed knows shows before the answer.
  await phone.answerNext({ path: '/api/product/*/show', delay: 3000 });
  await openGift(painting);
  await phone.page().getByRole('heading', { name: painting }).last().waitFor({ timeout: 2500 });
  await phone.sees('Lo pinté para una exposición y no cabe en mi casa nueva. Con marco.');
});

test('a mouse turns over the photos of a gift as a finger does', async () => {
  await signIn(phone);
  await discover();
  await phone.fill('¿Qué necesitas?', 'sofá');
  await phone.page().keyboard.press('Enter');
  await phone.leaves(newest);
  await openGift('Sofá azul de dos plazas');
  await phone.sees('Pedir este regalo');
  await phone.page().getByLabel('Foto 1 de 2').hover();
  const { mouse } = phone.page();
  await mouse.down();
  await mouse.move(50, 200, { steps: 8 });
  await mouse.up();
  await phone.sees('2/2');
});

test('a gift leaves the feed when its owner deletes it', async () => {
  await signIn(phone);
  await discover();
  await openGift('Tetera de cerámica con taza');
  await phone.press('Borrar');
  await phone.sees('¿Seguro que quieres borrar este regalo?');
  await phone.press('Borrar');
  await phone.sees(newest);
  await phone.leaves('Tetera de cerámica con taza');
});

test('each visit shows what is there by then, and a look at a gift or at the wishes keeps the place', async () => {
  await signIn(phone);
  await discover();
  await phone.sees(newest);
  await scrollTo(farthest);
  const gift = phone.page().getByText(farthest, { exact: true }).first();
  // It is drawn before it comes into sight.
  await gift.scrollIntoViewIfNeeded();
  // The feed may still be scrolling when it is first measured.
  const restingPlace = async () => {
    for (let last = NaN; ; await phone.page().waitForTimeout(200)) {
      const now = Math.round((await gift.boundingBox())?.y ?? NaN);
      if (now === last) return now;
      last = now;
    }
  };
  const place = await restingPlace();
  await gift.click();
  await phone.sees('Pedir este regalo');
  await phone.press('Volver');
  await phone.leaves('Pedir este regalo');
  expect(Math.abs((await restingPlace()) - place)).toBeLessThanOrEqual(1);
  for (const tab of ['Deseos', 'Regalos']) {
    await phone.page().getByRole('tab', { name: tab }).last().click();
    await phone.page().getByRole('tab', { name: tab, selected: true }).last().waitFor();
  }
  expect(Math.abs((await restingPlace()) - place)).toBeLessThanOrEqual(1);

  const another = await phone.another();
  await signIn(another, 'ana@yorbel.test');
  await another.touch('Descubre');
  await another.touch(newest);
  await another.press('Borrar');
  await another.press('Borrar');
  await another.leaves(newest);
  await phone.touch('Inicio');
  await phone.answerNext({ path: search, delay: 1000 });
  await discover();
  // The old rows stay until the new ones are there.
  await phone.sees(newest);
  await phone.leaves(newest);
});

test('the feed goes on to its last gift, also after a page that failed', async () => {
  await signIn(phone);
  await discover();
  await phone.sees(newest);
  await phone.answerNext({ path: search, status: 500 });
  await scrollTo('Reintentar');
  await phone.press('Reintentar');
  await scrollTo(farthest);
});

test('a search that failed can be made again', async () => {
  // The first one is made before the feed is seen.
  await phone.answerNext({ path: search, status: 500 });
  const isFirst = (answer: Response) => answer.url().includes(search);
  const first = phone.page().waitForResponse(isFirst, { timeout: 20_000 });
  await signIn(phone);
  await first;
  await phone.answerNext({ path: search, status: 500 });
  await discover();
  await phone.sees('Ups...');
  await phone.press('Reintentar');
  await phone.sees(newest);

  // What was found before doesn't pass for the answer.
  await phone.answerNext({ path: search, status: 500 });
  await phone.press('Categorias');
  await phone.page().getByRole('radio', { name: 'Hogar' }).click();
  await phone.sees('Ups...');
  await phone.press('Reintentar');
  await phone.sees(painting);
});
