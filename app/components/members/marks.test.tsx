import { fireEvent, render, screen } from '@testing-library/react-native';
import { Avatar } from './Avatar';
import { filledWidth } from './Rating';
import { RatingEditable } from './RatingEditable';

test.each([
  [0, 0],
  [0.5, 5],
  [3.5, 35 + 6],
  [4.2, 42 + 8],
  [5, 50 + 8],
])('a mark of %d fills %d points of stars 10 wide and 2 apart', (mark, width) => {
  expect(filledWidth(mark, 10, 2)).toBeCloseTo(width);
});

test('each star gives its own mark, unless no mark is asked for', () => {
  const onValueChange = jest.fn();
  const stars = (disabled: boolean) => (
    <RatingEditable value={2} onValueChange={onValueChange} disabled={disabled} />
  );
  render(stars(false));
  expect(screen.getByRole('radio', { checked: true })).toBe(screen.getByLabelText('2 estrellas'));
  fireEvent.press(screen.getByLabelText('1 estrella'));
  fireEvent.press(screen.getByLabelText('5 estrellas'));
  screen.rerender(stars(true));
  fireEvent.press(screen.getByLabelText('3 estrellas'));
  expect(onValueChange.mock.calls).toEqual([[1], [5]]);
});

test.each([
  ['img', undefined],
  ['button', () => {}],
] as const)('a face and its level are each read once, as %s', (role, press) => {
  render(<Avatar label="Ana" rank={3} onPressImage={press} onPressBadge={press} />);
  for (const name of ['Ana', 'Karma 3'])
    expect(screen.getByLabelText(name)).toBe(screen.getByRole(role, { name }));
});
