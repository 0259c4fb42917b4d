import type { UnknownAction } from '@reduxjs/toolkit';
import { analytics } from '../../core/analytics/analytics';
import type { TimelineCard } from '../../core/records';
import home from '../../state/home';
import { cardActions, undoTime } from './cardActions';

const card = (id: number) => ({ id, name: `card-${id}` }) as TimelineCard;
const [one, two] = [card(1), card(2)] as const;

function withDeck() {
  const sent: UnknownAction[] = [];
  const actions = cardActions((action) => sent.push(action), jest.fn());
  const discarded = () => sent.filter(({ type }) => type === home.discard.type);
  return { actions, sent, discarded };
}
beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(analytics, 'trackEvent').mockReset();
});
afterEach(() => jest.useRealTimers());

test('a swiped card is given up after its time, and the deck loaded again', () => {
  const { actions, discarded } = withDeck();
  actions.swipe(one);
  jest.advanceTimersByTime(undoTime - 1);
  expect(discarded()).toEqual([]);
  jest.advanceTimersByTime(1);
  expect(discarded()).toEqual([home.discard(1, true)]);
  expect(jest.mocked(analytics.trackEvent).mock.calls.map(([{ action }]) => action)).toEqual([
    'Home - Card - Discard - Swipe',
    'Home - Card - Discard - card-1',
  ]);
});

test('undo brings back the last one; one that was swiped before it has gone at once', () => {
  const { actions, sent, discarded } = withDeck();
  actions.swipe(one);
  actions.swipe(two);
  expect(discarded()).toEqual([home.discard(1, false)]);
  actions.undo();
  expect(sent.at(-1)).toEqual(home.recoverDeletedCard());
  jest.advanceTimersByTime(undoTime);
  expect(discarded()).toHaveLength(1);
});

test('a double tap closes one card, and opens none that has moved up', () => {
  const { actions, sent, discarded } = withDeck();
  actions.close(one);
  actions.close(two);
  actions.open({ ...two, action: { label: 'Ver', deepLink: '/home' } });
  expect(sent).toEqual(discarded());
  expect(discarded()).toEqual([home.discard(1, true)]);
  jest.advanceTimersByTime(500);
  actions.close(two);
  expect(discarded()).toHaveLength(2);
});

test('leaving the screen gives the card up', () => {
  const { actions, discarded } = withDeck();
  actions.swipe(one);
  actions.settle();
  jest.advanceTimersByTime(undoTime);
  expect(discarded()).toEqual([home.discard(1, false)]);
});
