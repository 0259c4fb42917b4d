import { withBrowser } from './browser';
import { signIn } from './signIn';

const phone = withBrowser();

/** The phone's services speak to the application by events of the page. */
const tell = (name: string, detail: unknown) =>
  phone.page().evaluate((event) => dispatchEvent(new CustomEvent(`yorbel:${event.name}`, event)), {
    name,
    detail,
  });
const openLink = (path: string) => tell('link', `yorbel://yorbel/${path}`);
/** The two rows of the finder that are chosen on a page of their own. */
const change = (what: string) =>
  phone
    .page()
    .getByRole('button', { name: `${what} Cambiar` })
    .click();

test('a member finds gifts by category, by words and by a place on the map', async () => {
  await signIn(phone);
  await openLink('search');
  await change('Categorias');
  await phone.page().getByRole('radio', { name: 'Libros, películas y música' }).click();
  await phone.fill('¿Qué necesitas?', 'guitarra');
  await phone.press('Buscar regalos');
  await phone.sees('Resultados');
  await phone.leaves('Tambor con baquetas');
  await phone.touch('Guitarra eléctrica');
  await phone.sees('Pedir este regalo');
  await phone.press('Volver');
  await phone.sees('Resultados');
  await phone.sees('Guitarra eléctrica');

  await phone.press('Volver');
  expect(await phone.holds('¿Qué necesitas?')).toBe('guitarra');
  await phone.press('Borrar filtros');
  await change('28012, Madrid');
  await phone.fill('Introduce una dirección', 'Alcalá');
  await phone.touch('28801 Alcalá de Henares, Madrid, España');
  await phone.page().getByRole('slider').last().press('Home');
  await phone.press('Confirmar dirección');
  await phone.press('No');
  await phone.sees('28801, Alcalá de Henares');
  await phone.sees('2 km');
  await phone.press('Buscar regalos');
  await phone.sees('Trompeta');
  expect(await phone.page().getByText('Guitarra eléctrica').count()).toBe(0);
});

test('a search without a result goes on in the finder', async () => {
  await signIn(phone);
  await openLink('search');
  await phone.press('Deseos');
  await phone.fill('¿Qué deseo cumplir?', 'submarino');
  await phone.answerNext({ path: '/api/wish/search', status: 500 });
  await phone.page().keyboard.press('Enter');
  await phone.press('Reintentar');
  await phone.sees('submarino');
  await phone.sees('Convertir en regalo');
  await phone.press('Seguir buscando');
  await phone.leaves('submarino');
  await phone.sees('Buscar deseos');
});

test("a member looks through the friends' and a group's gifts and wishes", async () => {
  await signIn(phone);
  const page = phone.page();
  await tell('route', { routeName: 'MenuIndex' });
  await phone.touch('Regalos y deseos de amigos');
  await phone.sees('Tus amigos');
  await phone.sees('Bufanda y guantes de lana');
  const gift = page.getByTestId('DiscoverGroupGifts').getByText('Pareja de cactus');
  await gift.scrollIntoViewIfNeeded();
  const place = await gift.boundingBox();
  await gift.click();
  await phone.sees('Pedir este regalo');
  await phone.press('Volver');
  await phone.leaves('Pedir este regalo');
  expect(await gift.boundingBox()).toEqual(place);

  await openLink('mygroups');
  await phone.touch('Club de lectura del sur');
  await phone.press('Ok');
  // A late answer to the first choice doesn't take the place of the second.
  await phone.answerNext({ path: '/api/product/search', delay: 1000 });
  await phone.press('Activos');
  await phone.press('Regalados');
  await phone.touch('Deportivas');
  await phone.sees('Le ha regalado');
  await phone.press('Volver');
  await phone.sees('Deportivas');

  await page.getByRole('tab', { name: 'Deseos' }).last().click();
  await phone.touch('Mapamundi');
  await phone.sees('Ofrécele un regalo de los tuyos');
  await phone.press('Volver');
  await phone.sees('Pedir un deseo');

  // Other feeds over these leave them as they are.
  await openLink('discover/friend-wishes');
  await phone.sees('Tus amigos');
  await phone.touch('Rascador para gatos');
  await phone.press('Volver');
  await phone.leaves('Ofrécele un regalo de los tuyos');
  await phone.press('Volver');
  await phone.sees('Club de lectura del sur');
  await phone.sees('Mapamundi');
  await phone.press('Volver');
  await phone.sees('Tus grupos');

  await openLink('group/99999');
  await phone.sees('No hemos encontrado nada');
}, 120_000);
