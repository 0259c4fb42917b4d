const pause = 500; // A button takes no second press sooner.

/** Signs a sample member in, from the first page on. */
export async function signIn(page, email = 'lucia@yorbel.test') {
  const press = async (name) => {
    await page.getByRole('button', { name, exact: true }).last().click();
    await page.waitForTimeout(pause);
  };
  for (const name of ['Ver más', 'Ver un poco más', 'Ver todavía más']) await press(name);
  for (const name of ['Conoce Yorbel por dentro', 'Continuar con email']) await press(name);
  await page.getByRole('textbox', { name: 'Email' }).last().fill(email);
  await press('Confirmar');
  await page.getByRole('textbox', { name: 'Contraseña' }).last().fill('yorbel123');
  await press('Confirmar');
  await page.getByText('Inicio').last().waitFor();
}
