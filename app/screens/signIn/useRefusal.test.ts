/*
 * Checks that messagesOf joins the lists in key order, skips the plain string code and otherwise
 * falls back to a general text.
 */
import { messagesOf } from './useRefusal';

test.each([
  [
    { email: ['Ya existe', 'No es válido'], code: 'E12', name: ['Falta'] },
    'Ya existe\nNo es válido\nFalta',
  ],
  [{ message: 'Server Error' }, expect.stringMatching('error inesperado')],
])('what the back-end says in %j', (refusal, text) => {
  expect(messagesOf(refusal)).toEqual(text);
});
