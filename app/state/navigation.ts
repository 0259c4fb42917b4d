import { defineSlice } from '../core/kit/slice';
import type { Id, ProductRequest, Provider, SignInData } from '../core/records';
import type { Category } from './categories';

/** An intent may carry a tag of its sender's; only `search` reads it. */
interface Tagged {
  type?: string;
}
interface To<Target> extends Tagged {
  target: Target;
}
/** A record by its id, or by the name that links carry. */
interface Ref {
  id?: Id;
  idSlug?: string;
}
interface Opening {
  routeName: string;
  params?: object;
}
/** What the publishing screens open with: nothing, a chosen group, or the item to edit. */
export interface Publishing {
  preSelectedGroup?: { id: Id; name?: string };
  product?: Ref;
  /** The item is to be loaded first. */
  isFetchProduct?: boolean;
  isFetchWish?: boolean;
  /** The gift answers this wish. */
  isPublishToWish?: boolean;
  wish?: Ref;
  fromOfferPreview?: boolean;
}
/** An address or password whose change the member confirms with a code. */
export interface FieldCheck {
  email?: string;
  password?: string;
  /** The new value, where it isn't named as above. */
  fieldValue?: string;
  source?: SignInData['source'] | 'editEmail' | 'editPassword';
  verificationType?: 'email' | 'password';
  onConfirm?: () => void;
}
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
};

/** Where a member wants to go. Workers open the screens, so that nobody else has to know them. */
const slice = defineSlice('NAVIGATION_', initialState, ({ put, command }) => {
  const open = command((action?: Tagged) => ({ action }));
  const openWith = <Intent extends object>() => command((action: Intent) => ({ action }));
  const publish = command((action?: Tagged, params?: Publishing) => ({ action, params }));

  return {
    back: command(),
    navigate: openWith<Opening>(),
    push: openWith<Opening>(),
    pop: command((action?: number) => ({ action })),
    screen: openWith<To<string> & { params?: object }>(),
    resetAndNavigate: openWith<To<string> & { params?: object }>(),
    setNextAction: put('nextAction'),
    handleNextActionOrBack: command(),

    product: openWith<{ product: Ref; mine?: boolean }>(),
    editProduct: openWith<{ product: Ref; mine?: boolean }>(),
    wish: openWith<{ wish: Ref; mine?: boolean }>(),
    notificationToProduct: openWith<To<Ref>>(),
    notificationToWish: openWith<To<Ref>>(),
    notificationToProductRequests: openWith<To<Ref>>(),
    notificationToWishOffers: openWith<To<Ref>>(),
    notificationToRateResult: openWith<To<Ref>>(),
    notificationToHandshake: openWith<To<Ref>>(),
    notificationToChat: openWith<To<{ id: Id }>>(),
    notificationToChatHavingProduct: openWith<{ chat: { id: Id } }>(),
    requestToChat: openWith<{ chatId: Id; wishId?: Id; productId?: Id }>(),
    offerToChat: openWith<{ chatId: Id; wishId: Id }>(),
    pendingRate: openWith<{ chatId: Id; request: ProductRequest }>(),
    requestPreview: openWith<{ itsMe: boolean; message: string; id: Id; points: number }>(),
    offerPreview: openWith<{ itsMe: boolean; message: string; isFetchProduct: boolean }>(),
    shippingRequest: openWith<{ productId: Id }>(),
    shippingInfo: open,

    publishProduct: publish,
    publishWish: publish,
    firstPublishProduct: open,
    firstPublishWish: open,
    editGift: openWith<Publishing>(),

    search: openWith<Search>(),
    discoverProducts: command((action?: Tagged & { category?: Id }) => ({ action })),
    discoverWishes: command((action?: Tagged & { category?: Id }) => ({ action })),
    friendsGifts: open,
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
    profileHandshakes: openWith<{ id: Id }>(),
    profileRatings: openWith<{ id: Id }>(),
    profileThanks: openWith<{ id: Id }>(),
    profileReports: command((action?: { id: Id }) => ({ action })),
    myGroupshakes: open,
    notificationSetting: open,

    myGroups: command((action?: Tagged & { refresh?: boolean }) => ({ action })),
    groups: open,
    searchGroups: open,
    discoverGroup: openWith<To<{ groupId: Id; tab?: string }>>(),
    seeGroup: openWith<To<{ groupId: Id }>>(),
    createGroup: command((previousRoute?: string) => ({ previousRoute })),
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
    pioneerChecklist: open,
    url: openWith<To<{ url: string }>>(),
    externalLink: openWith<To<{ url: string }>>(),
    store: open,
    // No worker answers this one: the invitation page opens through `screen`.
    invite: open,

    signup: open,
    signupEmail: openWith<{ email?: string }>(),
    signupSocialConfirmation: openWith<{ provider: Provider; data: SignInData }>(),
    loginEmail: openWith<{ email?: string }>(),
    recoverPassword: openWith<{ email: string }>(),
    introduceEmail: open,
    verifyCode: openWith<FieldCheck>(),
    signUpSuccess: command((action?: { params?: object }) => ({ action })),
    postWelcome: open,
  };
});
export const { types: NavigationTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
