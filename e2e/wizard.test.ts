import { withBrowser } from './browser';
import { signIn } from './signIn';

const phone = withBrowser();

test('the wizard leads through every step, and home', async () => {
  await signIn(phone, 'marcos@yorbel.test');
  await phone.openRoute('MenuDev');
  await phone.press('Setup Wizard');
  await phone.sees('En casa guardamos cosas que no usamos.');
  await phone.press('Siguiente');
  await phone.press('Continuar');
  await phone.press('Confirmar dirección');

  await phone.fill('Alias', '@');
  await phone.press('Confirmar');
  await phone.sees('Alias incompleto\nIntroduce un alias');
  await phone.press('Cerrar');
  await phone.fill('Alias', '@lucia');
  await phone.press('Confirmar');
  await phone.sees('El nombre de usuario ya existe.');
  await phone.press('Cerrar');
  await phone.fill('Alias', '@marcos-v');
  expect(await phone.holds('Alias')).toBe('@marcosv');
  await phone.press('Confirmar');

  await phone.sees('Así te verán otros usuarios');
  await phone.press('Confirmar');
  await phone.press('Lo haré más tarde');
  await phone.sees('Empezar es fácil');
  await phone.press('¡Entendido!');
  await phone.press('Empezar');
  await phone.press('Compartir con amigos');
  await phone.press('Siguiente');
  await phone.sees('Inicio');
  await phone.openRoute('MyProfile');
  await phone.sees('@marcosv');
});

test('the film plays and pauses, fills the screen, and can be left', async () => {
  const isFilm = (state: string) =>
    phone.page().waitForFunction(`document.querySelector('video')${state}`);
  await signIn(phone);
  await phone.openRoute('Prelanding');
  await phone.press('Reproducir');
  await isFilm('.currentTime > 0.2');
  await phone.press('Controles del vídeo');
  await phone.press('Pausar');
  await isFilm('.paused');

  await phone.press('Pantalla completa');
  await phone.leaves('Skip');
  await isFilm('.paused === false');
  await phone.page().keyboard.press('Escape');
  await phone.press('Skip');
  await phone.sees('Inicio');
  await isFilm(' === null');
});

test('the sample of the address page chooses a place', async () => {
  await signIn(phone);
  await phone.openRoute('MenuDev');
  await phone.press('Address Request');
  await phone.press('Cerrar');
  await phone.press('Cambiar localización');
  await phone.sees('Address Request');
});
