import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { GlobalTypes } from '../../core/global';
import type { UserSummary } from '../../core/records';
import { Touchable } from '../basics/Touchable';
import { DialogLayer } from '../dialogs/DialogLayer';
import { FriendshipControl } from './FriendshipControl';
import { RequiredAddress } from './RequiredAddress';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['valid', true],
  ['default', false],
  [undefined, false],
])('a member whose address is %s may ask: %s', (status, may) => {
  const raised: string[] = [];
  const address = status && { status };
  const store = configureStore({
    middleware: (standard) => standard({ serializableCheck: false }),
    reducer: (state = { myProfile: { profile: { address } } }, { type }) => {
      raised.push(type);
      return state;
    },
  });
  const action = jest.fn();
  render(
    <Provider store={store}>
      <RequiredAddress action={action}>
        {(press) => <Touchable aria-label="Lo quiero" onPress={press} />}
      </RequiredAddress>
    </Provider>,
  );
  expect(raised).not.toContain(GlobalTypes.MODAL_REQUEST);
  fireEvent.press(screen.getByLabelText('Lo quiero'));
  expect(action).toHaveBeenCalledTimes(may ? 1 : 0);
  expect(raised.includes(GlobalTypes.MODAL_REQUEST)).toBe(!may);
});

test('the reason of a friend request stays until it is sent, and not for the next', async () => {
  const member = { id: 7, name: 'Ana', isFriend: false, friendshipStatus: null } as UserSummary;
  const onFollow = jest.fn().mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  render(
    <DialogLayer>
      <FriendshipControl member={member} onFollow={onFollow} />
    </DialogLayer>,
  );
  const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));
  const ask = () => fireEvent.press(screen.getByLabelText('Añadir a mis amigos: Ana'));
  const reason = () => screen.queryByLabelText('Dile por qué quieres ser su amigo')?.props.value;
  async function send() {
    fireEvent.press(screen.getByText('Enviar solicitud'));
    await settle();
    // The dialog fades out.
    await settle();
  }
  ask();
  await settle();
  fireEvent.changeText(screen.getByDisplayValue(''), 'Somos vecinas');
  await send();
  expect(onFollow).toHaveBeenLastCalledWith(member, 'Somos vecinas');
  expect(reason()).toBe('Somos vecinas');
  await send();
  expect(reason()).toBeUndefined();
  ask();
  await settle();
  expect(reason()).toBe('');
});
