import { getCurrentRoute, type NavigatorState } from '../route';
import {
  back,
  initialState,
  jump,
  navigate,
  pop,
  push,
  reducer,
  replace,
  reset,
  setParams,
} from './navigator';
import { type RouteName, tree } from './tree';

const run = (...actions: { type: string }[]) => actions.reduce(reducer, initialState);

/** The entries of the open stack, and what the top one shows: `MainTab Chat`, `MainTab/Discover/…`. */
function outline({ index, routes }: NavigatorState): string {
  const names = routes.map(({ routeName, ...inner }, i) =>
    i === index && inner.routes ? `${routeName}/${outline(inner as NavigatorState)}` : routeName,
  );
  // Of tabs, which are all open, only the one that shows matters here.
  return isStack(routes) ? names.join(' ') : (names[index] as string);
}
const isStack = ([first]: NavigatorState['routes']) =>
  first && ['PreWelcome', 'MainTab', 'HomeIndex', 'PublishFake'].includes(first.routeName);

const home = navigate('HomeIndex');
const product = navigate('Product', { product: { id: 1 } });
const chat = navigate('Chat', { chatId: 1 });
const page = navigate('Webview', { url: '' });
const chats = navigate('WishesChats');
const atHome = 'Main/MainTab/Home/HomeIndex';

test.each([
  ['starts where new members do', [], 'Onboarding/PreWelcome'],
  ['finds a nested route of the other branch', [home], atHome],
  ['closes what lies above', [home, product, chat, home], atHome],
  ['adds to a covered stack', [home, product, navigate('MenuMore')], `${atHome} MenuMore`],
  ['resolves a name in the open branch', [page], 'Onboarding/PreWelcome Webview'],
  ['whichever that is', [home, page], 'Main/MainTab Webview'],
  ['forgets the branch it leaves', [home, chat, navigate('Continue'), home], atHome],
  ['ignores unknown names', [home, navigate('Nowhere' as RouteName)], atHome],
  ['opens a tab with its group', [home, chats], 'Main/MainTab ChatsTab/WishesChats'],
  ['prefers an open group', [navigate('DiscoverWishes')], 'Main/MainTab/Discover/DiscoverWishes'],
  [
    'finds a tab by a name that is also a screen',
    [navigate('FriendsIndex'), chat, navigate('Invite')],
    'Main/MainTab FriendsIndex/Invite',
  ],
  ['opens that screen when the group is closed', [home, navigate('Invite')], 'Main/MainTab Invite'],
  ['returns to an open route', [home, product, chat, product], 'Main/MainTab Product'],
  ['pushes a second entry', [product, push('MainTab')], `Main/MainTab Product ${atHome.slice(5)}`],
  [
    'pushes a tab with its group',
    [chats, push('WishesChats')],
    'Main/MainTab ChatsTab ChatsTab/WishesChats',
  ],
  ['pushes into the other branch', [push('MainTab')], atHome],
  [
    'replaces the top entry',
    [product, chat, replace('MainTab')],
    `Main/MainTab Product ${atHome.slice(5)}`,
  ],
  [
    'fills the stack anew',
    [chat, page, reset(navigate('MainTab'), product)],
    'Main/MainTab Product',
  ],
  ['fills the stack of the other branch', [reset(navigate('MainTab'), chat)], 'Main/MainTab Chat'],
  ['goes back on the innermost stack', [home, navigate('MenuIndex'), back()], atHome],
  ['goes back from a group as a whole', [home, chats, back()], atHome],
  ['goes back to the first tab', [home, navigate('WishesChatsV2'), back()], atHome],
  ['stays on the last screen', [home, back()], atHome],
  ['pops several, but not the last', [home, product, chat, pop(5)], atHome],
])('%s', (_, actions, expected) => {
  expect(outline(run(...actions))).toBe(expected);
});

test('a screen goes back once, however often it asks', () => {
  const state = run(home, product, chat, page);
  const { key } = getCurrentRoute(state) as { key: string };
  expect(outline([back(key), back(key)].reduce(reducer, state))).toBe('Main/MainTab Product Chat');
});

test.each([
  ['a screen', [home, product, chat, page], 'Main/MainTab Product Webview'],
  ['one of a nested stack', [home, navigate('MenuIndex'), chat], 'Main/MainTab Chat'],
])('%s that others cover leaves alone', (_, actions, expected) => {
  const state = run(...actions);
  const { key } = getCurrentRoute(run(...actions.slice(0, -1))) as { key: string };
  const left = [back(key), back(key)].reduce(reducer, state);
  expect(outline(left)).toBe(expected);
  expect(getCurrentRoute(left)).toBe(getCurrentRoute(state));
});

test('merges params into an open route', () => {
  const refresh = () => {};
  const state = run(product, chat, navigate('Product', { product: { id: 2 }, refresh }));
  const { key = '', params } = getCurrentRoute(state) ?? {};
  expect(params).toEqual({ product: { id: 2 }, refresh });
  const changed = getCurrentRoute(reducer(state, setParams(key, { product: { id: 3 } })));
  expect(changed?.params).toEqual({ product: { id: 3 }, refresh });
});

test('opens another entry each time the same action is sent', () => {
  const again = push('Chat', { chatId: 1 });
  const { index, routes } = run(home, again, again);
  const keys = routes[index]?.routes?.map(({ key }) => key);
  expect(new Set(keys).size).toBe(3);
});

test('shows a tab by its key', () => {
  const { key = '' } = getCurrentRoute(run(chats)) ?? {};
  expect(getCurrentRoute(run(chats, navigate('ProductsChats'), jump(key)))?.key).toBe(key);
});

test('keeps its state when an action changes nothing', () => {
  const state = run(home);
  for (const action of [back(), pop(), setParams('gone', {}), { type: 'OTHER' }]) {
    expect(reducer(state, action)).toBe(state);
  }
});

test('knows which params a route takes', () => {
  // @ts-expect-error: a chat is opened by its id
  navigate('Chat');
  // @ts-expect-error: the home screen takes nothing
  push('HomeIndex', { chatId: 1 });
  // @ts-expect-error: no such route
  navigate('Nowhere');
});

test('opens each route by its name', () => {
  const { Onboarding, Main } = tree.routes;
  for (const name of [Onboarding, Main].flatMap(({ routes }) => Object.keys(routes))) {
    expect(outline(run(navigate(name as 'Chat', { chatId: 1 })))).toContain(name);
  }
});
