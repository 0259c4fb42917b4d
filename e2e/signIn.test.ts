import { withBrowser } from './browser';

const phone = withBrowser();

/** Goes from the start of the application to the page that follows an address. */
async function giveAddress(email: string) {
  await phone.open();
  for (const button of ['Ver más', 'Ver un poco más', 'Ver todavía más']) await phone.press(button);
  await phone.press('Conoce Yorbel por dentro');
  await phone.press('Continuar con email');
  await phone.fill('Email', email);
  await phone.press('Confirmar');
}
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
  await giveAddress('lucia@yorbel.test');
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
