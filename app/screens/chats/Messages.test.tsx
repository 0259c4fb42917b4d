import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import type { ChatMessage, ProductRequest } from '../../core/records';
import { Messages } from './Messages';

const [lucia, marcos] = [
  { id: 1, name: 'Lucía' },
  { id: 2, name: 'Marcos' },
];
const message = (id: number, from: { id: number }, text: string): ChatMessage => ({
  id,
  from,
  text,
  system: false,
  created_at: '01/01/2027 10:00',
});

const nothing = () => undefined;
const fixed = {
  ref: null,
  role: 'giver',
  me: lucia.id,
  onCopy: nothing,
  onRetry: nothing,
} as const;
function chat(...messages: ChatMessage[]) {
  const people = { starter: marcos, recipient: lucia };
  const request = { status: 'requested', product: {}, chat: { ...people, messages } };
  return <Messages {...fixed} request={request as unknown as ProductRequest} outbox={[]} />;
}

test('the time since a message goes on while nothing else changes', () => {
  jest.useFakeTimers({ now: new Date('2027-01-01T10:00:30') });
  render(chat(message(7, marcos, 'Estoy abajo')));
  screen.getByText('Ahora');
  act(() => jest.advanceTimersByTime(5 * 60_000));
  screen.getByText('Hace 5 minutos');
  jest.useRealTimers();
});

test('who listens to the phone hears what the other one writes, and not what was there', () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const first = message(7, marcos, '¿Sigue libre?');
  const answer = message(8, lucia, 'Sí');
  render(chat(first));
  screen.rerender(chat(answer, first));
  expect(say).not.toHaveBeenCalled();
  screen.rerender(chat(message(9, marcos, '¡Qué bien!'), answer, first));
  expect(say.mock.calls).toEqual([['Marcos: ¡Qué bien!', { queue: true }]]);
  screen.getByLabelText('Tú: Sí');
});
