import { type Action, combineReducers, configureStore, Tuple } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ElementType, Fragment, StrictMode, useState } from 'react';
import { DeviceEventEmitter, Text } from 'react-native';
import { Provider } from 'react-redux';
import { Modal } from '../../components/dialogs/Modal';
import { analytics } from '../../core/analytics/analytics';
import { ask } from '../../core/dialogs/ask';
import { filled, type InteractionPage } from '../../core/dialogs/dialog';
import global from '../../core/global';
import { navigate, reducer as navigator } from '../../core/navigator/navigator';
import { getCurrentRoute } from '../../core/route';
import system from '../../core/system';
import auth from '../../state/auth';
import { errorModals } from '../../state/dialogs/errors';
import notification, { failureOn } from '../../state/notification';
import { reducers } from '../../state/root';
import type { Screens } from '../Navigator';
import { useNavigation } from '../screen';
import { AppShell } from './AppShell';

jest.useFakeTimers();

function start(screens: Screens = {}, Around: ElementType = Fragment, ...before: Action[]) {
  const store = configureStore({
    reducer: combineReducers({ ...reducers, navigator }),
    middleware: () => new Tuple(),
  });
  [navigate('HomeIndex'), ...before].forEach(store.dispatch);
  render(
    <Around>
      <Provider store={store}>
        <AppShell screens={screens} />
      </Provider>
    </Around>,
  );
  const send = (...actions: Action[]) => {
    act(() => actions.forEach((action) => void store.dispatch(action)));
    act(() => jest.advanceTimersByTime(500));
  };
  const press = (text: string) => {
    fireEvent.press(screen.getByText(text));
    act(() => jest.advanceTimersByTime(500));
  };
  return {
    send,
    press,
    dialogs: () => store.getState().global,
    here: () => getCurrentRoute(store.getState().navigator),
  };
}

test('one dialog at a time, the most urgent first, once the start has ended', () => {
  const { send, press } = start();
  const closed = jest.fn();
  send(
    global.modalRequest({ title: 'Pregunta', hideClose: true }),
    global.info({ title: 'Aviso', callback: () => closed('info') }),
    global.error({ text: 'Fallo', callback: () => closed('error') }),
  );
  expect(screen.queryByText('Fallo')).toBeNull();
  send(system.rehydratated());
  screen.getByText('Ups...');
  expect(screen.queryByText('Aviso')).toBeNull();
  press('Cerrar');
  screen.getByText('Aviso');
  expect(closed.mock.calls).toEqual([['error']]);
  press('Cerrar');
  screen.getByText('Pregunta');
  expect(screen.queryByLabelText('Cerrar')).toBeNull();
});

test.each([
  ['SI', {}, ['action']],
  ['NO', {}, ['callback']],
  ['Vale', { okText: 'Vale', cancelText: 'Luego', secondary: true }, ['action']],
  ['Luego', { okText: 'Vale', cancelText: 'Luego', secondary: true }, ['cancel', 'callback']],
])('%s of a question', (answer, layout, expected) => {
  const { send, press, dialogs } = start();
  const done: string[] = [];
  const steps = (name: string) => () => void done.push(name);
  send(
    system.rehydratated(),
    global.modalRequest({
      ...layout,
      // The question is gone by then, so that its answer may ask the next one.
      action: [() => expect(dialogs().modalRequest).toBeNull(), steps('action')],
      cancel: steps('cancel'),
      callback: steps('callback'),
    }),
  );
  press(answer);
  expect(done).toEqual(expected);
  expect(dialogs().modalRequest).toBeNull();
});

test('who asks gets the answer, and none if the question was replaced or taken back', async () => {
  const { send, press } = start();
  const answers: [title: string, isSure: boolean][] = [];
  const question = (title: string) => {
    const raise = (action: Action) => send(action);
    ask(raise, { title }).then((isSure) => answers.push([title, isSure]));
  };
  send(system.rehydratated());
  question('¿Borrar?');
  press('SI');
  question('¿Bloquear?');
  question('¿Cancelar?');
  press('NO');
  question('¿Salir?');
  send(global.cleanModalRequest());
  await act(async () => {});
  expect(answers).toEqual([
    ['¿Borrar?', true],
    ['¿Cancelar?', false],
  ]);
});

const Content = ({ name, dismiss }: { name: string; dismiss: () => void }) => (
  <Text onPress={dismiss}>{`Para ${name}`}</Text>
);

test('a page is filled with what its caller names', async () => {
  const { send, press, dialogs } = start();
  const page = filled({ title: 'Página' }, async () => ({ default: Content }), { name: 'Ana' });
  send(system.rehydratated(), global.modalRequest(page));
  await act(async () => {});
  press('Para Ana');
  expect(dialogs().modalRequest).toBeNull();
});

test('a page ends itself only, not the dialog that has taken its place', () => {
  const { send, press, dialogs } = start();
  const next = { title: 'Siguiente' };
  const page = {
    isInteraction: true,
    title: 'Página',
    buttons: [
      {
        text: 'Seguir',
        onPress: (dismiss) => {
          send(global.modalRequest(next));
          dismiss();
        },
      },
    ],
  } satisfies InteractionPage;
  send(system.rehydratated(), global.modalRequest(page), global.error({ text: 'Fallo' }));
  // A message leaves what the member has typed on the page under it.
  screen.getByText('Página', { includeHiddenElements: true });
  press('Cerrar');
  press('Seguir');
  expect(dialogs().modalRequest).toBe(next);
  screen.getByText('Siguiente');
});

test('parked events are reported once', () => {
  const track = jest.spyOn(analytics, 'trackEvent');
  const { authLogin, authSignup } = analytics.events;
  const login = auth.pushAnalyticsEvent('authLogin');
  const { send } = start({}, StrictMode, auth.pushAnalyticsEvent('authSignup'), login);
  expect(track.mock.calls).toEqual([[authSignup], [authLogin]]);
  send(login);
  expect(track.mock.calls).toEqual([[authSignup], [authLogin], [authLogin]]);
});

function Gift() {
  const [isOpen, setOpen] = useState(true);
  return (
    <Modal visible={isOpen} dismiss={() => setOpen(false)} title="Regalo">
      <Place />
    </Modal>
  );
}
const Place = () => <Text>{useNavigation().routeName}</Text>;

test("a screen's dialog lies over everything, knows its screen and waits while that is covered", () => {
  const { send } = start({ Product: { Screen: Gift, fetch: async () => {} } });
  send(system.rehydratated(), navigate('Product', { product: { id: 1 } }));
  screen.getByText('Product');
  send(navigate('Ranking'));
  expect(screen.queryByText('Regalo')).toBeNull();
});

test('a dialog or a banner that can not be drawn leaves the rest alone', () => {
  const report = jest.spyOn(analytics.crashlytics, 'logCrash').mockReturnValue();
  jest.spyOn(console, 'error').mockReturnValue();
  const { send, press, dialogs } = start();
  // The back-end may send anything.
  const broken = { toString: () => 'broken' } as unknown as string;
  send(system.rehydratated(), global.info({ title: 'Aviso', text: broken }));
  screen.getByText('Ups...');
  press('Cerrar');
  expect(dialogs().info).toBeNull();
  screen.getByText('Inicio');

  send(notification.pushLocalNotification({ id: 1, text: broken, duration: 10000 }));
  expect(screen.queryByRole('alert')).toBeNull();
  screen.getByText('Inicio');
  expect(report).toHaveBeenCalledTimes(2);
});

test('a banner leaves after its time, but not under a finger', () => {
  const { send } = start();
  const onPress = jest.fn();
  const banner = { id: 1, text: '¿Quedamos hoy?', duration: 10000, onPress };
  send(system.rehydratated(), notification.pushLocalNotification(banner));
  const touch = (name: string, pageX: number) =>
    fireEvent(screen.getByRole('alert'), name, { nativeEvent: { pageX, pageY: 20 } });
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  touch('responderGrant', 10);
  wait(20000);
  touch('responderTerminate', 10);
  wait(9000);
  touch('responderGrant', 10);
  touch('responderRelease', 13);
  expect(onPress).toHaveBeenCalledTimes(1);
  wait(1000);
  expect(screen.queryByRole('alert')).toBeNull();

  send(notification.pushLocalNotification(banner));
  touch('responderGrant', 10);
  touch('responderRelease', 14);
  wait(1000);
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByRole('alert')).toBeNull();
});

test('a failure leads to its own screen, not to another of the kind, until it is open again', () => {
  const { send, here } = start();
  const failure = failureOn({ key: 'left', routeName: 'Group' }, errorModals.UNKNOWN);
  send(system.rehydratated(), navigate('Group', { groupId: 7 }), failure);
  const touch = { nativeEvent: { pageX: 10, pageY: 20 } };
  fireEvent(screen.getByRole('alert'), 'responderGrant', touch);
  fireEvent(screen.getByRole('alert'), 'responderRelease', touch);
  send();
  expect(here()).toMatchObject({ routeName: 'Group' });
  expect(here()?.params).toBeUndefined();

  send(navigate('HomeIndex'), failure);
  screen.getByRole('alert');
  send(navigate('Group'));
  expect(screen.queryByRole('alert')).toBeNull();
});

test.each([
  ['an error', global.error({ title: 'Abierto' }), 0],
  ['a page', global.modalRequest({ isInteraction: true, title: 'Abierto' }), 0],
  ['a question', global.modalRequest({ title: 'Abierto', hideClose: true }), 0],
  [
    'what has to be answered',
    global.modalRequest({ title: 'Abierto', hideClose: true, hideCancel: true }),
    1,
  ],
])('a message that is touched over %s', (_, dialog, left) => {
  const { send } = start();
  const message = notification.pushLocalNotification({ id: 1, text: 'Hola', duration: 10000 });
  send(system.rehydratated(), dialog, message);
  screen.getByText('Abierto');
  fireEvent(screen.getByRole('alert'), 'accessibilityAction');
  send();
  expect(screen.queryAllByText('Abierto')).toHaveLength(left);
});

test('the page of a message lies over what the end of a dialog leads to', () => {
  const { send, here } = start();
  const onPress = () => send(navigate('Ranking'));
  const message = { id: 1, text: 'Hola', duration: 10000, onPress };
  const callback = navigate('Levels');
  send(system.rehydratated(), global.info({ title: 'Abierto', callback }));
  send(notification.pushLocalNotification(message));
  fireEvent(screen.getByRole('alert'), 'accessibilityAction');
  send();
  expect(here()).toMatchObject({ routeName: 'Ranking' });
});

test('the tabs make room for the keyboard', () => {
  const { send } = start();
  send(system.rehydratated());
  const type = (name: string, height = 0) =>
    act(() => DeviceEventEmitter.emit(name, { endCoordinates: { height } }));
  type('keyboardDidShow', 250);
  expect(screen.queryByText('Inicio')).toBeNull();
  type('keyboardDidHide');
  screen.getByText('Inicio');
});
