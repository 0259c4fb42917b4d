import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { FlatList } from 'react-native';
import { PAGINATION } from '../../core/pagination';
import { SText } from '../basics/SText';
import { FlatListPaginated } from './FlatListPaginated';

const onFetch = jest.fn();
beforeEach(() => {
  jest.useFakeTimers();
  onFetch.mockClear();
});
afterEach(() => jest.useRealTimers());

type Props = ComponentProps<typeof FlatListPaginated<string>>;
const list = ({ pagination, ...props }: Partial<Omit<Props, 'ref'>>) => (
  <FlatListPaginated
    data={['Vecinos', 'Ciclistas']}
    keyExtractor={(name) => name}
    renderItem={({ item }) => <SText>{item}</SText>}
    pagination={{ ...PAGINATION({ status: 'IDLE', page: 2, total: 90 }), ...pagination }}
    onFetch={onFetch}
    ListEmptyComponent={<SText>No tienes grupos</SText>}
    ListSearchNoResultsComponent={<SText>Sin resultados</SText>}
    ListErrorComponent={<SText>Ha fallado</SText>}
    ListSkeletonItemComponent={<SText>…</SText>}
    {...props}
  />
);
const bar = () => screen.getByPlaceholderText('Buscar');
const reachEnd = () => fireEvent(screen.UNSAFE_getByType(FlatList), 'endReached');

test.each([
  ['IDLE', [[{ searchTerm: 'bici', page: 3 }]]],
  ['FETCHING_MORE', []],
  ['REFRESHING', []],
  ['EVERYTHING_LOADED', []],
  ['ERROR', []],
] as const)('at its end, a list that is %s asks for %j', (status, asked) => {
  render(list({ pagination: PAGINATION({ status, searchTerm: 'bici', page: 2 }) }));
  fireEvent.changeText(bar(), 'bicicl');
  reachEnd();
  expect(onFetch.mock.calls).toEqual(asked);
});

test('a search starts at the return key, and ends with the button that empties the bar', () => {
  render(list({}));
  fireEvent.changeText(bar(), 'huerto');
  expect(onFetch).not.toHaveBeenCalled();
  fireEvent(bar(), 'submitEditing');
  fireEvent.press(screen.getByLabelText('Limpiar búsqueda'));
  expect(onFetch.mock.calls).toEqual([[{ searchTerm: 'huerto' }], [{ searchTerm: undefined }]]);
});

test('a search while typing waits for the last letter', () => {
  render(list({ searchWhilstTextChanges: true }));
  for (const text of ['h', 'hu', 'hue']) {
    fireEvent.changeText(bar(), text);
    act(() => jest.advanceTimersByTime(900));
  }
  expect(onFetch).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(100));
  expect(onFetch.mock.calls).toEqual([[{ searchTerm: 'hue' }]]);
});

test.each([
  [{ status: 'IDLE' }, 'No tienes grupos', false],
  [{ status: 'IDLE', searchTerm: 'x' }, 'Sin resultados', true],
  [{ status: 'ERROR' }, 'Ha fallado', false],
  [{ status: 'FETCHING', searchTerm: 'x' }, '…', true],
] as const)('without rows, %j shows "%s"', (pagination, text, hasBar) => {
  render(list({ data: [], pagination: PAGINATION(pagination) }));
  expect(screen.getAllByText(text)).toBeTruthy();
  expect(screen.queryByPlaceholderText('Buscar') !== null).toBe(hasBar);
});
