import type { UnknownAction } from '@reduxjs/toolkit';
import type { ChatMessage } from '../core/records';
import writing, { hasArrived, initialState, nothing, reducer } from './writing';

const chat = 7;
const hello = { key: 1, text: 'Hola' };
const after = (...actions: UnknownAction[]) => actions.reduce(reducer, initialState).chats[chat];
const sends = [writing.setTyped(chat, 'Hola'), writing.leave(chat, hello)];
const goesOn = [...sends, writing.setTyped(chat, '¿Qué tal?')];

test('the box is emptied once, when the message leaves it', () => {
  expect(after(...sends)).toEqual({ typed: '', outbox: [{ ...hello, hasFailed: false }] });
  expect(after(...goesOn, writing.arrive(chat, hello))).toEqual({
    typed: '¿Qué tal?',
    outbox: [],
  });
});

test('a message that fails comes back into the box, and is another one once it is changed', () => {
  const fails = [...sends, writing.fail(chat, hello)];
  expect(after(...fails)).toEqual({ typed: 'Hola', returned: hello, outbox: [] });
  expect(after(...fails, writing.setTyped(chat, 'Hola.'))).toEqual({ typed: 'Hola.', outbox: [] });
});

const [me, other] = [1, 2];
const said = (id: number, from: number, text: string): ChatMessage => ({
  id,
  from: { id: from },
  text,
  system: false,
  created_at: '01/01/2027 10:00',
});
test.each([
  ['is there', [said(9, me, 'Hola'), said(8, other, 'Hola')], 8, true],
  ['is only like an earlier one', [said(9, other, 'Hola'), said(8, me, 'Hola')], 8, false],
  ['is the first of its chat', [said(9, me, 'Hola')], undefined, true],
  ['is missing', [said(9, me, 'Adiós')], undefined, false],
  ['is the second of two, of which one is there', [said(9, me, 'Hola')], undefined, false, 2],
])('a message that %s', (_, messages, newest, isThere, nth = 1) => {
  expect(hasArrived(messages, { text: 'Hola', after: newest, nth }, me)).toBe(isThere);
});

test('one whose writer has signed out comes back to nobody', () => {
  expect(after(writing.fail(chat, hello))).toEqual(nothing);
});

test('one that fails while the next is being typed waits to be sent again', () => {
  const fails = [...goesOn, writing.fail(chat, hello)];
  const failed = { ...hello, hasFailed: true };
  expect(after(...fails)).toEqual({ typed: '¿Qué tal?', outbox: [failed] });
  expect(after(...fails, writing.leave(chat, failed))).toEqual({
    typed: '¿Qué tal?',
    outbox: [{ ...hello, hasFailed: false }],
  });
});
