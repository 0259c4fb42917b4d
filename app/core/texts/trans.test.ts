import { appSettings } from '../config';
import { trans } from './trans';

test.each([
  ['a plain text', trans('wish.deleteModal.title'), 'Borrar deseo'],
  ['a filled place', trans('private.wish.body', { name: '$& Ana' }), /@\$& Ana para/],
  ['the form for zero', trans('date.minutes', { count: 0 }), 'Ahora'],
  ['an empty form', trans('myActivity.gifts.requests', { count: 0 }), ''],
  [
    'no form for zero',
    trans('chat.modals.accept.text', { count: 0, user: 'A', product: 'B' }),
    /0/,
  ],
  ['the form for one', trans('date.days', { count: 1 }), 'Ayer'],
  ['the form for many', trans('date.minutes', { count: 7 }), 'Hace 7 minutos'],
  ['a text that only looks like a form', trans('profileReports.noResults.other'), 'Todo bien'],
  ['single braces', trans('validation.min', { min: 6 }), /{min}/],
  ['a setting', trans('error.auth.signup.text'), new RegExp(`${appSettings.emails.help}\\.$`)],
  ['an unknown key', trans('wish.unknown' as 'yes'), 'wish.unknown'],
  ['the key of a group', trans('wish.deleteModal' as 'yes'), 'wish.deleteModal'],
])('%s', (_, text, expected) => {
  expect(text).toEqual(expected instanceof RegExp ? expect.stringMatching(expected) : expected);
});

test('three keys give lists, and the compiler knows keys and what they need', () => {
  expect(trans('levels')[6]).toBe('Diamante');
  expect(trans('karma.respectModal.levels').map(({ color }) => color)).toContain('orange');
  // @ts-expect-error: no such key
  trans('wish.deleteModal.titel');
  // @ts-expect-error: the text names somebody
  trans('private.wish.body');
});
