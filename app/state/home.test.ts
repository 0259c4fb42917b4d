import type { UnknownAction } from '@reduxjs/toolkit';
import type { TimelineCard } from '../core/records';
import home, { initialState, reducer } from './home';

const cards = [1, 2, 3].map((id) => ({ id }) as TimelineCard);
const after = (...actions: UnknownAction[]) =>
  actions.reduce(reducer, { ...initialState, timeline: cards });
const idsAfter = (...actions: UnknownAction[]) => after(...actions).timeline.map(({ id }) => id);

test.each<[string, UnknownAction[], number[]]>([
  ['a discarded card leaves the deck', [home.deleteCard(2)], [1, 3]],
  ['and comes back to its place', [home.deleteCard(2), home.recoverDeletedCard()], [1, 2, 3]],
  [
    'once only, if the deck was loaded again meanwhile',
    [home.deleteCard(2), home.setTimeline(cards), home.recoverDeletedCard()],
    [1, 2, 3],
  ],
  ['an unknown card changes nothing', [home.deleteCard(7), home.recoverDeletedCard()], [1, 2, 3]],
  [
    'a next page is appended, without what stands there already',
    [home.setTimeline([{ id: 3 }, { id: 4 }] as TimelineCard[], true)],
    [1, 2, 3, 4],
  ],
])('%s', (_, actions, expected) => expect(idsAfter(...actions)).toEqual(expected));

test('the deck ends with an empty page, whatever was counted', () => {
  const last = [home.setTotal(4), home.setTimeline([cards[2] as TimelineCard], true)];
  expect(after(...last).total).toBe(4);
  expect(after(...last, home.setTimeline([], true)).total).toBe(3);
});

test('cards that are loaded again unchanged aren’t drawn again', () => {
  const [first, , third] = cards;
  const reloaded = [{ id: 4 }, { id: 1 }, { id: 2, read: true }, { id: 3 }] as TimelineCard[];
  const { timeline } = after(home.setTimeline(reloaded));
  expect(timeline).toEqual(reloaded);
  expect(timeline[1]).toBe(first);
  expect(timeline[3]).toBe(third);
});
