import { type Phone, withBrowser } from './browser';
import { signIn } from './signIn';

const phone = withBrowser();
jest.setTimeout(60_000);

const gift = 'Caja de herramientas';
const box = 'Escribe tu mensaje...';

const touch = (on: Phone, text: string) =>
  on.page().getByText(text, { exact: true }).filter({ visible: true }).last().click();
const tick = (on: Phone, role: 'radio' | 'checkbox', name: string | RegExp) =>
  on.page().getByRole(role, { name }).click();
const write = async (on: Phone, text: string) => {
  await on.fill(box, text);
  await on.press('Enviar');
};
/** What the other one does shows with the next reload, after five seconds at most. */
const hears = (on: Phone, text: string) =>
  on.page().getByText(text, { exact: true }).last().waitFor({ timeout: 8000 });

test('a gift goes from one member to another', async () => {
  const t0 = Date.now();
  const lap = (name: string) => console.log(name, Date.now() - t0);
  const nadia = phone;
  const marcos = await phone.another();
  await Promise.all([signIn(nadia, 'nadia@yorbel.test'), signIn(marcos, 'marcos@yorbel.test')]);
  lap('in');
  await touch(nadia, 'Descubre');
  await touch(nadia, gift);
  await nadia.press('Pedir este regalo');
  await nadia.fill('Explícale a Marcos por qué lo necesitas:', 'Para montar una estantería');
  await nadia.press('Continuar');
  await nadia.sees('Así se verá tu solicitud');
  await nadia.press('Continuar');
  await nadia.sees('Para montar una estantería');
  lap('asked');

  await touch(marcos, 'Chats');
  await touch(marcos, gift);
  await marcos.sees('Solicitud de Nadia');
  await marcos.page().screenshot({ path: '/tmp/exch/a.png' });
  lap('end');
});
