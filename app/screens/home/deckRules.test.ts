import type { TimelineCard } from '../../core/records';
import { initialState } from '../../state/home';
import { canLoadMore, rowsOf } from './deckRules';

const card = (id: number, read = false) => ({ id, read }) as TimelineCard;
const [one, two, three] = [card(1), card(2), card(3, true)] as const;

/** The deck as it shows: -2 is a card on its way out, 2| the last one above the border. */
const draw = (deck: Partial<typeof initialState>, closed: number[] = []) =>
  rowsOf({ ...initialState, ...deck }, closed)
    .map((row) => `${row.isGone ? '-' : ''}${row.card.id}${row.isLastNew ? '|' : ''}`)
    .join(' ');

test.each([
  [{ timeline: [one, two, three] }, [], '1 2| 3'],
  [{ timeline: [one, two] }, [], '1 2'],
  [{ timeline: [one, three], deletedCard: { ...two, index: 1 } }, [], '1| -2 3'],
  [{ timeline: [one, two, three] }, [2], '1| -2 3'],
])('%j without %j', (deck, closed, expected) => expect(draw(deck, closed)).toBe(expected));

test.each([
  [{ total: 3 }, true],
  [{ total: 2 }, false],
  [{ total: 3, isFetching: true }, false],
  [{ total: 3, isFetchingMore: true }, false],
])('with two cards and %j there is more to load: %s', (deck, expected) => {
  expect(canLoadMore({ ...initialState, timeline: [one, two], ...deck })).toBe(expected);
});
