import type { Phone } from './browser';

/** Goes from the start of the application to the page that follows an address. */
export async function giveAddress({ open, press, fill }: Phone, email: string) {
  await open();
  for (const button of ['Ver más', 'Ver un poco más', 'Ver todavía más']) await press(button);
  await press('Conoce Yorbel por dentro');
  await press('Continuar con email');
  await fill('Email', email);
  await press('Confirmar');
}

/** Opens the application and signs a sample member in. */
export async function signIn(phone: Phone, email = 'lucia@yorbel.test') {
  await giveAddress(phone, email);
  await phone.fill('Contraseña', 'yorbel123');
  await phone.press('Confirmar');
  await phone.sees('Inicio');
}
