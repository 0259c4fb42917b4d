import { withBrowser } from './browser';
import { signIn } from './signIn';

const phone = withBrowser();
const thanks = '¡Ya tienes más llaves para conseguir tus deseos!';
const report = '/api/user/*/store/purchase';

/** Agrees to whatever the shop asks; gives what it has sold. */
function watchShop() {
  const sold: (string | undefined)[] = [];
  phone.page().on('dialog', (dialog) => {
    sold.push(dialog.message().match(/com\.yorbel\.\S+ [\d.]+/)?.[0]);
    return dialog.accept();
  });
  return sold;
}

test('a member buys keys and has them, also when the application ends too early', async () => {
  await signIn(phone);
  const sold = watchShop();
  await phone.touch('42 llaves');
  await phone.sees('Sigue y sube a Karma 9');
  await phone.sees('regalos que has hecho');
  await phone.touch('Consulta tus llaves');
  await phone.sees('Ánfora decorativa');
  await phone.press('Conseguir');
  await phone.touch('Comprando llaves');
  await phone.press('CONTINUAR');
  await phone.sees(thanks);
  await phone.press('Ir a tus llaves');
  await phone.sees('Pack de 11 llaves');
  await phone.sees('53 llaves');

  await phone.press('Conseguir');
  await phone.touch('Comprando llaves');
  await phone.page().getByRole('radio', { name: /^3\D/ }).click();
  await phone.answerNext({ path: report, isDone: true, delay: 3000 });
  const isReported = phone.page().waitForRequest(/store\/purchase/);
  await phone.press('CONTINUAR');
  await isReported;
  await phone.reload();
  await phone.sees(thanks);
  await phone.press('Ir a tus llaves');
  await phone.sees('56 llaves');
  await phone.sees('Pack de 3 llaves');
  expect(await phone.page().getByText('Pack de 3 llaves').count()).toBe(1);
  expect(sold).toEqual(['com.yorbel.10keys: 8.99', 'com.yorbel.3keys: 2.99']);
});

test('a donation is what the page shows, and is thanked for when the connection is back', async () => {
  await signIn(phone);
  const sold = watchShop();
  for (const button of ['Menú', 'Ayuda', 'Haz una donación a Yorbel']) await phone.press(button);
  await phone.sees('4,99 €');
  await phone.page().getByRole('slider').press('ArrowRight');
  await phone.sees('9,99 €');
  await phone.answerNext({ path: report, status: 0 });
  await phone.press('Apoyar Yorbel');
  await phone.sees('Estamos procesando tu compra');
  await phone.sees('Sin conexión');
  expect(sold).toEqual(['com.yorbel.donation.l: 9.99']);

  // Nobody touches anything: the application looks for the connection itself.
  await phone.sees('¡Gracias por ayudarnos con tu donación!', 10_000);
  await phone.leaves('Estamos procesando tu compra');
  await phone.leaves('Sin conexión');
  await phone.press('Ir a inicio');
  await phone.sees('Inicio');

  await phone.openLink('yorbel://yorbel/friend-ranking');
  await phone.sees('12 amigos');
  await phone.sees('203');
});

test('keys that the back-end refuses at first come a minute later', async () => {
  await phone.page().clock.install();
  await signIn(phone);
  watchShop();
  await phone.openRoute('KeyPacks');
  await phone.answerNext({ path: report, status: 500 });
  await phone.press('CONTINUAR');
  await phone.sees('Estamos procesando tu compra');
  // The page can be used meanwhile, its tabs too.
  await phone.press('Volver');
  await phone.touch('Chats');
  await phone.sees('Estamos procesando tu compra');
  await phone.page().clock.fastForward(60_000);
  await phone.sees(thanks);
  await phone.leaves('Estamos procesando tu compra');
});
