import { arrives, fails, leaves, nothing, type Writing } from './writing';

const hello = { key: 1, text: 'Hola' };
const isSending: Writing = leaves(hello)({ ...nothing, typed: 'Hola' });
const hasMore: Writing = { ...isSending, typed: '¿Qué tal?' };

test('the box is emptied once, when the message leaves it', () => {
  expect(isSending).toEqual({ typed: '', outbox: [{ ...hello, hasFailed: false }] });
  expect(arrives(hello)(hasMore)).toEqual({ typed: '¿Qué tal?', outbox: [] });
});

test('a message that fails comes back into the box', () => {
  expect(fails(hello)(isSending)).toEqual({ typed: 'Hola', outbox: [] });
});

test('one that fails while the next is being typed waits to be sent again', () => {
  const failed = fails(hello)(hasMore);
  expect(failed).toEqual({ typed: '¿Qué tal?', outbox: [{ ...hello, hasFailed: true }] });
  const again = leaves({ ...hello, hasFailed: true })(failed);
  expect(again).toEqual({ typed: '¿Qué tal?', outbox: [{ ...hello, hasFailed: false }] });
});
