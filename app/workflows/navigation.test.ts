import { analytics } from '../core/analytics/analytics';
import { navigate } from '../core/navigator/navigator';
import type { ProductRequest, UserProfile } from '../core/records';
import { getCurrentRoute, type NavigatorState } from '../core/route';
import { getMainAddress } from '../state/address';
import { foodCategory } from '../state/categories';
import chat from '../state/chat';
import invitationCode from '../state/invitationCode';
import myProfile from '../state/myProfile';
import navigation from '../state/navigation';
import profile from '../state/profile';
import searchProducts, { initialFilters } from '../state/searchProducts';
import searchWishes from '../state/searchWishes';
import { navigationWorkers } from './navigation';
import { type Phone, withWorkers } from './testing';

const { signIn, startPhone } = withWorkers(navigationWorkers);
const top = (phone: Phone) => getCurrentRoute(phone.state().navigator);

/** What lies on the open stack, each with the tab that shows: "MainTab/Home/HomeIndex Chat". */
function stack(phone: Phone) {
  const shown = ({ routes, index = 0 }: Partial<NavigatorState>): string => {
    const route = routes?.[index];
    return route ? `/${route.routeName}${shown(route)}` : '';
  };
  const { routes, index } = phone.state().navigator;
  return routes[index]?.routes?.map((route) => route.routeName + shown(route)).join(' ');
}
const home = 'MainTab/Home/HomeIndex';
const chatOverGift = `${home} Product Chat`;

async function openChatOverGift() {
  const lucia = await signIn('lucia@yorbel.test');
  lucia.dispatch(navigate('Product', { product: { id: 1 } }));
  lucia.dispatch(navigate('Chat', { chatId: 1 }));
  return lucia;
}

test.each([
  ['by name', navigation.navigate({ routeName: 'Ranking' }), `${chatOverGift} Ranking`],
  [
    'by an old name',
    navigation.screen({ target: 'MY_GROUPS' }),
    `${chatOverGift} GroupsIndex/MyGroups`,
  ],
  ['that may not be named from outside', navigation.screen({ target: 'Payment' }), chatOverGift],
  ['over home', navigation.resetAndNavigate({ target: 'Finder' }), `${home} Finder`],
  ['of the film', navigation.resetAndNavigate({ target: 'Video' }), `${home} Video`],
  ['two steps back', navigation.pop(2), home],
  ['of a wish', navigation.wish({ wish: { id: 5 } }), `${home} Wish`],
  ['of a new request', navigation.requestToChat({ chatId: 2, productId: 7 }), chatOverGift],
  ['of a new offer', navigation.offerToChat({ chatId: 2, wishId: 7 }), `${home} Wish Chat`],
  ['to find groups', navigation.searchGroups(), `${chatOverGift} GroupsIndex/GroupFinder`],
  [
    "of a group's feed",
    navigation.discoverGroup({ target: { groupId: 1, tab: 'other' } }),
    `${chatOverGift} DiscoverGroupTab/DiscoverGroupGifts`,
  ],
  ['of an invitation', navigation.invite(), chatOverGift],
  ['for new members', navigation.signup(), chatOverGift],
])('the page %s', async (_, intent, expected) => {
  const lucia = await openChatOverGift();
  await lucia.run(intent);
  expect(stack(lucia)).toBe(expected);
  expect(lucia.state().loading.show).toBe(false);
});

test('an offer from a wish leads back to its chat, which is loaded anew', async () => {
  const lucia = await openChatOverGift();
  await lucia.run(navigation.requestToChat({ chatId: 2, wishId: 3, productId: 7 }));
  expect(lucia.sent(chat.getMessages)).toMatchObject([{ chatId: 2 }]);
  expect(stack(lucia)).toBe(`${home} Product`);
});

test('a visitor is shown nothing that needs a member', async () => {
  const visitor = await startPhone();
  const before = visitor.state().navigator;
  await visitor.run(navigation.home());
  await visitor.run(navigation.screen({ target: 'Levels' }));
  await visitor.run(navigation.notificationToGroup({ target: { id: 1 } }));
  expect(visitor.state().navigator).toBe(before);
});

test.each([
  [null, 'WizardPublishProductFirst'],
  [{ onboarding: {} }, 'WizardPublishProductFirst'],
  [{ onboarding: { published_a_product: true } }, 'PublishProductIndex'],
  [{ anonymous: true }, 'PublishProductIndex'],
])('who is %j publishes on %s', async (member, routeName) => {
  const phone = await startPhone();
  if (member) phone.dispatch(myProfile.set(member as UserProfile));
  await phone.run(navigation.publishProduct(undefined, { preSelectedGroup: { id: 4 } }));
  expect(top(phone)).toMatchObject({ routeName, params: { preSelectedGroup: { id: 4 } } });
});

test('a new member goes from step to step, and then to the page that asked to sign in', async () => {
  const phone = await startPhone();
  const next = async (postWelcomeStep?: 0 | 1 | 2) => {
    phone.dispatch(myProfile.setMeta({ postWelcomeStep }));
    await phone.run(navigation.postWelcome());
    return top(phone)?.routeName;
  };
  expect(await next(0)).toBe('PostWelcome');
  expect(await next(1)).toBe('IntroduceInvitationCode');
  phone.dispatch(invitationCode.save('YORBEL'));
  expect(await next(1)).toBe('InitialPoint');
  phone.dispatch(profile.setRegisterRoutename('Ranking'));
  expect(await next(2)).toBe('Ranking');
  expect(await next()).toBe('HomeIndex');
});

test("the own profile opens in the place of another member's", async () => {
  const lucia = await signIn('lucia@yorbel.test');
  await lucia.run(navigation.profile({ target: { id: 7 } }));
  await lucia.run(navigation.myProducts({ target: 'expired' }));
  expect(top(lucia)?.params).toEqual({ initialTab: 'gifts', filter: 'expired' });
  await lucia.run(navigation.profile({ target: { id: 8 } }));
  expect(top(lucia)?.params).toEqual({ profile: { id: 8 } });
});

test('of two pending ratings the second is opened', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  const rate = (id: number) =>
    lucia.run(navigation.pendingRate({ chatId: id, request: { id } as ProductRequest }));
  await Promise.all([rate(1), rate(2)]);
  expect(top(lucia)).toMatchObject({ routeName: 'RateUser', params: { request: { id: 2 } } });
  expect(lucia.state().loading.show).toBe(false);
});

test('what waits for an address goes on once', async () => {
  const lucia = await openChatOverGift();
  const handler = jest.fn();
  lucia.dispatch(navigation.setNextAction({ handler }));
  await lucia.run(navigation.handleNextActionOrBack());
  expect(stack(lucia)).toBe(chatOverGift);
  await lucia.run(navigation.handleNextActionOrBack());
  expect(stack(lucia)).toBe(`${home} Product`);
  expect(handler).toHaveBeenCalledTimes(1);
});

test('a search starts from what the intent names', async () => {
  const track = jest.spyOn(analytics, 'trackEvent');
  const lucia = await signIn('lucia@yorbel.test');
  const target = { text: 'pan', category: foodCategory, withoutRadius: true, back: true };
  await lucia.run(navigation.search({ isWish: true, type: 'Discover', target }));
  expect(lucia.state().searchWishes.search).toMatchObject({
    text: 'pan',
    category: foodCategory,
    radius: 0,
    address: getMainAddress(lucia.state()),
  });
  expect(lucia.sent(searchWishes.get)).toHaveLength(1);
  expect(top(lucia)).toMatchObject({ routeName: 'DiscoverWishes', params: { back: true } });

  const chosen = [searchProducts.updateKeysLess(true), searchProducts.updateRadius(5)];
  chosen.forEach(lucia.dispatch);
  await lucia.run(navigation.search({ target: { text: 'pan', category: foodCategory } }));
  expect(lucia.state().searchProducts.search).toMatchObject({
    filters: { ...initialFilters, category: foodCategory },
    radius: 3000,
  });

  await lucia.run(navigation.discoverWishes({ category: 8 }));
  expect(top(lucia)?.params).toMatchObject({ category: 8 });
  expect(track.mock.calls).toEqual([[analytics.events.discover.wishes]]);
});
