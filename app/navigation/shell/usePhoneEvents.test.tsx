/*
 * Mounts `usePhoneEvents` in an empty component and plays the phone's part, with push messages and
 * changes between foreground and background. `start` returns the listener for those changes, while
 * `look` and `followed` record what the hook does in response.
 */
import { configureStore, Tuple, type UnknownAction } from '@reduxjs/toolkit';
import { act, render } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { errand } from '../../platform/errands';
import { push } from '../../platform/push';
import navigation from '../../state/navigation';
import { reducers } from '../../state/root';
import { updater } from '../../workflows/updates';
import { usePhoneEvents } from './usePhoneEvents';

jest.mock('../../workflows/updates', () => ({ updater: jest.fn() }));
jest.useFakeTimers();

const look = jest.fn();
const followed: UnknownAction[] = [];

function Phone() {
  usePhoneEvents();
  return null;
}

/** Gives what tells the application that it comes or goes. */
async function start() {
  // Has to precede the render, as the hook calls `updater` while it mounts.
  jest.mocked(updater).mockReturnValue(look);
  const listen = jest.spyOn(AppState, 'addEventListener');
  const store = configureStore({
    reducer: reducers,
    // Takes the place of the toolkit's default middleware: it notes the links followed and passes
    // every action on.
    middleware: () =>
      new Tuple(() => (next: (action: unknown) => unknown) => (action: unknown) => {
        const sent = action as UnknownAction;
        if (sent.type === navigation.followLink.type) followed.push(sent);
        return next(action);
      }),
  });
  render(
    <Provider store={store}>
      <Phone />
    </Provider>,
  );
  // Gets past the 1500 ms that hold back the message of the start and the 2000 ms before the first
  // look for an update. That look is then cleared from the record.
  await act(() => jest.advanceTimersByTimeAsync(3000));
  look.mockClear();
  const [, change] = listen.mock.lastCall ?? [];
  return change as (now: string) => void;
}

test('a message that an iPhone tells of twice is followed once', async () => {
  const message = { messageId: '1', data: { action: { deepLink: 'yorbel://yorbel/chat/9' } } };
  jest.spyOn(push, 'initial').mockResolvedValue(message);
  // Tells of the message during mounting, so it is followed at once; the same `messageId` from
  // `initial` is dropped 1500 ms later.
  jest.spyOn(push, 'onOpened').mockImplementation((listener) => {
    listener(message);
    return () => {};
  });
  await start();
  expect(followed).toMatchObject([{ url: 'yorbel://yorbel/chat/9' }]);
});

test('who is at the camera has not left the application', async () => {
  const change = await start();
  const leave = async (seconds: number) => {
    change('background');
    jest.advanceTimersByTime(seconds * 1000);
    change('active');
  };
  await leave(600);
  let takePhoto = () => {};
  const camera = errand(() => new Promise<void>((done) => (takePhoto = done)))();
  await leave(600);
  takePhoto();
  await camera;
  // The first absence lasts 600 seconds and is reported as such. The second falls within the
  // errand, so no time of leaving is noted and the look gets undefined.
  expect(look.mock.calls).toEqual([[600], [undefined]]);
});
