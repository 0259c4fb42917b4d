import type { Handshake, UserProfile } from '../app/core/records';
import { oneReload, type Phone, withBrowser } from './browser';
import { signIn } from './signIn';
import { ask, insistently, once, type Press, spoilCalls } from './trouble';

const phone = withBrowser();
const search = '¿Qué necesitas?';
const box = 'Escribe tu mensaje...';
const answer = 'Perfecto, llevo una bolsa';

const tick = (on: Phone, role: 'radio' | 'checkbox', name: string | RegExp) =>
  on.page().getByRole(role, { name }).click();
async function say(on: Phone, text: string) {
  await on.fill(box, text);
  await on.press('Enviar');
}

/** From the search for a gift of Rosa's until both have said how it was. */
async function handOver(rosa: Phone, marcos: Phone, gift: string, press: Press) {
  await marcos.touch('Descubre');
  await marcos.fill(search, gift);
  await marcos.page().getByLabel(search).last().press('Enter');
  await marcos.touch(gift);
  await marcos.press('Pedir este regalo');
  await marcos.fill('Explícale a Rosa por qué lo necesitas:', 'Siempre quise uno');
  await marcos.press('Continuar');
  await press(marcos, 'Continuar', 'Solicitado');
  await marcos.sees('Siempre quise uno');

  await rosa.touch('Chats');
  await rosa.touch(gift);
  await rosa.press('Cerrar');
  await rosa.press('Opciones');
  await rosa.press('Chatear');
  await say(rosa, '  ¿El jueves a las seis?  ');
  // News of another chat reloads the lists, which must not end the reloads of this one.
  await rosa.page().evaluate(() => {
    const detail = { data: { meta: { model: 'Chat', id: 1 } } };
    dispatchEvent(new CustomEvent('yorbel:push', { detail }));
  });
  await say(marcos, answer);
  await marcos.sees('¿El jueves a las seis?');
  await rosa.sees(answer, oneReload);
  await press(rosa, 'Reservar', 'Regalo reservado');
  await rosa.press('Habla por el chat con Marcos');
  expect(await rosa.page().getByText(answer).count()).toBe(1);

  await marcos.sees('Pendiente de entrega', oneReload);
  await press(marcos, 'Confirmar entrega', 'Valora a Rosa');
  await tick(marcos, 'radio', '4 estrellas');
  await marcos.press('Continuar');
  await tick(marcos, 'radio', 'Muy bien');
  await marcos.press('Continuar');
  await marcos.fill('¿Te apetece enviarle un mensaje?', '¡Es precioso!');
  await tick(marcos, 'checkbox', /Me encanta/);
  await tick(marcos, 'checkbox', /Justo lo/);
  await press(marcos, 'Dar las gracias', '¡Deseo completado!');

  await press(rosa, 'Confirmar entrega', '¡Regalo entregado!');
  await rosa.press('Ok');
  await tick(rosa, 'radio', '5 estrellas');
  await press(rosa, 'Continuar', '¡Regalo completado');
  await rosa.press('Ver valoración');
  await rosa.sees('“¡Es precioso!”');
  await rosa.press('Ir a inicio');
  await marcos.press('Ir al chat');
  await marcos.sees('Conseguido');
  await marcos.press('Volver');
  await marcos.press('Volver');
}

const keysOf = async (on: Phone) => (await ask<UserProfile>(on, '/api/user')).balance.balance;
/** The last two exchanges that have become a part of a member's history. */
async function lastOf(on: Phone) {
  const { id } = await ask<UserProfile>(on, '/api/user');
  return ask<Handshake[]>(on, `/api/user/${id}/handshakes?perPage=2`);
}

test('gifts go from one member to another, also when each call goes wrong at first', async () => {
  const [clock, dolls] = ['Reloj de sobremesa', 'Juego de muñecas rusas'];
  const marcos = phone;
  const rosa = await phone.another();
  await Promise.all([signIn(rosa, 'rosa@yorbel.test'), signIn(marcos, 'marcos@yorbel.test')]);
  const [given, spent] = [await keysOf(rosa), await keysOf(marcos)];

  await phone.answerSparsely(true);
  await handOver(rosa, marcos, clock, once);
  await phone.answerSparsely(false);
  await Promise.all([rosa, marcos].map(spoilCalls));
  await handOver(rosa, marcos, dolls, insistently);

  const both = [dolls, clock].map((name) => ({ product: { name } }));
  const thanks = { stars: 4, badges: [4, 1], thankText: '¡Es precioso!' };
  expect(await lastOf(rosa)).toMatchObject(both.map((one) => ({ ...one, ...thanks })));
  expect(await lastOf(marcos)).toMatchObject(both.map((one) => ({ ...one, stars: 5 })));
  expect([await keysOf(rosa), await keysOf(marcos)]).toEqual([given + 6, spent - 2]);
}, 90_000);
