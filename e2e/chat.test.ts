import { withBrowser } from './browser';
import { signIn } from './signIn';

const phone = withBrowser();
const box = 'Escribe tu mensaje...';
const coffeePot = 'Cafetera italiana';

/** Signs a member in and opens the list of the chats about their gifts. */
async function openChats(email: string) {
  await signIn(phone, email);
  await phone.touch('Chats');
  await phone.press('Tus chats');
  await phone.sees('NO LEÍDOS');
}
async function openChat(gift: string) {
  await phone.touch(gift);
  await phone.page().getByLabel(box, { exact: true }).waitFor();
}

test('what could not be sent is not lost', async () => {
  await openChats('marcos@yorbel.test');
  await openChat(coffeePot);
  await phone.answerNext({ path: '/api/chat/*/message', status: 0, delay: 300 });
  await phone.fill(box, 'Llevo una bolsa');
  await phone.press('Enviar');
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
  const isSent = phone.page().waitForResponse(/\/message$/);
  await phone.press('Tú: Llevo una bolsa');
  await isSent;
  await phone.leaves(retry);
  await phone.sees('Llevo una bolsa');
  await phone.press('Volver');
  await openChat(coffeePot);
  expect(await phone.holds(box)).toBe('Y una caja');
});

test('who has left the chat hears that a message could not be sent', async () => {
  await openChats('marcos@yorbel.test');
  await openChat(coffeePot);
  await phone.answerNext({ path: '/api/chat/*/message', status: 500, delay: 1000 });
  await phone.fill(box, 'Llevo una bolsa');
  await phone.press('Enviar');
  await phone.press('Volver');
  await phone.touch('Ha ocurrido un error inesperado. Inténtalo de nuevo o contacte con nosotros.');
  await phone.sees(coffeePot);
  expect(await phone.holds(box)).toBe('Llevo una bolsa');
});

test('a message that arrives before its answer stands once', async () => {
  await openChats('marcos@yorbel.test');
  await openChat(coffeePot);
  await phone.answerNext({ path: '/api/chat/*/message', isDone: true, delay: 3000 });
  await phone.fill(box, 'Llevo una bolsa');
  await phone.press('Enviar');
  await phone.sees('Enviando...');
  await phone.press('Volver');
  await openChat(coffeePot);
  await phone.sees('Ahora');
  expect(await phone.page().getByText('Llevo una bolsa', { exact: true }).count()).toBe(1);
  expect(await phone.page().getByText('Enviando...', { exact: true }).count()).toBe(0);
});

test('a chat that is answered late leaves the next one alone', async () => {
  const [chair, novels] = ['Silla de madera', 'Lote de novelas para el verano'];
  await openChats('lucia@yorbel.test');
  await openChat(novels);
  await phone.press('Volver');

  const isLate = phone.page().waitForResponse(/\/api\/chat\/\d+\/request$/);
  await phone.answerNext({ path: '/api/chat/*/request', delay: 1500 });
  await phone.touch(chair);
  await phone.page().getByLabel('Cargando...').last().waitFor();
  await phone.press('Volver');
  await openChat(novels);
  await isLate;
  await phone.page().waitForTimeout(200);
  await phone.sees('Confirmar entrega');
  expect(await phone.page().getByText('Valorar', { exact: true }).count()).toBe(0);
});

test('a delivery that is confirmed late asks for the rating in its chat alone', async () => {
  await openChats('lucia@yorbel.test');
  await openChat('Lote de novelas para el verano');
  await phone.answerNext({ path: '/api/product-request/*/confirm-delivery', delay: 1000 });
  const isLate = phone.page().waitForResponse(/confirm-delivery/);
  await phone.press('Confirmar entrega');
  await phone.openRoute('Levels');
  await isLate;
  await phone.press('Consulta tus llaves');
  await phone.press('Volver');
  await phone.press('Volver');
  await phone.sees('Valorar');
});
