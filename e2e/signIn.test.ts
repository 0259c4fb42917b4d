import { withBrowser } from './browser';
import { giveAddress } from './signIn';

const phone = withBrowser();

const isHome = () => phone.sees('Inicio');

test('a cold start introduces the application and leads to the choice of how to sign in', async () => {
  await phone.open();
  await phone.sees('Marcos necesita esto:');
  await phone.press('Ver más');
  await phone.sees('Lucía regala esto:');
  await phone.press('Ver un poco más');
  await phone.press('Ver todavía más');
  await phone.press('Conoce Yorbel por dentro');
  await phone.sees('Preparad@ para regalar');
});

test('a member signs in, and is still there after a reload', async () => {
  await giveAddress(phone, 'lucia@yorbel.test');
  await phone.sees('¡Hola de nuevo lucia@yorbel.test!');
  await phone.fill('Contraseña', 'equivocada');
  await phone.press('Confirmar');
  await phone.sees('Inténtalo de nuevo');
  await phone.press('Cerrar');
  expect(await phone.holds('Contraseña')).toBe('equivocada');

  await phone.fill('Contraseña', 'yorbel123');
  await phone.press('Confirmar');
  await isHome();
  await phone.reload();
  await isHome();
});

test('whoever comes without having given an address is asked for it', async () => {
  await phone.open();
  await phone.sees('Ver más');
  await phone.page().evaluate(() => {
    dispatchEvent(new CustomEvent('yorbel:route', { detail: { routeName: 'Welcome' } }));
  });
  await phone.press('Ya estás registrado');
  await phone.press('Iniciar sesión con tu email');
  await phone.fill('Email', 'lucia');
  await phone.fill('Contraseña', 'yorbel123');
  await phone.press('Confirmar');
  await phone.fill('Email', 'lucia@yorbel.test');
  await phone.press('Confirmar');
  await isHome();
});

test('the keyboard alone is enough to sign in and out', async () => {
  const { keyboard } = phone.page();
  /** Steps on until a button or field of this name has the focus. */
  async function reach(name: string, step = 'Tab') {
    const named = phone.page().getByLabel(name, { exact: true });
    const wanted = phone.page().getByRole('button', { name, exact: true }).or(named);
    await wanted.waitFor();
    for (let steps = 0; !(await phone.page().locator(':focus').and(wanted).count()); steps++) {
      if (steps > 50) throw new Error(`${name} is out of reach`);
      await keyboard.press(step);
    }
  }
  async function press(name: string, step?: string) {
    await reach(name, step);
    await keyboard.press('Enter');
  }
  await phone.open();
  for (const name of ['Ver más', 'Ver un poco más', 'Ver todavía más']) await press(name);
  await press('Conoce Yorbel por dentro');
  await press('Continuar con email');
  await reach('Email');
  await keyboard.type('lucia@yorbel.test\n');
  await reach('Contraseña');
  await keyboard.type('equivocada\n');
  await phone.sees('Inténtalo de nuevo');
  await keyboard.press('Escape');
  await phone.leaves('Inténtalo de nuevo');
  // The field has the keyboard again.
  await keyboard.press('ControlOrMeta+A');
  await keyboard.type('yorbel123\n');
  await isHome();
  await press('Menú', 'Shift+Tab');
  await press('Ayuda');
  await phone.leaves('Tu karma está creciendo');
  await press('Salir');
  await phone.sees('Preparad@ para regalar');
});

test('a new member makes an account and confirms the address with a code', async () => {
  await giveAddress(phone, 'nieves@correo.test');
  await phone.press('Continuar');
  await phone.fill('Nombre y Apellido', 'Nieves Soler');
  await phone.fill('Contraseña', 'corta');
  await phone.press('Confirmar');
  await phone.sees('Debe tener al menos 6 caracteres.');
  await phone.fill('Contraseña', 'secreta1');
  await phone.press('Confirmar');

  await phone.sees('Te hemos enviado un email a nieves@correo.test con el código.');
  await phone.fill('Código de verificación', '000000');
  await phone.press('Confirmar');
  await phone.sees('El código de confirmación no existe.');
  await phone.press('Cerrar');
  await phone.fill('Código de verificación', '123456');
  await phone.press('Confirmar');
  await phone.leaves('Verificar código');
});

test('a forgotten password is replaced', async () => {
  await giveAddress(phone, 'marcos@yorbel.test');
  await phone.press('Recuperar contraseña');
  await phone.fill('Código de verificación', '123456');
  await phone.fill('Contraseña', 'nueva123');
  await phone.fill('Nueva contraseña', 'nueva124');
  await phone.press('Confirmar');
  await phone.sees('Las contraseñas deben coincidir');
  await phone.press('Ok');
  await phone.fill('Nueva contraseña', 'nueva123');
  await phone.press('Confirmar');
  await isHome();
});

const faults = [{ status: 500 }, { status: 0 }, { delay: 400 }];
describe.each(faults)('when each call is answered with %j once', (fault) => {
  const fails = 'status' in fault;
  const spoil = (path: string) => phone.answerNext({ path, ...fault });

  /** Has each of these calls go wrong once, and presses the button until all went well. */
  async function insist(button: string, ...calls: string[]) {
    const free = phone.page().getByRole('button', { name: button, exact: true, disabled: false });
    for (const path of calls) {
      await spoil(path);
      if (!fails) continue;
      await phone.press(button);
      // Until then it asks the back-end how things stand, and would meet the next fault.
      await free.last().waitFor();
    }
    await phone.press(button);
  }
  async function start(email: string) {
    const close = phone.page().getByRole('button', { name: 'Cerrar' }).last();
    await phone.page().addLocatorHandler(close, () => close.click());
    await spoil('/status-server/api/system/status');
    await spoil('/api/system/version');
    await spoil('/api/onboarding/cards');
    await spoil('/api/auth/account/check');
    await giveAddress(phone, email);
    if (fails) await phone.press('Confirmar');
  }

  test('a member gets in with a new password', async () => {
    await start('marcos@yorbel.test');
    await insist('Recuperar contraseña', '/api/auth/validate-password');
    await phone.fill('Código de verificación', '123456');
    await phone.fill('Contraseña', 'nueva123');
    await phone.fill('Nueva contraseña', 'nueva123');
    await insist('Confirmar', '/api/auth/confirm-password', '/oauth/token', '/api/user');
    await isHome();
  });

  test('a new member gets an account', async () => {
    await start('nieves@correo.test');
    await phone.press('Continuar');
    await phone.fill('Nombre y Apellido', 'Nieves Soler');
    await phone.fill('Contraseña', 'secreta1');
    await insist('Confirmar', '/api/auth/manual-signup');
    await phone.fill('Código de verificación', '123456');
    await insist('Enviar de nuevo el código', '/api/user/validate-field');
    await insist('Confirmar', '/api/user/confirm-field');
    await phone.leaves('Verificar código');
  });
});
