import { type Phone, withBrowser } from './browser';
import { signIn } from './signIn';

const phone = withBrowser();
const bicycle = 'Bicicleta de paseo roja';

const choose = (on: Phone, option: string) => on.page().getByText(option).last().click();

test('a member visits another one from a gift, gives keys, and sees what others say', async () => {
  const marcos = phone;
  await signIn(marcos, 'marcos@yorbel.test');
  await marcos.touch('Descubre');
  await marcos.touch(bicycle);
  await marcos.sees('Pedir este regalo');
  // The first answer fails.
  await marcos.answerNext({ path: '/api/user/*', status: 500 });
  await choose(marcos, 'Karma 8');
  await marcos.press('Reintentar');
  await marcos.sees('Tetera de cerámica con taza');
  await choose(marcos, 'Deseando');
  await marcos.sees('Tambor para niños');

  await marcos.press('Más opciones');
  await choose(marcos, 'Donar llaves');
  await marcos.fill('Llaves', '999');
  await marcos.press('Donar');
  await marcos.press('Volver a Donar');
  await marcos.fill('Llaves', '2');
  await marcos.press('Donar');
  await marcos.sees('Lucía ha recibido 2 llaves.');
  await marcos.press('¡Genial!');

  // Both who have exchanged something find it in their histories.
  const [given, ratings] = ['Bici de niño', /estrellas, \d+ valoraciones$/];
  await choose(marcos, 'Regalando');
  await choose(marcos, 'Regalados •');
  await marcos.touch(given);
  await marcos.sees('Logro');
  await marcos.press('Volver');
  await choose(marcos, 'Agradecidos');
  await marcos.sees('Agradecimientos');
  await marcos.sees(given);
  await marcos.press('Volver');
  await marcos.page().getByRole('button', { name: ratings }).last().click();
  await marcos.sees('19 valoraciones');
  await marcos.touch('Sara');
  await marcos.sees('Logro');
  await marcos.press(`Me gusta, 3: Sara, ${given}`);
  await marcos.press(`Me gusta, 4: Sara, ${given}`);
  await marcos.press(`Me gusta, 3: Sara, ${given}`);
  await marcos.touch('Sara');
  await marcos.sees('Agradecidos');
  await marcos.page().getByRole('button', { name: ratings }).last().click();
  await marcos.touch(given);
  await marcos.sees('Logro');
  await marcos.touch('Lucía');
  await marcos.sees('Tetera de cerámica con taza');
  for (let step = 0; step < 5; step++) await marcos.press('Volver');
  const liked = { name: 'Me gusta, 4', pressed: true };
  await marcos.page().getByTestId('ProfileRatings').getByRole('button', liked).first().waitFor();
  await marcos.press('Volver');
  await marcos.press('Volver');
  await marcos.sees('Pedir este regalo');
  await choose(marcos, 'Karma 8');
  await marcos.press('Quitar de mis amigos: Lucía');
  await marcos.press('Eliminar');
  await marcos.page().getByLabel('Añadir a mis amigos: Lucía').waitFor();
}, 120_000);

test('members look after their own items, and find again what they like', async () => {
  const [mirror, scarf] = ['Espejo de pared ovalado', 'Bufanda y guantes de lana'];
  await signIn(phone);
  // What waits for the member comes first, also while home is loading the same profile.
  await phone.page().goto(`${phone.page().url()}?link=yorbel://yorbel/my-profile`);
  await phone
    .page()
    .getByRole('button', { name: /^En curso/, pressed: true })
    .waitFor();
  await phone.press('Volver');
  await phone.press('Tu perfil');
  await choose(phone, 'Regalando •');
  await phone.touch('Ver');
  await phone.sees(mirror);
  await phone.press('Ver como lista');
  await phone.press(`Reactivar: ${mirror}`);
  await phone.sees('No tienes regalos caducados');
  await phone.touch('Regalando • 11');
  await phone.sees(mirror);

  // What was changed elsewhere shows on the way back.
  await phone.press(`Editar: ${mirror}`);
  await phone.page().getByTestId('PublishProductIndex').waitFor();
  const token = await phone.page().evaluate(() => localStorage.getItem('secret:AUTH_TOKEN'));
  const headers = { authorization: `Bearer ${token}`, 'content-type': 'application/json' };
  const call = (path: string, change = {}) =>
    fetch(new URL(path, phone.page().url()), { headers, ...change });
  const [{ id }] = await (await call('/api/user/1/gifts')).json();
  await call(`/api/product/${id}/private`, { method: 'PUT', body: '{"private":true}' });
  await phone.press('Volver');
  await phone.sees('Privado');
  await phone.press(`Borrar: ${mirror}`);
  await phone.press('Borrar');
  await phone.leaves(mirror);
  await phone.sees('Regalando • 10');
  await phone.press('Volver');

  await phone.touch('Descubre');
  await phone.touch(scarf);
  await phone
    .page()
    .getByRole('button', { name: /^Me gusta/ })
    .last()
    .click();
  await phone.touch('Ver');
  await phone.press(`Me gusta: ${scarf}`);
  await phone.leaves(scarf);
}, 120_000);
