import { combineReducers, configureStore, type Middleware, Tuple } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { FunctionComponent } from 'react';
import { Text } from 'react-native';
import { Provider, useDispatch, useSelector } from 'react-redux';
import { analytics } from '../core/analytics/analytics';
import { back, navigate, reducer as navigator, push } from '../core/navigator/navigator';
import type { Id } from '../core/records';
import { getCurrentRoute } from '../core/route';
import system from '../core/system';
import discover from '../state/discover';
import groups from '../state/groups';
import loading from '../state/loading';
import myProducts from '../state/myProducts';
import { type RootState, reducers } from '../state/root';
import { Navigator, type Screens } from './Navigator';
import {
  type ScreenProps,
  useFocus,
  useHeader,
  useNavigation,
  useSetup,
  useTabScroll,
} from './screen';

jest.useFakeTimers();

let log: string[] = [];
const take = () => log.splice(0);

/** Says when it is drawn and when it comes into focus. */
function Witness() {
  const { routeName } = useNavigation();
  const opacity = useSelector((state: RootState) => state.loading.opacity);
  useFocus(() => void log.push(`focus ${routeName}`));
  log.push(`draw ${routeName} ${opacity}`);
  return <Text>{`page ${routeName}`}</Text>;
}
function Rows() {
  const count = useSelector((state: RootState) => state.myProducts.productsCount);
  useSetup(myProducts.getGive(), (state) => state.myProducts.isFetching);
  return <Text>{`${count} rows`}</Text>;
}
const Named = ({ params: { profile } }: ScreenProps<'Profile'>) =>
  profile ? <Name id={profile.id} /> : null;
function Name({ id }: { id?: Id }) {
  useHeader({ title: `Perfil ${id}` });
  return null;
}
let fault: Error | undefined;
function Fragile() {
  if (fault) throw fault;
  return <Text>Un regalo</Text>;
}
/** Loads how many gifts there are; fewer than none can't be drawn. */
function Counted() {
  const dispatch = useDispatch();
  const count = useSelector((state: RootState) => state.myProducts.productsCount);
  useFocus(() => void dispatch(myProducts.setProductsCount(3)));
  if (count < 0) throw new Error('No count');
  return <Text>{`${count} gifts`}</Text>;
}
function Feed() {
  const scroll = useTabScroll();
  return <Text onPress={() => scroll(1)}>scroll</Text>;
}
const ready = <Props,>(Screen: FunctionComponent<Props>) => ({ Screen, fetch: async () => {} });

function open(screens: Screens, ...actions: { type: string }[]) {
  const recorder: Middleware = () => (next) => (action) => {
    const { type } = action as { type: string };
    if (!type.startsWith('NAVIGATOR_')) log.push(type);
    return next(action);
  };
  const store = configureStore({
    reducer: combineReducers({ ...reducers, navigator }),
    middleware: () => new Tuple(recorder),
  });
  actions.forEach(store.dispatch);
  render(
    <Provider store={store}>
      <Navigator screens={screens} />
    </Provider>,
  );
  return {
    send: (action: { type: string }) => act(() => void store.dispatch(action)),
    showing: () => getCurrentRoute(store.getState().navigator)?.routeName,
  };
}
beforeEach(() => {
  log = [];
});

test('a covered screen stands still, and is drawn once on return', () => {
  const { send } = open(
    { Product: ready(Witness), Chat: ready(Witness) },
    navigate('Product', { product: { id: 1 } }),
  );
  take();
  send(navigate('Chat', { chatId: 1 }));
  const terms = system.navigationHook.type;
  // As it opens and as it comes into focus.
  expect(take()).toEqual(['draw Chat 0.8', terms, terms, 'focus Chat']);
  send(loading.show(0.1));
  send(loading.show(0.2));
  expect(take()).toEqual([loading.show.type, 'draw Chat 0.1', loading.show.type, 'draw Chat 0.2']);
  send(back());
  expect(take()).toEqual(['draw Product 0.2', terms, 'focus Product']);
});

test('a list keeps its rows while it reloads', () => {
  const { send } = open({ MyProducts: ready(Rows) }, navigate('MyProducts'));
  const opened = take().filter((type) => type === myProducts.getGive.type);
  expect(opened).toHaveLength(2);
  send(myProducts.setFetching(false));
  screen.getByText('0 rows');
  send(myProducts.setFetching(true));
  send(myProducts.setProductsCount(3));
  screen.getByText('0 rows');
  send(myProducts.setFetching(false));
  screen.getByText('3 rows');
});

test('the lists beside the home screen are there before they are seen', () => {
  const tabs = ready(Witness);
  const { send } = open(
    { DiscoverProducts: tabs, DiscoverWishes: tabs, ProductsChatsV2: tabs, WishesChatsV2: tabs },
    navigate('HomeIndex'),
  );
  const drawn = () => take().filter((line) => /^(draw|focus)/.test(line));
  expect(drawn()).toEqual([
    'draw DiscoverProducts 0.8',
    'draw DiscoverWishes 0.8',
    'draw ProductsChatsV2 0.8',
  ]);
  send(navigate('WishesChatsV2'));
  expect(drawn()).toEqual(['draw WishesChatsV2 0.8', 'focus WishesChatsV2']);
});

test('a screen that can not be drawn leaves the others alone, and can be tried again', () => {
  const report = jest.spyOn(analytics.crashlytics, 'logCrash').mockReturnValue();
  jest.spyOn(console, 'error').mockReturnValue();
  const press = (text: string) => {
    act(() => jest.advanceTimersByTime(500));
    fireEvent.press(screen.getByText(text));
  };
  fault = new Error('No gift');
  const { send } = open({ Product: ready(Fragile), Wish: ready(Fragile) }, navigate('HomeIndex'));
  send(navigate('Product', { product: { id: 1 } }));
  expect(report.mock.calls).toEqual([[fault]]);
  fault = undefined;
  press('Reintentar');
  screen.getByText('Un regalo');

  fault = new Error('No wish');
  send(navigate('Wish', { wish: { id: 1 } }));
  press('Volver');
  act(() => jest.advanceTimersByTime(500));
  expect(screen.queryByText('Ups...')).toBeNull();
  screen.getByText('Un regalo');
});

test('a screen that is tried again loads what could not be drawn', async () => {
  jest.spyOn(analytics.crashlytics, 'logCrash').mockReturnValue();
  jest.spyOn(console, 'error').mockReturnValue();
  open({ MyPoints: ready(Counted) }, myProducts.setProductsCount(-1), navigate('MyPoints'));
  act(() => jest.advanceTimersByTime(500));
  fireEvent.press(screen.getByText('Reintentar'));
  await screen.findByText('3 gifts');
});

test('a header has the title of its route, and what the screen lays over it', () => {
  const { send, showing } = open({ Profile: ready(Named) }, navigate('HomeIndex'));
  send(navigate('Webview', { url: '', title: '' }));
  screen.getByText('Página externa');
  send(push('Profile', { profile: { id: 7 } }));
  screen.getByText('Perfil 7');
  send(navigate('Profile', { profile: undefined }));
  screen.getByText('Tu perfil');
  act(() => jest.advanceTimersByTime(500)); // while it slides in, nothing can be pressed
  const button = screen.getAllByLabelText('Volver').at(-1);
  if (!button) throw new Error('no way back');
  fireEvent.press(button);
  fireEvent.press(button);
  expect(showing()).toBe('Webview');
});

test('a group shows its picture until a list below is scrolled', () => {
  const { send } = open(
    { DiscoverGroupGifts: ready(Feed) },
    navigate('DiscoverGroupGifts', { groupId: 3 }),
    discover.setGroupParams(3),
  );
  screen.getByLabelText('Cargando...');
  const text = 'x'.repeat(2000);
  send(discover.setGroupData({ id: 3, name: 'Vecinos', description: text, status: 'added' }));
  screen.getByText('Vecinos');
  fireEvent.press(screen.getByText('VER MÁS'));
  screen.getByText('VER MENOS');
  take();
  fireEvent.press(screen.getByText('Unirte'));
  expect(take()).toContain(groups.join.type);
  fireEvent.press(screen.getByText('scroll'));
  expect(screen.queryByText('VER MENOS')).toBeNull();

  send(discover.setGroupParams(undefined, true));
  screen.getByText('Tus amigos');
});
