/*
 * Pins down the wording that replaces an empty list, against literal Spanish texts, for an
 * accepted member, someone only invited, and the friends' feeds.
 */
import { nothingIn } from './groupFeeds';

type Circle = Parameters<typeof nothingIn>[2];
const accepted: Circle = { myFriends: false, group: { status: 'accepted' } };
const invited: Circle = { myFriends: false, group: { status: 'invited' } };
const friends: Circle = { myFriends: true };
const title = 'Todavía no hay regalos en este grupo';
const button = 'Publicar un regalo';

test.each<['gifts' | 'wishes', string, Circle, object]>([
  ['gifts', 'active', accepted, { title, text: 'Sé tú el primero en empezar', button }],
  ['gifts', 'all', invited, { title }],
  [
    'gifts',
    'completed',
    accepted,
    { title: 'Todavía no hay regalos completados', text: 'Sé tú el primero en lograrlo', button },
  ],
  ['gifts', 'completed', friends, { title: 'Todavía no hay regalos de tus amigos' }],
  ['wishes', 'all', friends, { title: 'Todavía no hay deseos de tus amigos' }],
])('without %s, asked for %s', (type, filter, circle, texts) => {
  // toEqual passes over undefined keys, so a row that lists only a title also demands that text
  // and button are undefined.
  expect(nothingIn(type, filter, circle)).toEqual(texts);
});
