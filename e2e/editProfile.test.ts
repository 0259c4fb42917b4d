import { withBrowser } from './browser';
import { faults, insist } from './insist';
import { signIn } from './signIn';

const phone = withBrowser();
const picture = 'img[src*="/uploads/"]';

async function openOwnProfile() {
  await phone.press('Tu perfil');
  await phone.press('Editar');
  await phone.sees('@lucia');
}
/** Opens the page of a row, types what belongs into its fields, and gives what saves it. */
async function edit(row: string, texts: Record<string, string>) {
  await phone.touch(row);
  for (const [field, text] of Object.entries(texts)) await phone.fill(field, text);
  return () => phone.press('Ok');
}
async function choosePicture() {
  const chosen = phone.page().waitForEvent('filechooser');
  await phone.press('Editar foto');
  await phone.touch('Galería');
  await (await chosen).setFiles('backend/pictures/members/ana.jpg');
}
const newPassword = { 'Nueva contraseña': 'nueva123', 'Repetir nueva contraseña': 'nueva123' };

test('a member changes all of the profile, and what was given up is not saved', async () => {
  await signIn(phone);
  await openOwnProfile();
  await edit('Nombre', { Nombre: 'No' });
  await phone.press('Volver');
  await edit('Nombre de usuario', { 'Nombre de usuario': '@marcos' });
  await phone.press('Ok');
  await phone.sees('El nombre de usuario ya existe.');
  await phone.press('Cerrar');
  expect(await phone.holds('Nombre de usuario')).toBe('@marcos');
  await phone.fill('Nombre de usuario', '@lucia.2027');
  await phone.press('Ok');
  await phone.sees('@lucia2027');
  await phone.sees('Lucía Romero');

  await phone.touch('Dirección');
  await phone.page().getByLabel('Introduce una dirección').last().focus();
  await phone.fill('Introduce una dirección', 'Ibiza');
  await phone.touch('07800 Eivissa, Baleares, España');
  await phone.press('Confirmar dirección');
  await phone.sees('07800 Eivissa, Baleares, España');

  await (await edit('Cambiar contraseña', { ...newPassword, 'Nueva contraseña': 'otra1234' }))();
  await phone.sees('Las contraseñas deben coincidir');
  await phone.press('Ok');
  await phone.fill('Nueva contraseña', 'nueva123');
  await phone.press('Ok');
  await phone.fill('Código de verificación', '123456');
  await phone.press('Confirmar');
  await phone.sees('Mi Frase');
});

test.each(faults)('each change gets through when calls are answered with %j', async (fault) => {
  const spoil = (path: string) => phone.answerNext({ path, ...fault });
  await signIn(phone);
  await openOwnProfile();
  await spoil('/api/user/image');
  await spoil('/api/user/edit');
  await insist(phone, phone.page().locator(picture), choosePicture);

  const hub = 'Cambiar contraseña';
  await spoil('/api/user/edit');
  await insist(phone, hub, await edit('Nombre', { Nombre: 'Lucía Romero Gil' }));
  await spoil('/api/user/edit');
  await insist(phone, hub, await edit('Mi Frase', { 'Mi presentación': 'Regalo libros' }));
  await phone.touch('Dirección');
  await spoil('/api/user/address/edit');
  await insist(phone, hub, () => phone.press('Confirmar dirección'));

  for (const [row, texts] of [
    ['Email', { Email: 'lucia.gil@yorbel.test' }],
    [hub, newPassword],
  ] as const) {
    const send = await edit(row, texts);
    await spoil('/api/user/validate-field');
    await insist(phone, 'Verificar código', send);
    await phone.fill('Código de verificación', '123456');
    await spoil('/api/user/confirm-field');
    await insist(phone, 'Mi Frase', () => phone.press('Confirmar'));
  }
  for (const text of ['Lucía Romero Gil', 'Regalo libros', 'lucia.gil@yorbel.test']) {
    await phone.sees(text);
  }
});

test('an address that is saved late closes its own page, and nothing that was opened since', async () => {
  await signIn(phone);
  await openOwnProfile();
  await phone.touch('Dirección');
  await phone.answerNext({ path: '/api/user/address/edit', delay: 1000 });
  const saved = phone.page().waitForResponse(/address\/edit/);
  await phone.press('Confirmar dirección');
  await phone.openRoute('Levels');
  await saved;
  await phone.press('Consulta tus llaves');
  await phone.press('Volver');
  await phone.press('Volver');
  await phone.sees('Cambiar contraseña');
});
