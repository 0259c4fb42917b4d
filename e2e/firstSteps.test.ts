import { withBrowser } from './browser';
import { faults, insist } from './insist';
import { giveAddress, signIn } from './signIn';

const phone = withBrowser();
const codeOfLucia = 'Y163Z';

/** Makes an account, up to the page that asks for the mailed code. */
async function signUp() {
  await giveAddress(phone, 'nieves@correo.test');
  await phone.press('Continuar');
  await phone.fill('Nombre y Apellido', 'Nieves Soler');
  await phone.fill('Contraseña', 'secreta1');
  await phone.press('Confirmar');
  await phone.sees('Verificar código');
}
async function confirmAddress() {
  await phone.fill('Código de verificación', '123456');
  await phone.press('Confirmar');
}
async function choosePicture() {
  const chosen = phone.page().waitForEvent('filechooser');
  await phone.press('Cambiar la foto');
  await phone.touch('Galería');
  await (await chosen).setFiles('backend/pictures/members/ana.jpg');
}
/** Shows from where the back-end has it once it is kept. */
const ownPicture = () => phone.page().getByLabel('Cambiar la foto').locator('[src*="/uploads/"]');

test('a new member chooses a picture, gets keys and gives an address on the way home', async () => {
  await signUp();
  // Who leaves here finds the first steps again.
  await phone.press('Volver');
  await phone.press('Continuar con email');
  await phone.fill('Email', 'nieves@correo.test');
  await phone.press('Confirmar');
  await phone.fill('Contraseña', 'secreta1');
  await phone.press('Confirmar');
  await confirmAddress();

  await choosePicture();
  await ownPicture().waitFor();
  await phone.press('Continuar');
  await phone.fill('Introduce tu código de invitación', 'MAL');
  await phone.press('¡Adelante!');
  await phone.sees('El código introducido es incorrecto o ya ha llegado al número máximo de usos.');
  await phone.press('Cerrar');
  expect(await phone.holds('Introduce tu código de invitación')).toBe('MAL');

  await phone.reload();
  await phone.press('No tengo código de invitación');
  await phone.press('Listo!');
  await phone.fill('Código postal', '45106');
  await phone.sees('El código postal introducido no es correcto');
  // Wherever it is touched, the last digits go first.
  await phone
    .page()
    .getByLabel('Código postal')
    .last()
    .click({ position: { x: 5, y: 5 } });
  for (const key of ['Backspace', 'Backspace', 'Backspace', '6', '0', '0']) {
    await phone.page().keyboard.press(key);
  }
  await phone.press('Continuar');
  await phone.sees('Confirma tu dirección habitual');
  await phone.sees('45600 Talavera de la Reina');
  await phone.press('Confirmar dirección');
  await phone.sees('Inicio');
  await phone.reload();
  await phone.sees('Inicio');
});

test('the invitation to a group waits for the end of the first steps, and leads there', async () => {
  await signUp();
  await phone.openLink('https://yorbel.example/yb/invite/BARRIO1');
  await confirmAddress();
  await phone.press('Continuar');
  await phone.press('No tengo código de invitación');
  await phone.press('Listo!');
  await phone.fill('Código postal', '08012');
  await phone.press('Continuar');
  await phone.press('Confirmar dirección');
  await phone.sees('¡Bienvenido!');
  await phone.sees('Familias del cole Cervantes');
});

test.each(faults)('the way home has no dead end when calls are answered with %j', async (fault) => {
  const spoil = (...paths: string[]) =>
    Promise.all(paths.map((path) => phone.answerNext({ path, ...fault })));
  const press = (button: string, next: string) => insist(phone, next, () => phone.press(button));
  await signUp();
  await spoil('/api/user/confirm-field');
  await insist(phone, 'Elige tu mejor foto.', confirmAddress);

  await spoil('/api/user/image', '/api/user/edit', '/api/user/meta');
  await insist(phone, ownPicture(), choosePicture);
  await press('Continuar', '¡Yorbel es mejor con amigos!');
  await spoil('/api/invite-code/*/check', '/api/user/invite-code');
  await phone.fill('Introduce tu código de invitación', codeOfLucia);
  await press('¡Adelante!', 'Listo!');
  await press('Listo!', 'Código postal');
  await phone.fill('Código postal', '08012');
  await press('Continuar', 'Confirma tu dirección habitual');
  await spoil('/api/user/address/edit', '/api/user/mark-as-pioneer');
  await spoil('/api/user/meta', '/api/user/session');
  await press('Confirmar dirección', 'Inicio');
});

test('where the service is not there yet, a member chooses another address or waits for it', async () => {
  await signIn(phone);
  await phone.openRoute('WizardUpdateAddress');
  async function choose(text: string, place: string) {
    await phone.fill('Introduce una dirección', text);
    await phone.touch(place);
    await phone.press('Confirmar dirección');
  }
  await choose('Las Palmas', '35001 Las Palmas de Gran Canaria, Las Palmas, España');
  await phone.sees('No disponible en tu zona');
  await phone.press('Cambiar dirección');
  await choose('Sevilla', '41001 Sevilla, España');
  await phone.press('Añadirme a la lista de espera');
  await phone.press('¡Entendido!');
  await phone.sees('Estás en la lista de espera de Sevilla');
  await phone.press('Quiero ser pionero');
  await phone.sees('Inicio');
});
