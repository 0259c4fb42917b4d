import { renderHook } from '@testing-library/react-native';
import { useNextPage } from './useNextPage';

test('a page is loaded once in a while, and an end reached too early is not forgotten', () => {
  jest.useFakeTimers();
  const load = jest.fn();
  const { result, unmount } = renderHook(() => useNextPage(load, 1000));
  const reach = () => result.current();
  reach();
  jest.advanceTimersByTime(400);
  reach();
  reach();
  expect(load).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(600);
  expect(load).toHaveBeenCalledTimes(2);
  reach();
  unmount();
  jest.advanceTimersByTime(2000);
  expect(load).toHaveBeenCalledTimes(2);
});
