import type { UnknownAction } from '@reduxjs/toolkit';
import { analytics } from '../core/analytics/analytics';
import { deviceHelpers } from '../core/device';
import { keepEqual } from '../core/keepEqual';
import { log } from '../core/log';
import { back, navigate, pop, push, reset } from '../core/navigator/navigator';
import type { RouteName } from '../core/navigator/tree';
import { type Id, sameId } from '../core/records';
import { getCurrentRoute } from '../core/route';
import { links } from '../platform/links';
import { getMainAddress } from '../state/address';
import categories, { categoryAll } from '../state/categories';
import chat from '../state/chat';
import navigation from '../state/navigation';
import searchProducts from '../state/searchProducts';
import searchWishes from '../state/searchWishes';
import { onto, open, openCovered, openTarget, to, tracked, whole } from './shared/opening';
import { bind, overlaid, type Steps } from './shared/steps';
import { openWanted } from './system';

const { events } = analytics;

/** Nothing is left between the item and the home screen. */
const openOverHome =
  (routeName: 'Product' | 'Wish') =>
  ({ dispatch }: Steps, { action }: { action: object }) =>
    dispatch(reset(navigate('MainTab'), to(routeName, action) as ReturnType<typeof navigate>));

/** Two quick touches open one form; over another one, which keeps what was written, it is a new one. */
function openForm({ dispatch, getState }: Steps, routeName: RouteName, params?: object) {
  const shown = getCurrentRoute(getState().navigator);
  const isOpen = shown?.routeName === routeName && keepEqual(shown.params, params) === shown.params;
  if (!isOpen) dispatch(onto(routeName, params));
}
function publishProduct(steps: Steps, params?: object) {
  const { profile } = steps.getState().myProfile;
  const knowsHow = profile?.anonymous || profile?.onboarding?.published_a_product;
  openForm(steps, knowsHow ? 'PublishProductIndex' : 'WizardPublishProductFirst', params);
}

/** Names all params, because a profile that is open already keeps those it isn't told anew. */
const ownProfile = (initialTab?: 'gifts' | 'wishes', filter?: string) => ({
  profile: undefined,
  initialTab,
  filter,
});

/** Feeds that are open already are gone back to. Those of others stay below, as they are. */
function openFeed(
  { dispatch, getState }: Steps,
  routeName: 'DiscoverGroupGifts' | 'DiscoverGroupWishes',
  whose: { groupId?: Id; myFriends?: true; navTitle?: string },
) {
  const { groupId, myFriends } = getState().discover.group;
  const isOpen = whose.myFriends ? myFriends : sameId(groupId, whose.groupId);
  dispatch((isOpen ? navigate : push)(routeName, whose));
}

const openChat = ({ dispatch }: Steps, chatId: Id, under: UnknownAction) => {
  dispatch(navigate('MainTab'));
  dispatch(under);
  dispatch(navigate('Chat', { chatId }));
};

export const navigationWorkers = bind(navigation, {
  back: ({ dispatch }) => dispatch(back()),
  navigate: ({ dispatch }, { action: { routeName, params } }) => dispatch(to(routeName, params)),
  push: ({ dispatch }, { action: { routeName, params } }) => dispatch(onto(routeName, params)),
  pop: ({ dispatch }, { action: count }) => dispatch(pop(count)),
  screen: openTarget(),
  resetAndNavigate: openTarget('HomeIndex'),
  handleNextActionOrBack({ dispatch, getState }) {
    const { nextAction } = getState().navigation;
    if (!nextAction) return dispatch(back());
    const end = nextAction.handler();
    dispatch(navigation.setNextAction(null));
    return end;
  },

  // Gifts, wishes, requests and chats
  product: openOverHome('Product'),
  editProduct: openOverHome('Product'),
  wish: openOverHome('Wish'),
  notificationToProduct: open('Product', ({ target }) => ({ product: target })),
  notificationToWish: open('Wish', ({ target }) => ({ wish: target })),
  notificationToProductRequests: openCovered(
    'RequestList',
    ({ target }) => ({ product: target }),
    1000,
  ),
  notificationToWishOffers: openCovered('OffersList', ({ target }) => ({ wish: target }), 2500),
  notificationToRateResult: open('RateResult', ({ target }) => ({ request: target })),
  notificationToHandshake: ({ dispatch }, { action: { target } }) =>
    dispatch(push('Handshake', { handshake: target })),
  notificationToChat: open('Chat', ({ target }) => ({ chatId: target.id })),
  notificationToChatHavingProduct: open('Chat', ({ chat }) => ({ chatId: chat.id })),
  async requestToChat(steps, { action: { chatId, wishId, productId } }) {
    if (!wishId) {
      return openChat(steps, chatId, navigate('Product', { product: { id: productId } }));
    }
    steps.dispatch(chat.getMessages(chatId));
    await steps.delay(300);
    steps.dispatch(back());
  },
  offerToChat: (steps, { action: { chatId, wishId } }) =>
    openChat(steps, chatId, navigate('Wish', { wish: { id: wishId } })),
  pendingRate: (steps, { action: { chatId, request } }) =>
    overlaid(
      steps,
      async () => {
        steps.dispatch(navigate('Chat', { chatId }));
        await steps.delay(1000);
        steps.dispatch(navigate('RateUser', { request }));
      },
      1,
    ),
  requestPreview: open('RequestPreview', (action) => ({ action })),
  offerPreview: open('OfferPreview', whole),
  shippingRequest: tracked(events.shippingRequest, 'ShippingRequest', whole),
  shippingInfo: tracked(events.shippingInfo, 'ShippingInfo'),

  // Publishing
  publishProduct: (steps, { params }) => publishProduct(steps, params),
  publishWish: (steps, { params }) => openForm(steps, 'PublishWishIndex', params),
  firstPublishProduct(steps) {
    steps.dispatch(navigate('Home'));
    publishProduct(steps);
  },
  firstPublishWish({ dispatch }) {
    dispatch(navigate('Home'));
    dispatch(navigate('PublishWishIndex'));
  },
  editGift: ({ dispatch }, { action }) => dispatch(push('PublishProductIndex', action)),

  // Discovering and searching
  search({ dispatch, getState }, { action: { isWish, type, target } }) {
    const found = isWish ? searchWishes : searchProducts;
    // What was chosen earlier must not narrow this search.
    dispatch(found.updateMyFriends(false));
    dispatch(found.updateRadius(target.withoutRadius ? 0 : 3000));
    dispatch(categories.get());
    dispatch(found.updateText(target.text ?? ''));
    dispatch(found.updateCategory(target.category ?? categoryAll));
    if (target.myFriends) dispatch(searchProducts.updateMyFriends(true));
    dispatch(found.updateAddress(getMainAddress(getState())));
    if (type === 'Discover' || type === 'Search') dispatch(found.get());
    dispatch(navigate(isWish ? 'DiscoverWishes' : 'DiscoverProducts', { back: target.back }));
  },
  discoverProducts: tracked(events.discover.products, 'DiscoverProducts', ({ category }) => ({
    category,
  })),
  discoverWishes: tracked(events.discover.wishes, 'DiscoverWishes', ({ category }) => ({
    category,
  })),
  friendsGifts: tracked(events.friends.gifts, 'DiscoverProducts', () => ({ myFriends: true })),
  // The search for wishes can't be narrowed to friends, so theirs have a page of their own.
  friendsWishes(steps) {
    analytics.trackEvent(events.friends.wishes);
    openFeed(steps, 'DiscoverGroupWishes', { myFriends: true });
  },
  finderProducts: tracked(events.discover.finder.products, 'Finder'),
  finderWishes: tracked(events.discover.finder.wish, 'Finder', () => ({ wishes: true })),
  searchProducts: tracked(events.discover.search.products, 'Results'),
  // Reports have always counted both searches as one.
  searchWishes: tracked(events.discover.search.products, 'WishesResults'),

  // Members
  profile: open('Profile', ({ target }) => ({ ...ownProfile(), profile: target })),
  myProfile: tracked(events.myProfile, 'Profile', () => ownProfile()),
  myProfileEdit: tracked(events.myProfileEdit, 'MyProfile'),
  addressEdit: tracked(events.addressEdit, 'EditProfileAddress'),
  myProducts: tracked(events.myProducts, 'Profile', ({ target }) => ownProfile('gifts', target)),
  myWishes: tracked(events.myWishes, 'Profile', ({ target }) => ownProfile('wishes', target)),
  myFavorites: tracked(events.myFavorites, 'MyFavoritesProducts'),
  myFriends: tracked(events.myFriends, 'FriendsIndex', () => ({ areMine: true })),
  myPoints: tracked(events.myPoints.screen, 'MyPoints'),
  profileHandshakes: tracked(events.profileHandshakes, 'ProfileHandshakes', ({ id }) => ({ id })),
  profileRatings: tracked(events.profileHandshakes, 'ProfileRatings', ({ id }) => ({ id })),
  profileThanks: tracked(events.profileHandshakes, 'ProfileThanks', ({ id }) => ({ id })),
  profileReports: tracked(events.profileReports, 'ProfileReports', ({ id }) => ({ id })),
  myGroupshakes: tracked(events.myGroupshakes, 'ProfileHandshakes', () => ({ index: 1 })),
  notificationSetting: ({ dispatch }) => dispatch(push('SettingsNotifications')),

  // Groups
  myGroups: tracked(events.myGroups, 'GroupsIndex', ({ refresh }) => ({ refresh })),
  groups({ dispatch }) {
    analytics.trackEvent(events.myGroups);
    dispatch(push('GroupsIndex'));
  },
  searchGroups: tracked(events.searchGroups, 'GroupFinder'),
  discoverGroup(steps, { action: { target } }) {
    analytics.trackEvent(events.group.discover);
    const { tab, ...whose } = target;
    openFeed(steps, tab === 'wishes' ? 'DiscoverGroupWishes' : 'DiscoverGroupGifts', whose);
  },
  // On a page of its own: what another one was opened with, or is being written there, stays.
  seeGroup({ dispatch }, { action: { target } }) {
    analytics.trackEvent(events.group.see);
    dispatch(push('Group', { groupId: target.groupId }));
  },
  createGroup({ dispatch }, { previousRoute }) {
    analytics.trackEvent(events.group.create);
    dispatch(push('Group', { previousRoute }));
  },
  notificationToGroup({ dispatch, getState }, { action: { target } }) {
    if (!getState().auth.user) return;
    const groupId = target.groupId ?? target.id;
    const groupSlug = target.groupSlug ?? target.idSlug;
    dispatch(push('Group', { groupId, groupSlug }));
  },

  chats: tracked(events.chats.gifts, 'ProductsChats'),
  chatsV2: tracked(events.chats.gifts, 'ProductsChatsV2'),
  chatsWishes: tracked(events.chats.wishes, 'WishesChats'),
  chatsWishesV2: tracked(events.chats.wishes, 'WishesChatsV2'),

  // Home, menus and pages of the service
  async home(steps) {
    if (!steps.getState().auth.user) return;
    await overlaid(steps, async () => steps.dispatch(navigate('HomeIndex')), 1);
  },
  menuMore: tracked(events.menuMore, 'MenuMore'),
  karma: tracked(events.karma, 'Levels'),
  ranking: tracked(events.ranking, 'Ranking'),
  whatIsPoints: tracked(events.whatIsPoints, 'WhatIsPoints'),
  getPoints: open('GetPoints'),
  keypacks: open('KeyPacks'),
  donations: open('Donations'),
  promoGenerosity: tracked(events.generosity.promo.show, 'PromoGenerosity'),
  promotion: open('Promotion', ({ target }) => ({ id: target.id })),
  pioneerChecklist: open('PioneerChecklist'),
  url: open('Webview', ({ target }) => ({ url: target.url })),
  async externalLink(_, { action: { target } }) {
    if (!(await links.open(target.url))) log('Error opening the url', target.url);
  },
  store: deviceHelpers.goToStore,

  // Signing in and the first steps
  signup({ dispatch, getState }) {
    const { user } = getState().auth;
    // Nothing leads a member back from there.
    if (!user || user.anonymous) dispatch(navigate('Continue'));
  },
  signupEmail: tracked(events.signup.email, 'SignupEmail', whole),
  signupSocialConfirmation: tracked(events.signup.social, 'SignupSocialConfirmation', whole),
  loginEmail: tracked(events.login.email, 'LoginEmail', whole),
  recoverPassword: tracked(events.login.recoverPassword, 'RecoverPassword', whole),
  introduceEmail: open('IntroduceEmail'),
  verifyCode({ dispatch }, { action }) {
    analytics.trackEvent(events.signup.verifyCode);
    const isEdit = action?.source === 'editEmail' || action?.source === 'editPassword';
    dispatch(navigate(isEdit ? 'VerifyCode' : 'VerifyEmail', action));
  },
  signUpSuccess: ({ dispatch }, { action }) => dispatch(to('SignupSuccess', action?.params)),
  postWelcome(steps) {
    const { dispatch, getState } = steps;
    const { myProfile, invitationCode } = getState();
    const step = myProfile.meta.postWelcomeStep ?? 2;
    if (step === 0) dispatch(navigate('PostWelcome'));
    if (step === 1)
      dispatch(navigate(invitationCode.code ? 'InitialPoint' : 'IntroduceInvitationCode'));
    if (step === 2) openWanted(steps);
  },
});
