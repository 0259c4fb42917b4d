import type { ActivityItem, Product, UserProfile, Wish } from '../app/core/records';
import { type Phone, withBrowser } from './browser';
import { signIn } from './signIn';
import { ask, insistently, spoilCalls } from './trouble';

const phone = withBrowser();
const chair = 'Silla de mi abuela';
const box = (on: Phone) => on.page().getByRole('textbox').last();

/** Opens the form with the round button over the tabs. */
async function start(on: Phone, kind: 'Regala' | 'Desea') {
  await on.press('Publicar');
  await on.touch(kind);
}
/** Fills a field in on its page; `prompt` stands where it is still empty. */
async function write(on: Phone, prompt: string, text: string) {
  await on.touch(prompt);
  await box(on).fill(text);
  await on.press('Listo!');
  await on.leaves('Listo!');
}
async function choose(on: Phone, prompt: string, choice: string) {
  await on.touch(prompt);
  await on.page().getByRole('radio', { name: choice, exact: true }).click();
  await on.sees(choice);
}
/** Picks a photo from the gallery until it is there, and gives how many there are then. */
async function addPhoto(on: Phone, name: string): Promise<number> {
  const page = on.page();
  const photos = page.getByRole('button', { name: 'Cambiar la foto' });
  const before = await photos.count();
  await page.getByRole('button', { name: 'Añadir una foto' }).first().click();
  const chooser = page.waitForEvent('filechooser');
  await on.touch('Galería');
  await (await chooser).setFiles(`backend/pictures/gifts/${name}.jpg`);
  const failure = page.getByText('Ups...');
  await photos.nth(before).or(failure).first().waitFor();
  if (!(await failure.isVisible())) return photos.count();
  expect(await photos.count()).toBe(before);
  await on.press('Cerrar');
  await on.leaves('Ups...');
  return addPhoto(on, name);
}
/** The member's own items of this name, whole. */
async function named<Item>(on: Phone, kind: 'product' | 'wish', name: string) {
  const { id } = await ask<UserProfile>(on, '/api/user');
  const list = kind === 'product' ? 'gifts' : 'wishes';
  const rows = await ask<ActivityItem[]>(on, `/api/user/${id}/${list}?state=all&perPage=100`);
  const found = rows.filter(({ title }) => title === name);
  return Promise.all(found.map((row) => ask<Item>(on, `/api/${kind}/${row.id}`)));
}

test('what a member publishes exists once, whatever goes wrong on the way', async () => {
  await signIn(phone);
  await spoilCalls(phone);
  await start(phone, 'Regala');
  expect(await addPhoto(phone, 'chair')).toBe(1);
  expect(await addPhoto(phone, 'camera')).toBe(2);
  await write(phone, 'Ponle nombre al regalo', chair);
  await phone.press('Continuar');
  await phone.sees(
    'La descripción es necesaria.\nLa categoría es necesaria.\nEl estado es necesario.',
  );
  await phone.press('Cerrar');
  await write(phone, 'Una pequeña descripción ayuda', 'Una pata cojea.');
  await choose(phone, 'Categoría', 'Hogar');
  await choose(phone, 'Estado del artículo', 'Bien');
  await phone.touch('Calle de Argumosa, 12, 28012 Madrid');
  await phone.press('Confirmar dirección');
  await phone.leaves('Confirmar dirección');

  await phone.press('Continuar');
  await phone.sees('¿Quién quieres que lo vea?');
  await phone.press('Continuar');
  await insistently(phone, '¡Vamos!', 'Así se verá tu regalo');
  await phone.press('Todo correcto. Compartir');
  await phone.sees('Tu regalo ya está en órbita');
  await phone.press('Cerrar');
  await phone.sees('1/2');
  await phone.press('Volver');
  await phone.touch('Descubre');
  await phone.touch(chair);

  await phone.press('Editar');
  await phone.sees(`Editar ${chair}`);
  await write(phone, 'Una pata cojea.', 'Ya no cojea.');
  // The second touch isn't for what the next step has in the same place.
  const touchTwice = (name: string) => phone.page().getByRole('button', { name }).last().dblclick();
  await touchTwice('Continuar');
  await phone.sees('¿Quién quieres que lo vea?');
  await touchTwice('Volver');
  await phone.sees('Ya no cojea.');
  await phone.press('Continuar');
  await phone.sees('¿Quién quieres que lo vea?');
  await insistently(phone, 'Continuar', 'Ya no cojea.');
  const [gift, ...others] = await named<Product>(phone, 'product', chair);
  expect(others).toEqual([]);
  expect(gift).toMatchObject({
    description: 'Ya no cojea.',
    condition: 'GOOD',
    category: { id: 3 },
  });
  expect(gift?.photos).toHaveLength(2);
  expect(gift?.location.address).toMatch('28012 Madrid');

  await phone.press('Volver');
  await start(phone, 'Desea');
  await write(phone, 'Ponle nombre al deseo', 'Trompeta');
  await write(phone, 'Una pequeña descripción ayuda', 'Aunque le falte la sordina.');
  await choose(phone, 'Categoría', 'Otros');
  await phone.press('Continuar');
  await phone.press('Continuar');
  await insistently(phone, '¡Vamos!', 'Así se verá tu deseo');
  await phone.press('Todo correcto. Compartir');
  await phone.sees('Tu deseo ya está orbitando');
  expect(await named<Wish>(phone, 'wish', 'Trompeta')).toHaveLength(1);
}, 90_000);

test('a wish shows the photo that was chosen last', async () => {
  const page = phone.page();
  await signIn(phone);
  await start(phone, 'Desea');
  await addPhoto(phone, 'chair');
  await page.getByRole('button', { name: 'Cambiar la foto' }).click();
  const chooser = page.waitForEvent('filechooser');
  await phone.touch('Galería');
  const upload = page.waitForRequest((call) => call.postData()?.includes('"picture"') ?? false);
  await (await chooser).setFiles('backend/pictures/gifts/camera.jpg');
  const { picture } = (await upload).postDataJSON();
  await write(phone, 'Ponle nombre al deseo', 'Cámara');
  await write(phone, 'Una pequeña descripción ayuda', 'De carrete.');
  await choose(phone, 'Categoría', 'Otros');
  await phone.press('Continuar');
  await phone.press('Continuar');
  await phone.press('¡Vamos!');
  await phone.press('Todo correcto. Compartir');
  await phone.press('Cerrar');
  const shown = page.getByLabel('Foto 1 de 1').last().locator('img').last();
  expect((await shown.getAttribute('src'))?.split(' ')[1]).toBe(picture.split(',')[1]);
});

test('a guest who wants to publish registers, and lands in the form', async () => {
  // No screen lets a guest in any more: the sign-in of a member is turned into one.
  const guest = { grant_type: 'social', network: 'public' };
  await phone.page().route('**/oauth/token', (call) => call.continue({ postData: guest }), {
    times: 1,
  });
  await signIn(phone);
  await start(phone, 'Regala');
  await phone.sees('Publica tu primer regalo');
  await phone.press('Registrate');
  await phone.press('Continuar con email');
  await phone.fill('Email', 'marcos@yorbel.test');
  await phone.press('Confirmar');
  await phone.fill('Contraseña', 'yorbel123');
  await phone.press('Confirmar');
  await write(phone, 'Ponle nombre al regalo', chair);

  // Another form over this one takes nothing from it.
  await phone.openLink('yorbel://yorbel/publishwish');
  await phone.sees('Ponle nombre al deseo');
  await phone.press('Volver');
  await phone.sees(chair);
});

test('a gift published for a wish is offered as it was changed on the way', async () => {
  await signIn(phone, 'marcos@yorbel.test');
  await phone.touch('Descubre');
  await phone.touch('Deseos');
  await phone.fill('¿Qué deseo cumplir?', 'repartir');
  await phone.page().keyboard.press('Enter');
  await phone.touch('Manos para repartir comida');
  await phone.press('Ofrécele un regalo de los tuyos');
  await phone.press('Subir un regalo nuevo');
  // A deed needs neither a photo nor a condition.
  await write(phone, 'Ponle nombre al regalo', 'Dos mamos');
  await write(phone, 'Una pequeña descripción ayuda', 'Tres tardes.');
  await phone.press('Continuar');
  await phone.press('Continuar');
  await phone.press('¡Vamos!');
  await phone.sees('Todo correcto. Compartir');
  // The phone's own button goes back a step.
  await phone.page().goBack();
  await write(phone, 'Dos mamos', 'Dos manos');
  await phone.press('Continuar');
  await phone.press('Continuar');
  await phone.fill('¿Algo que decirle a Ravi?', 'Cuenta conmigo');
  await phone.press('Continuar');

  await phone.press('Editar regalo');
  await write(phone, 'Dos manos', 'Cuatro manos');
  await phone.press('Continuar');
  await phone.press('Continuar');
  await phone.sees('Cuenta conmigo');
  await phone.press('Volver');
  await phone.press('Volver');
  await phone.sees('Cuatro manos');
  await phone.press('Todo correcto. Compartir');
  await phone.fill('¿Algo que decirle a Ravi?', 'Cuenta conmigo');
  await phone.press('Continuar');
  await phone.press('Continuar');
  await phone.sees('Este chat se activará cuando la otra persona acepte la oferta.');
  expect(await named<Product>(phone, 'product', 'Cuatro manos')).toHaveLength(1);
}, 120_000);

test('who leaves while it is sent hears of a refusal, and finds all that was written', async () => {
  await signIn(phone);
  await start(phone, 'Regala');
  expect(await addPhoto(phone, 'chair')).toBe(1);
  await write(phone, 'Ponle nombre al regalo', chair);
  await write(phone, 'Una pequeña descripción ayuda', 'Una pata cojea.');
  await choose(phone, 'Categoría', 'Hogar');
  await choose(phone, 'Estado del artículo', 'Bien');
  await phone.press('Continuar');
  await phone.sees('¿Quién quieres que lo vea?');
  await phone.press('Continuar');
  await phone.answerNext({ path: '/api/product', method: 'POST', status: 500, delay: 1500 });
  await phone.press('¡Vamos!');
  await phone.press('Volver');
  await phone.press('Volver');
  await phone.sees('Inicio');

  // It was for all, so it isn't there in a form for a group.
  await phone.openRoute('PublishProductIndex', { preSelectedGroup: { id: 1, name: 'Vecinos' } });
  await phone.sees('Ponle nombre al regalo');
  await phone.page().getByRole('alert').click();
  await phone.sees(chair);
  expect(await phone.page().getByRole('button', { name: 'Cambiar la foto' }).count()).toBe(1);
  await phone.press('Continuar');
  await phone.sees('¿Quién quieres que lo vea?');
  await phone.press('Continuar');
  await phone.press('¡Vamos!');
  await phone.sees('Así se verá tu regalo');
  expect(await named<Product>(phone, 'product', chair)).toHaveLength(1);
});
