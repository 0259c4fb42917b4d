/*
 * Checks what the help menu offers to members and to guests, and where two of its website entries
 * lead.
 */
import type { UserProfile } from '../../core/records';
import { moreMenu } from './menuSections';

/**
 * Without the anonymous flag this user counts as a member.
 */
const lucia = { name: 'Lucía', email: 'lucia@yorbel.test' } as UserProfile;
const titles = (me: UserProfile | null) =>
  moreMenu(me).map(({ title, data }) => `${title}: ${data.length}`);

test('guests find neither keys nor settings nor an account to close', () => {
  const all = [
    'Tu Yorbel: 4',
    'Ajustes: 1',
    'Sobre Yorbel: 4',
    'Ayuda: 6',
    'Darse de baja: 1',
    'Acerca de: 1',
    'Salir: 1',
  ];
  expect(titles(lucia)).toEqual(all);
  // Places 1 and 4 are the settings and the closing of the account, which vanish whole. The first
  // section stays for a guest with no entries, hence the 0 and the slice.
  const open = all.filter((_, place) => place !== 1 && place !== 4);
  expect(titles({ ...lucia, anonymous: true })).toEqual(['Tu Yorbel: 0', ...open.slice(1)]);
});

test.each([
  ['Política de privacidad', '/politica-de-privacidad?fromApp=true'],
  ['Contacta con nosotros', '/contacto?fromApp=true&name=Luc%C3%ADa&email=lucia@yorbel.test'],
])('%s opens its page of the website under its own name', (title, address) => {
  const entries = moreMenu(lucia).flatMap(({ data }) => data);
  // The command only returns its action, so it can be examined without a store.
  const opened = entries.find((entry) => entry.title === title)?.command?.();
  expect(opened).toMatchObject({
    routeName: 'Webview',
    params: { title, url: expect.stringContaining(address) },
  });
});
