import type { ProductRequest, ProductSummary } from '../app/core/records';
import { type Phone, withBrowser } from './browser';
import { signIn } from './signIn';
import { ask } from './trouble';

const phone = withBrowser();
/** Lucía's; Ana, Omar and Teo want it too. */
const gift = 'Bicicleta de paseo roja';
const question = 'Explícale a Lucía por qué lo necesitas:';
const message = 'Para ir a trabajar sin coche';

/** Signs a member in and opens the gift from the feed. */
async function openGift(on: Phone, email: string) {
  await signIn(on, email);
  await on.touch('Descubre');
  await on.touch(gift);
}
/** Presses a button whose call is answered, but the answer gets lost: that makes no difference. */
async function losesAnswer(on: Phone, button: string, method: string, path: string) {
  await phone.answerNext({ method, path, isDone: true });
  await on.press(button);
}
/** Presses a button whose call fails once: the member is told so, and nothing else. */
async function failsOnce(on: Phone, button: string, method: string, path: string) {
  await phone.answerNext({ method, path, status: 500 });
  await on.press(button);
  await on.sees('Ups...');
  await on.press('Cerrar');
  await on.leaves('Ups...');
}

test('a member asks for a gift; its owner turns one member down and gives it to the other', async () => {
  const marcos = phone;
  await openGift(marcos, 'marcos@yorbel.test');
  await marcos.press('Pedir este regalo');
  await marcos.press('Continuar');
  await marcos.sees('El mensaje es obligatorio.');
  await marcos.press('Ok');
  await marcos.fill(question, message);
  await marcos.press('Continuar');
  await marcos.sees('Así se verá tu solicitud');
  await failsOnce(marcos, 'Continuar', 'POST', '/api/product/*/request');
  await marcos.press('Volver');
  expect(await marcos.holds(question)).toBe(message);
  await marcos.press('Continuar');
  await marcos.sees('Así se verá tu solicitud');
  await losesAnswer(marcos, 'Continuar', 'POST', '/api/product/*/request');
  await marcos.sees(
    'Tu petición está pendiente de respuesta. Si no es aceptada, caducará en 7 días.',
  );

  const lucia = await phone.another();
  await openGift(lucia, 'lucia@yorbel.test');
  await lucia.press('4 interesados');
  await lucia.touch('Ana');
  await lucia.sees('Solicitud de Ana');
  await lucia.press('Opciones');
  await lucia.press('Descartar');
  await lucia.press('Continuar');
  await lucia.sees('Debes seleccionar una razón para tu rechazo.');
  await lucia.press('Cerrar');
  await lucia.touch('Responderle con un mensaje');
  await lucia.fill('Envíale un mensaje', 'Esta vez no puede ser');
  await failsOnce(lucia, 'Enviar mensaje', 'DELETE', '/api/product-request/*');
  expect(await lucia.holds('Envíale un mensaje')).toBe('Esta vez no puede ser');
  await lucia.press('Enviar mensaje');

  for (const name of ['Omar', 'Teo']) {
    await lucia.sees(`Solicitud de ${name}`);
    await lucia.press('Siguiente');
  }
  await lucia.sees('Solicitud de Marcos');
  await lucia.press('Opciones');
  await failsOnce(lucia, 'Regalar', 'PUT', '/api/product-request/*/accept');
  await losesAnswer(lucia, 'Regalar', 'PUT', '/api/product-request/*/accept');
  await lucia.sees('Regalo reservado');
  await lucia.press('Habla por el chat con Marcos');
  await lucia.sees('Pendiente de entrega');

  await marcos.press('Volver');
  await marcos.sees('Estado: Reservado');
}, 120_000);

test('the feed lends a gift its picture and name until it is there, or asked for again', async () => {
  const show = '/api/product/*/show';
  await phone.answerNext({ path: show, delay: 1500 });
  await openGift(phone, 'marcos@yorbel.test');
  const name = phone.page().getByRole('heading', { name: gift }).last();
  await name.waitFor({ timeout: 1000 });
  expect(await phone.page().getByText('Pedir este regalo').count()).toBe(0);
  await phone.press('Pedir este regalo');
  await phone.press('Volver');
  await phone.press('Volver');

  await phone.answerNext({ path: show, status: 500 });
  await phone.touch('Tetera de cerámica con taza');
  await phone.press('Reintentar');
  await phone.press('Pedir este regalo');
});

/** Where the back-end tells who wants the gift. */
async function pathOfRequests() {
  const { data } = await ask<{ data: ProductSummary[] }>(
    phone,
    `/api/product/search?withMine=true&text=${gift}`,
  );
  return `/api/product/${data[0]?.id}/request/pending`;
}

test('a request that was withdrawn meanwhile leads back to the list, not to another member', async () => {
  await openGift(phone, 'lucia@yorbel.test');
  const path = await pathOfRequests();
  const others = (await ask<ProductRequest[]>(phone, path)).filter(
    ({ user }) => user.name !== 'Ana',
  );
  await phone.press('3 interesados');
  await phone.sees('Ana');
  await phone.answerNext({ path, body: others });
  await phone.touch('Ana');
  await phone.sees('Esta solicitud ya no está disponible.');
  await phone.press('Cerrar');
  await phone.sees('Interesados en tu regalo');
});

test('who turns members down in their chat, or reports them, goes on to the others without a word', async () => {
  await openGift(phone, 'lucia@yorbel.test');
  const requests = await ask<ProductRequest[]>(phone, await pathOfRequests());
  await phone.press('3 interesados');
  await phone.touch('Ana');
  await phone.press('Opciones');
  await phone.press('Chatear');
  await phone.press('Rechazar');
  await phone.touch('Otros motivos');
  await phone.touch('Nada que añadir');
  await phone.press('Continuar');
  await phone.sees('Lucía ha cancelado tu solicitud.');
  await phone.press('Volver');
  await phone.touch('Omar');

  await phone.press('Opciones');
  await phone.press('Descartar');
  await phone.press('Reportar usuario');
  await phone.touch('Plantón');
  await phone.fill('Cuéntanos más en detalle el problema', 'Me insultó por teléfono');
  await phone.press('Enviar mensaje');
  await phone.sees('Solicitud de Teo');
  const chatId = requests.find(({ user }) => user.name === 'Omar')?.chat.id;
  const { chat } = await ask<ProductRequest>(phone, `/api/chat/${chatId}/request`);
  expect(JSON.stringify(chat.messages)).not.toContain('insultó');
});
