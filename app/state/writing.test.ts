import type { UnknownAction } from '@reduxjs/toolkit';
import writing, { initialState, nothing, reducer } from './writing';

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

test('a message that fails comes back into the box', () => {
  expect(after(...sends, writing.fail(chat, hello))).toEqual({ typed: 'Hola', outbox: [] });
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
