import { oneReload, withBrowser } from './browser';
import { signIn } from './signIn';

const phone = withBrowser();
const paid = 'Se ha confirmado el pago correctamente';

/** Opens the chat about the bookcase that is reserved for Marcos. */
async function openChat() {
  await phone.touch('Chats');
  await phone.touch('deseos · 5');
  await phone.touch('Librería de pino restaurada');
}
async function openPayment() {
  await openChat();
  await phone.press('Realizar pago');
  await phone.sees('Mastercard / termina en 5100');
}
/** Looks at the chat, as soon as it shows what the back-end knows. */
async function seesPaid() {
  await openChat();
  await phone.page().getByText('(pagado)').waitFor({ timeout: oneReload });
  await phone.leaves('Realizar pago');
}

function countPayments() {
  let count = 0;
  phone.page().on('request', (request) => {
    if (request.url().endsWith('/payment/create')) count += 1;
  });
  return () => count;
}

test('a member pays a hand-over with a card, once, however the answers come', async () => {
  await signIn(phone, 'marcos@yorbel.test');
  await openPayment();
  const payments = countPayments();
  // Not the card chosen first is charged, but the one that is typed then.
  await phone.page().getByRole('radio', { name: 'Mastercard' }).click();
  await phone.fill('Número de tarjeta', '4000 0000 0000 0002 12 40 123');
  await phone.press('Pagar');
  await phone.sees('card_declined Tu tarjeta ha sido rechazada.');
  await phone.press('Cerrar');
  expect(payments()).toBe(1);

  // The card is charged, but neither the phone nor the back-end hears of it.
  await phone.fill('Número de tarjeta', '4000 0000 0000 0077 12 40 123');
  await phone.press('Pagar');
  await phone.sees('Timeout');
  await phone.press('Cerrar');
  await phone.fill('Número de tarjeta', '4242 4242 4242 4242 12 40 123');
  await phone.answerNext({ path: '/api/payment/*/sync', status: 500 });
  await phone.press('Pagar');
  await phone.sees(paid);
  expect(payments()).toBe(2);
  // The back-end hears of it at the next start.
  await phone.reload();
  await seesPaid();
});

test('who leaves too early is told that nothing was paid, and later that the card was charged', async () => {
  await signIn(phone, 'marcos@yorbel.test');
  await openPayment();
  await phone.fill('Número de tarjeta', '4242 4242 4242 4242 12 40 123');
  await phone.answerNext({ path: '/api/payment/create', delay: 1500 });
  await phone.press('Pagar');
  await phone.press('Volver');
  await phone.page().getByRole('alert').click();
  await phone.sees('Mastercard / termina en 5100');

  await phone.fill('Número de tarjeta', '4000 0000 0000 0077 12 40 123');
  await phone.press('Pagar');
  await phone.sees('Timeout');
  await phone.reload();
  await phone.sees(paid);
  await phone.press('Cerrar');
  await seesPaid();
});

test('a saved card is charged what the page shows, and only while it is saved', async () => {
  const chat = phone.page().waitForResponse(/\/api\/chat\/\d+\/request$/, { timeout: 20_000 });
  await signIn(phone, 'marcos@yorbel.test');
  await openPayment();
  const { id: subjectId } = await (await chat).json();
  const pay = phone.page().getByRole('button', { name: 'Pagar' });
  const card = phone.page().getByRole('radio', { name: 'Mastercard' });

  // As if its owner had changed the price meanwhile.
  await phone.openRoute('Payment', { subjectId, amount: 12 });
  await phone.sees('12€');
  const payments = countPayments();
  await card.click();
  await phone.press('Pagar');
  await phone.sees('No se ha podido procesar el pago solicitado');
  await phone.press('Cerrar');
  await phone.sees('18,50€');
  expect(payments()).toBe(0);
  await phone.press('Pagar');
  await phone.sees(paid);
  await phone.press('Continuar');
  await phone.leaves('Tus métodos de pago:');

  await phone.openRoute('Payment', { subjectId, amount: 18.5 });
  await card.click();
  expect(await pay.isEnabled()).toBe(true);
  await phone.press('Borrar 5100');
  await phone.sees('Aún no has utilizado ningún método de pago');
  expect(await pay.isDisabled()).toBe(true);
});

test('a member changes the notifications, and leaves the service', async () => {
  await signIn(phone, 'marcos@yorbel.test');
  await phone.press('Menú');
  await phone.press('Ayuda');
  await phone.press('Notificaciones');
  const tips = phone.page().getByLabel('Consejos para regalar: Email');
  await phone.answerNext({ path: '/api/user/notification-settings/*', status: 422 });
  await tips.click();
  await phone.sees('Ups...');
  await phone.press('Cerrar');
  expect(await tips.isChecked()).toBe(false);
  await tips.click();
  await phone.press('Volver');
  await phone.press('Notificaciones');
  await tips.waitFor();
  expect(await tips.isChecked()).toBe(true);
  await phone.press('Volver');

  await phone.press('Quiero darme de baja en Yorbel');
  await phone.answerNext({ path: '/api/user/delete', status: 422 });
  await phone.press('Darme de baja');
  await phone.sees('Ups...');
  await phone.press('Cerrar');
  await phone.answerNext({ path: '/api/user/delete', isDone: true });
  await phone.press('Darme de baja');
  await phone.sees('Continuar con email');
  await phone.reload();
  await phone.press('Ver más');
});
