import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Appearing } from './Appearing';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the second touch of a double tap falls neither on what comes up nor through what leaves', () => {
  const onPress = jest.fn();
  const page = (visible: boolean) => (
    <Appearing visible={visible}>
      <Text onPress={onPress}>Borrar</Text>
    </Appearing>
  );
  const touch = () => fireEvent.press(screen.getByText('Borrar'));
  render(page(true));
  touch();
  expect(onPress).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(300));
  touch();
  expect(onPress).toHaveBeenCalledTimes(1);
  screen.rerender(page(false));
  touch();
  expect(onPress).toHaveBeenCalledTimes(1);
});
