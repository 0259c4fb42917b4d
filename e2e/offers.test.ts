import type { ProductRequest, Wish } from '../app/core/records';
import { oneReload, type Phone, withBrowser } from './browser';
import { signIn } from './signIn';
import { ask, insistently, spoilCalls } from './trouble';

const phone = withBrowser();

/** Finds a wish in the neighbourhood and opens it. */
async function openWish(on: Phone, name: string) {
  await on.touch('Descubre');
  await on.touch('Deseos');
  const search = '¿Qué deseo cumplir?';
  await on.fill(search, name);
  await on.page().getByLabel(search).last().press('Enter');
  await on.touch(name);
}
const wishNamed = async (on: Phone, name: string) => {
  const { data } = await ask<{ data: Wish[] }>(on, `/api/wish/search?withMine=true&text=${name}`);
  return data[0] as Wish;
};

test('a wish gets an offer and both meet in the chat, also when each call goes wrong at first', async () => {
  const [wanted, given] = ['Gafas de lupa', 'Caja de herramientas'];
  const marcos = phone;
  const rosa = await phone.another();
  await Promise.all([signIn(rosa, 'rosa@yorbel.test'), signIn(marcos, 'marcos@yorbel.test')]);
  const { id } = await wishNamed(rosa, wanted);
  await Promise.all([rosa, marcos].map(spoilCalls));

  await openWish(marcos, wanted);
  await marcos.press('Ofrécele un regalo de los tuyos');
  await marcos.sees('Buen gesto, Marcos');
  await marcos.press('Regalo de tu lista');
  await marcos.touch(given);
  await marcos.press('Continuar');
  await marcos.sees('El mensaje es obligatorio.');
  await marcos.press('Ok');
  await marcos.fill('¿Algo que decirle a Rosa?', 'La lupa va dentro');
  await marcos.press('Continuar');
  await marcos.sees('Así se verá tu oferta');
  await insistently(marcos, 'Continuar', 'Retirar');
  await marcos.sees('La lupa va dentro');

  await openWish(rosa, wanted);
  await rosa.press('1 oferta');
  await rosa.sees('Oferta de Marcos');
  await rosa.press('Opciones');
  await rosa.sees('Por cierto, caduca en 7 días.');
  await rosa.press('Pedir');
  await rosa.fill('Explícale a Marcos por qué lo necesitas:', 'No acierto con la aguja');
  await insistently(rosa, 'Continuar', 'A punto de ser tuyo...');
  await rosa.page().getByRole('checkbox', { name: 'Mantener tu deseo publicado' }).click();
  await insistently(rosa, 'Continuar por el chat', 'Solicitado');
  await marcos.sees('No acierto con la aguja', oneReload);
  await insistently(marcos, 'Reservar', 'Regalo reservado');

  const offers = await ask<ProductRequest[]>(rosa, `/api/wish/${id}/offers`);
  expect(offers).toMatchObject([{ status: 'accepted', product: { name: given } }]);
  expect(await wishNamed(rosa, wanted)).toBeUndefined();
}, 120_000);

test('a member turns offers down, the last one because the wish has come true', async () => {
  const wish = 'Tambor para niños';
  await signIn(phone);
  await openWish(phone, wish);
  await phone.press('2 ofertas');
  await phone.touch('De: Omar');
  await phone.press('Opciones');
  await phone.press('Descartar');
  await phone.page().getByRole('checkbox', { name: 'No es lo que ando buscando...' }).click();
  await phone.answerNext({ method: 'DELETE', path: '/api/product-request/*', status: 500 });
  await insistently(phone, 'Continuar', 'Oferta de Vera');

  await phone.press('Opciones');
  await phone.press('Descartar');
  await phone.page().getByRole('checkbox', { name: 'Es que ya he cumplido mi deseo' }).click();
  await phone.answerNext({ method: 'DELETE', path: '/api/product-request/*', isDone: true });
  await phone.press('Continuar');
  await phone.sees('Tu deseo sigue publicado');
  await insistently(phone, 'Eliminar deseo', 'Inicio');
  expect(await wishNamed(phone, wish)).toBeUndefined();
});
