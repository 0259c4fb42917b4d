/*
 * Draws the list with a hand-made `list` object instead of the paging hook, so each test sets the
 * state it needs and watches what reaches `load`. Timers are faked, which lets the pause after
 * typing be stepped through exactly.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { SText } from '../basics/SText';
import { FlatListPaginated } from './FlatListPaginated';

const load = jest.fn(async () => true);
beforeEach(() => {
  jest.useFakeTimers();
  load.mockClear();
});
afterEach(() => jest.useRealTimers());

/**
 * A list at rest with two rows; tests override single fields through `draw`.
 */
const idle = {
  rows: ['Vecinos', 'Ciclistas'],
  noMore: true,
  isLoading: false,
  isLoadingMore: false,
  hasFailed: false,
  isCurrent: () => true,
  load,
  loadMore() {},
  retry() {},
};
type Props = ComponentProps<typeof FlatListPaginated<string>>;
/**
 * `list` is merged over `idle`, while the other props replace the defaults set here.
 */
const draw = ({ list, ...props }: Partial<Omit<Props, 'ref' | 'list'>> & { list?: object } = {}) =>
  render(
    <FlatListPaginated
      list={{ ...idle, ...list }}
      searchPlaceholder="Buscar"
      keyExtractor={(name) => name}
      renderItem={({ item }) => <SText>{item}</SText>}
      ListEmptyComponent={<SText>No tienes grupos</SText>}
      ListSearchNoResultsComponent={<SText>Sin resultados</SText>}
      ListSkeletonItemComponent={<SText>…</SText>}
      {...props}
    />,
  );
const bar = () => screen.getByPlaceholderText('Buscar');

// Emptying the bar loads with `undefined`, not with an empty string.
test('a search starts at the return key, and ends with the button that empties the bar', () => {
  draw();
  fireEvent.changeText(bar(), 'huerto');
  expect(load).not.toHaveBeenCalled();
  fireEvent(bar(), 'submitEditing');
  fireEvent.press(screen.getByLabelText('Limpiar búsqueda'));
  expect(load.mock.calls).toEqual([['huerto'], [undefined]]);
});

// Each letter comes 900 ms after the one before and restarts the pause of 1000 ms, so only the
// last 100 ms set off a search, for `hue` alone.
test('a search while typing waits for the last letter', () => {
  draw({ searchWhilstTextChanges: true });
  for (const text of ['h', 'hu', 'hue']) {
    fireEvent.changeText(bar(), text);
    act(() => jest.advanceTimersByTime(900));
  }
  expect(load).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(100));
  expect(load.mock.calls).toEqual([['hue']]);
});

// A search term keeps the bar even without rows, so the search can be changed. The last case draws
// many placeholders, hence `getAllByText`.
test.each([
  [{}, 'No tienes grupos', false],
  [{ searchTerm: 'x' }, 'Sin resultados', true],
  [{ searchTerm: 'x', isLoading: true }, '…', true],
])('without rows, %j shows "%s"', (list, text, hasBar) => {
  draw({ list: { rows: [], ...list } });
  expect(screen.getAllByText(text)).toBeTruthy();
  expect(screen.queryByPlaceholderText('Buscar') !== null).toBe(hasBar);
});
