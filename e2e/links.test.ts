import { withBrowser } from './browser';
import { signIn } from './signIn';

const phone = withBrowser();
const link = (path: string) => `yorbel://yorbel/${path}`;

/** The phone's services speak to the application by events of the page. */
const tell = (name: string, detail: unknown) =>
  phone.page().evaluate((event) => dispatchEvent(new CustomEvent(`yorbel:${event.name}`, event)), {
    name,
    detail,
  });

test('links and messages lead into the application, also from outside it', async () => {
  await signIn(phone);
  await tell('link', link('friend-ranking'));
  await phone.sees('Ranking de amigos');

  const notification = { title: 'Teo', body: '¿Sigue disponible?' };
  await tell('push', { notification, data: { action: { deepLink: link('points') } } });
  await phone.page().getByText('¿Sigue disponible?').click();
  await phone.sees('Tus llaves');
  await phone.leaves('¿Sigue disponible?');

  const { origin } = new URL(phone.page().url());
  await phone.page().goto(`${origin}?link=${link('friend-ranking')}`);
  await phone.sees('Ranking de amigos');
  await phone.press('Volver');
  await phone.sees('Inicio');
});
