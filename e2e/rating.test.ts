import { type Phone, withBrowser } from './browser';
import { signIn } from './signIn';
import { ask } from './trouble';

const phone = withBrowser();
// Two members sign in, one after the other.
jest.setTimeout(120_000);

const comment = '¿Ha sido una buena experiencia? Tu valoración ayudará al resto de la comunidad.';
const message = '¿Te apetece enviarle un mensaje?';
const badge = (on: Phone, name: RegExp) => on.page().getByRole('checkbox', { name });

/** Gives stars and a comment. */
async function judge(on: Phone, stars: number, text: string) {
  await on.press('Valorar');
  await on.press('Continuar');
  await on.sees('Tienes que valorar al usuario para poder pasar al siguiente paso.');
  await on.press('Cerrar');
  await on
    .page()
    .getByRole('radio', { name: `${stars} estrellas` })
    .click();
  await on.fill(comment, text);
}

/** Makes the next call fail, and the button that sends it be pressed twice. */
async function sendTwice(on: Phone, path: string, button: string) {
  await phone.answerNext({ method: 'POST', path: `/api/product-request/*/${path}`, status: 500 });
  await on.press(button);
  await on.sees('Ups...');
  await on.press('Cerrar');
  return () => on.press(button);
}

test('both sides of an exchange rate each other, and the receiver thanks', async () => {
  const sara = phone;
  await signIn(sara, 'sara@yorbel.test');
  await judge(sara, 4, 'Muy puntual');
  await sara.press('Continuar');
  await sara.page().getByRole('radio', { name: 'Muy bien' }).click();
  await sara.press('Volver');
  expect(await sara.holds(comment)).toBe('Muy puntual');
  await sara.press('Continuar');
  await sara.press('Continuar');
  await sara.fill(message, '¡Mi hija está feliz!');
  await badge(sara, /Me encanta/).click();
  const thankAgain = await sendTwice(sara, 'thank', 'Dar las gracias');
  expect(await sara.holds(message)).toBe('¡Mi hija está feliz!');
  expect(await badge(sara, /Me encanta/).isChecked()).toBe(true);
  await thankAgain();
  await sara.sees('¡Deseo completado!');
  await sara.press('Ir al chat');
  await sara.sees('Mochila escolar');

  const ines = await phone.another();
  await signIn(ines, 'ines@yorbel.test');
  await judge(ines, 5, 'Un encanto');
  const rateAgain = await sendTwice(ines, 'rate', 'Continuar');
  expect(await ines.holds(comment)).toBe('Un encanto');
  await rateAgain();
  await ines.press('Ver valoración');
  for (const text of ['Sara te ha valorado', '“Muy puntual”', '“¡Mi hija está feliz!”']) {
    await ines.sees(text);
  }
  await ines.page().getByLabel('4 de 5 estrellas').waitFor();

  // A message about another exchange is touched while this one shows.
  const chats = await ask<{ id: number; statusGroup: string }[]>(ines, '/api/chat/list');
  const open = chats.find(({ statusGroup }) => statusGroup === 'active');
  await ines.openLink(`yorbel://yorbel/rate/${open?.id}`);
  await ines.page().getByText('todavía no te ha valorado.').waitFor();
  await ines.press('Ir a inicio');
  await ines.sees('Inicio');
});

test('who does not thank says why', async () => {
  await signIn(phone, 'sara@yorbel.test');
  await judge(phone, 2, '');
  await phone.press('Continuar');
  await phone.page().getByRole('radio', { name: 'A reparar' }).click();
  await phone.press('Continuar');
  await phone.press('No quiero agradecer');
  await phone.press('Enviar');
  await phone.sees('Nos interesa saber por qué no has dado las gracias.');
  await phone.press('Cerrar');
  const option = phone
    .page()
    .getByRole('radio', { name: 'La experiencia no ha sido satisfactoria' });
  await option.click();
  await phone.fill('¿Qué ha ido mal?', 'Le faltaba una correa');
  expect(await option.isChecked()).toBe(false);
  await option.click();
  const sent = phone.page().waitForRequest(/no-thank$/);
  await phone.press('Enviar');
  expect((await sent).postDataJSON()).toEqual({
    reason: 'La experiencia no ha sido satisfactoria',
  });
  await phone.sees('¡Deseo completado!');
});
