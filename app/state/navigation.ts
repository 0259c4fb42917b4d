import { defineSlice } from '../core/kit/slice';
import type { Ref, RouteParams } from '../core/navigator/params';
import type { RouteName } from '../core/navigator/tree';
import type { Handshake, Id, ProductRequest } from '../core/records';
import type { Category } from './categories';

/** An intent may carry a tag of its sender's; only `search` reads it. */
interface Tagged {
  type?: string;
}
interface To<Target> extends Tagged {
  target: Target;
}
/** A route with what it opens with. */
export type Opening = {
  [Name in RouteName]: undefined extends RouteParams[Name]
    ? { routeName: Name; params?: RouteParams[Name] }
    : { routeName: Name; params: RouteParams[Name] };
}[RouteName];
interface Search
  extends To<{
    category?: Category;
    text?: string;
    myFriends?: boolean;
    withoutRadius?: boolean;
    back?: boolean;
  }> {
  isWish?: boolean;
}

const initialState = {
  /** What runs in place of the next step back. */
  nextAction: null as { handler: () => unknown } | null,
  /** A link that waits for a signed-in member, and for the end of the first steps. */
  parkedLink: null as string | null,
};

/**
 * Where links and the back-end's cards lead, and the steps that are reported or do more than open a
 * route. What only opens one does it directly: screens with `useNavigation()`, all that lies below
 * them with the actions of `core/navigator`.
 */
const slice = defineSlice('NAVIGATION_', initialState, ({ put, command }) => {
  const open = command((action?: Tagged) => ({ action }));
  const openWith = <Intent extends object>() => command((action: Intent) => ({ action }));
  /** The intent is what the route opens with. */
  const openRoute = <Name extends RouteName>() =>
    command((action: RouteParams[Name]) => ({ action }));
  const publish = <Name extends RouteName>() =>
    command((action?: Tagged, params?: RouteParams[Name]) => ({ action, params }));

  return {
    screen: openWith<To<string> & { params?: object }>(),
    resetAndNavigate: openWith<To<string> & { params?: object }>(),
    setNextAction: put('nextAction'),
    handleNextActionOrBack: command(),

    product: openRoute<'Product'>(),
    wish: openRoute<'Wish'>(),
    notificationToProduct: openWith<To<Ref>>(),
    notificationToWish: openWith<To<Ref>>(),
    notificationToProductRequests: openWith<To<Ref>>(),
    notificationToWishOffers: openWith<To<Ref>>(),
    notificationToRateResult: openWith<To<Ref>>(),
    notificationToChat: openWith<To<{ id: Id }>>(),
    requestToChat: openWith<{ chatId: Id; wishId?: Id; productId?: Id }>(),
    offerToChat: openWith<{ chatId: Id; wishId: Id }>(),
    pendingRate: openWith<{ chatId: Id; request: ProductRequest }>(),

    publishProduct: publish<'PublishProductIndex'>(),
    publishWish: publish<'PublishWishIndex'>(),

    search: openWith<Search>(),
    discoverProducts: command((action?: Tagged & { category?: Id }) => ({ action })),
    discoverWishes: command((action?: Tagged & { category?: Id }) => ({ action })),
    friendsWishes: open,
    finderProducts: open,
    finderWishes: open,
    searchProducts: open,
    searchWishes: open,

    profile: openWith<To<{ id?: Id; username?: string }>>(),
    myProfile: open,
    myProfileEdit: open,
    addressEdit: open,
    myProducts: command((action?: Partial<To<string>>) => ({ action })),
    myWishes: command((action?: Partial<To<string>>) => ({ action })),
    myFavorites: command(),
    myFriends: open,
    myPoints: open,
    profileReports: command((action?: { id: Id }) => ({ action })),
    notificationSetting: open,

    myGroups: command((action?: Tagged & { refresh?: boolean }) => ({ action })),
    searchGroups: open,
    discoverGroup: openWith<To<{ groupId: Id; navTitle?: string; tab?: string }>>(),
    seeGroup: openWith<To<{ groupId: Id }>>(),
    notificationToGroup: openWith<To<Ref & { groupId?: Id; groupSlug?: string }>>(),

    chats: open,
    chatsV2: open,
    chatsWishes: open,
    chatsWishesV2: open,

    home: open,
    menuMore: command(),
    karma: open,
    ranking: open,
    whatIsPoints: open,
    getPoints: open,
    keypacks: open,
    donations: open,
    promoGenerosity: open,
    promotion: openWith<To<{ id: Id }>>(),
    externalLink: openWith<To<{ url: string }>>(),
    /** Goes where a link leads, as if it had come from outside. */
    followLink: command((url?: string | null) => ({ url })),
    parkLink: put('parkedLink', 'url'),
    followParkedLink: command(),
    store: open,

    signup: open,
    signupEmail: openRoute<'SignupEmail'>(),
    signupSocialConfirmation: openRoute<'SignupSocialConfirmation'>(),
    loginEmail: openRoute<'LoginEmail'>(),
    recoverPassword: openRoute<'RecoverPassword'>(),
    verifyCode: openRoute<'VerifyCode'>(),
    postWelcome: open,

    // Nothing sends these yet: screens go there by themselves.
    navigate: openWith<Opening>(),
    push: openWith<Opening>(),
    pop: command((action?: number) => ({ action })),
    back: command(),
    editProduct: openRoute<'Product'>(),
    notificationToHandshake: openWith<To<Handshake>>(),
    notificationToChatHavingProduct: openWith<{ chat: { id: Id } }>(),
    requestPreview: openWith<RouteParams['RequestPreview']['action']>(),
    offerPreview: openRoute<'OfferPreview'>(),
    shippingRequest: openRoute<'ShippingRequest'>(),
    shippingInfo: open,
    firstPublishProduct: open,
    firstPublishWish: open,
    editGift: openRoute<'PublishProductIndex'>(),
    friendsGifts: open,
    profileHandshakes: openWith<{ id: Id }>(),
    profileRatings: openWith<{ id: Id }>(),
    profileThanks: openWith<{ id: Id }>(),
    myGroupshakes: open,
    groups: open,
    createGroup: command((previousRoute?: RouteName) => ({ previousRoute })),
    introduceEmail: open,
    signUpSuccess: command((action?: { params?: object }) => ({ action })),
    pioneerChecklist: open,
    url: openWith<To<{ url: string }>>(),
    // Nor is there a worker for this one: the invitation page opens through `screen`.
    invite: open,
  };
});
export const { types: NavigationTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
