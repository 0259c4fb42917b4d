import { type Phone, withBrowser } from './browser';
import { signIn } from './signIn';

const phone = withBrowser();
const group = 'Patines y monopatines de segunda mano';

/** Opens one of the areas that the menu counts. */
async function openArea(on: Phone, name: 'Amigos' | 'Grupos') {
  await on.press('Menú');
  await on
    .page()
    .getByRole('button', { name: new RegExp(`^${name} · `) })
    .click();
}
async function search(on: Phone, text: string) {
  const bar = on.page().getByPlaceholder('Buscar').filter({ visible: true }).last();
  await bar.fill(text);
  await bar.press('Enter');
}
test('two members become friends, and meet again in a group that one of them makes', async () => {
  const marcos = phone;
  const gala = await marcos.another();
  await Promise.all([signIn(marcos, 'marcos@yorbel.test'), signIn(gala, 'gala@yorbel.test')]);

  // The first request is refused: it must not look as if it had been sent.
  await openArea(marcos, 'Amigos');
  await marcos.touch('Buscar');
  await search(marcos, 'gala');
  await marcos.leaves('Rosa');
  await marcos.answerNext({ path: '/api/user/friend/add', status: 500 });
  await marcos.press('Añadir a mis amigos: Gala');
  await marcos.fill('Dile por qué quieres ser su amigo', 'Me encantó el vestido');
  await marcos.press('Enviar solicitud');
  await marcos.sees('Ups...');
  await marcos.press('Cerrar');
  await marcos.press('Enviar solicitud');
  await marcos.page().getByLabel('Solicitud de amistad enviada').waitFor();

  let suggestions = 0;
  gala.page().on('request', (request) => {
    if (request.url().includes('/suggested-users')) suggestions += 1;
  });
  await openArea(gala, 'Amigos');
  await gala.touch('1 solicitud de amigo Ver');
  await gala.sees('"Me encantó el vestido"');
  await gala.press('Aceptar: Marcos');
  await gala.sees('Vas a añadir a Marcos');
  await gala.press('Sí');
  await gala.page().getByLabel('Es tu amigo').waitFor();
  await gala.press('Volver');
  await gala.sees('Marcos');
  // The tab beside it loads once, and not for ever because nobody sees it.
  expect(suggestions).toBeLessThan(9);
  await search(gala, 'nadia');
  await gala.press('Quitar de mis amigos: Nadia');
  await gala.press('Eliminar');
  await gala.leaves('Nadia');

  await marcos.touch('Gala');
  await marcos.page().getByText('en común').click();
  await marcos.sees('Amigos comunes');
  await marcos.sees('Omar');
  for (let step = 0; step < 3; step++) await marcos.press('Volver');

  await openArea(marcos, 'Grupos');
  await marcos.touch('Crear grupo');
  await marcos.press('Confirmar');
  await marcos.sees('El nombre es obligatorio.');
  await marcos.press('Cerrar');
  const chooser = marcos.page().waitForEvent('filechooser');
  await marcos.press('Añadir una foto');
  await marcos.touch('Galería');
  await (await chooser).setFiles('backend/pictures/gifts/bicycle.jpg');
  await marcos.page().getByLabel('Cambiar la foto').waitFor();
  await marcos.touch('Nombre');
  await marcos.fill('Nombre', group);
  await marcos.press('Listo!');
  // The answer gets lost, and there must be one group all the same.
  await marcos.answerNext({ path: '/api/groups/', method: 'POST', isDone: true });
  await marcos.press('Confirmar');
  await marcos.touch('Añadir participantes');
  await search(marcos, 'gala');
  await marcos.leaves('Sara');
  await marcos.press('Añadir: Gala');
  await marcos.press('Volver');
  await marcos.sees('Añadido');
  await marcos.press('Confirmar');
  await marcos.leaves('Añadido');
  await marcos.sees(group);
  expect(await marcos.page().getByText(group).count()).toBe(1);

  await gala.press('Volver');
  await openArea(gala, 'Grupos');
  await search(gala, 'patines');
  await gala.leaves('Familias del cole Cervantes');
  await gala.sees(group);
  await gala.press(`Aceptar: ${group}`);
  await gala.leaves('Aceptar');
  for (const one of [marcos, gala]) {
    await one.touch(group);
    await one.press('Ok');
    await one.touch('Miembros');
    await one.sees('Gala');
    await one.sees('Administrador');
    await one.leaves('Pendiente');
  }
}, 90_000);
