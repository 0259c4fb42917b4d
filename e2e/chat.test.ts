import { type Phone, withBrowser } from './browser';
import { signIn } from './signIn';

const phone = withBrowser();
// Two members sign in, and wait for each other.
jest.setTimeout(60_000);
const box = 'Escribe tu mensaje...';
/** Asked for by Nadia, who waits for an answer of Marcos. */
const coffeePot = 'Cafetera italiana';
const send = /\/api\/chat\/\d+\/message$/;

const openTab = (on: Phone, name: RegExp) =>
  on.page().getByRole('tab', { name }).filter({ visible: true }).last().click();

const pressRow = (on: Phone, gift: string) =>
  on.page().getByText(gift, { exact: true }).filter({ visible: true }).last().click();

async function openChat(on: Phone, gift: string) {
  await pressRow(on, gift);
  await on.page().getByLabel(box, { exact: true }).waitFor();
}

/** Signs a member in and opens the list of the chats about their gifts, or about their wishes. */
async function openChats(on: Phone, email: string, side: 'Regalos' | 'deseos') {
  await signIn(on, email);
  await openTab(on, /^Chats/);
  await on.press('Tus chats');
  await on.page().getByRole('button', { name: 'Volver' }).waitFor();
  await openTab(on, new RegExp(`^${side}`));
}
async function write(on: Phone, text: string) {
  await on.fill(box, text);
  await on.press('Enviar');
}
/** What the other one does shows with the next reload, after five seconds at most. */
const hears = (on: Phone, text: string) =>
  on.page().getByText(text, { exact: true }).last().waitFor({ timeout: 8000 });

test('two members talk, and agree on the hand-over', async () => {
  const marcos = phone;
  const nadia = await phone.another();
  await Promise.all([
    openChats(marcos, 'marcos@yorbel.test', 'Regalos').then(() => openChat(marcos, coffeePot)),
    openChats(nadia, 'nadia@yorbel.test', 'deseos').then(() => openChat(nadia, coffeePot)),
  ]);

  await write(marcos, '  ¿Te va bien el jueves?  ');
  await hears(nadia, '¿Te va bien el jueves?');
  // News of another chat reloads the lists, which must not end the reloads of this one.
  await marcos.page().evaluate(() => {
    const detail = { data: { meta: { model: 'Chat', id: 1 } } };
    dispatchEvent(new CustomEvent('yorbel:push', { detail }));
  });
  await write(nadia, 'Perfecto, a las seis');
  await hears(marcos, 'Perfecto, a las seis');
  expect(await nadia.holds(box)).toBe('');

  await marcos.press('Reservar');
  await marcos.sees('Regalo reservado');
  await hears(nadia, 'Pendiente de entrega');
});

test('what could not be sent is not lost', async () => {
  await openChats(phone, 'marcos@yorbel.test', 'Regalos');
  await openChat(phone, coffeePot);
  await phone.answerNext({ path: '/api/chat/*/message', status: 0, delay: 300 });
  await write(phone, 'Llevo una bolsa');
  await phone.sees('Enviando...');
  expect(await phone.holds(box)).toBe('');
  await phone.leaves('Enviando...');
  expect(await phone.holds(box)).toBe('Llevo una bolsa');

  await phone.answerNext({ path: '/api/chat/*/message', status: 500, delay: 300 });
  await phone.press('Enviar');
  await phone.fill(box, 'Y una caja');
  const retry = 'No se ha podido enviar. Toca para reintentarlo';
  await phone.sees(retry);
  expect(await phone.holds(box)).toBe('Y una caja');
  const isSent = phone.page().waitForResponse(send);
  await phone.press('Llevo una bolsa');
  await isSent;
  await phone.leaves(retry);
  await phone.sees('Llevo una bolsa');
  expect(await phone.holds(box)).toBe('Y una caja');
});

test('a refused reservation is not told as done', async () => {
  await openChats(phone, 'marcos@yorbel.test', 'Regalos');
  await openChat(phone, coffeePot);
  await phone.answerNext({ path: '/api/product-request/*/accept', status: 500 });
  await phone.press('Reservar');
  await phone.sees('Ups...');
  await phone.press('Cerrar');
  await phone.sees('Solicitado');
});

test('a chat that is answered late leaves the next one alone', async () => {
  const [chair, novels] = ['Silla de madera', 'Lote de novelas para el verano'];
  await openChats(phone, 'lucia@yorbel.test', 'Regalos');
  await openChat(phone, novels);
  await phone.press('Volver');

  const isLate = phone.page().waitForResponse(/\/api\/chat\/\d+\/request$/);
  await phone.answerNext({ path: '/api/chat/*/request', delay: 1500 });
  await pressRow(phone, chair);
  await phone.page().getByLabel('Cargando...').last().waitFor();
  await phone.press('Volver');
  await openChat(phone, novels);
  await isLate;
  await phone.page().waitForTimeout(200);
  await phone.sees('Confirmar entrega');
  expect(await phone.page().getByText('Valorar', { exact: true }).count()).toBe(0);
});
